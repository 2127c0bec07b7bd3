/*
 * Sends a state and an action with private values through the reporter, and compares what its
 * scopes hold afterwards.
 */
import { configureStore } from '@reduxjs/toolkit'
import { getCurrentScope, getIsolationScope } from '@sentry/core'
import { expect, test, vi } from 'vitest'

test("a report tells what was done and where, and nothing of the lifter's own", async () => {
  // Must come before the import, since the reporter starts up as its module loads.
  vi.stubEnv('EXPO_PUBLIC_CRASH_REPORTER_DSN', 'http://key@127.0.0.1/1')
  const { reportStore } = await import('./errorReporter')
  const reducer = (state = {}) => ({
    ...state,
    userProgram: { activeWeek: 2, activeDay: 1, programDetails: { bodyweight: 90 } },
    timer: { lengthSeconds: 120 },
    firebase: { auth: { email: 'anna@example.org' } },
  })
  const store = configureStore({ reducer })
  reportStore(store, reducer)
  store.dispatch({ type: 'signIn/pending', meta: { arg: { password: 'secret' } } })

  // Bodyweight and email are left out. Reported names that this state lacks are undefined, which
  // toEqual ignores.
  expect(getCurrentScope().getScopeData().contexts.state).toEqual({
    state: { type: 'redux', value: { activeWeek: 2, activeDay: 1, timer: { lengthSeconds: 120 } } },
  })
  expect(
    getIsolationScope()
      .getScopeData()
      .breadcrumbs.map(({ data }) => data),
  ).toContainEqual({
    type: 'signIn/pending',
  })
})
