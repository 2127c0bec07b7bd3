/*
 * Exercises three sources of foods: the lifter's own with the network off, the food database
 * through a replaced `fetch`, and the recent ones in the device's storage. Each test signs up a
 * lifter before it touches them. Hooks answer later than the calls that cause it, so their results
 * are polled for instead of being read once.
 */
import { useState } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { handleLogout } from '#/program/account/signOut'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { createCustomFoodId, saveCustomFoodItem, useCustomFoodItems } from './customFoods'
import { createCustomFood } from './manualFood'
import { addToRecentFoods, readRecentFoods } from './recentFoods'
import { useFoodSearch } from './useFoodSearch'

const { fetch } = globalThis
// Puts the real `fetch` back, or a later test would wait for answers that nobody gives.
afterEach(() => void (globalThis.fetch = fetch))

/**
 * With 20 grams of carbs a food has 165 calories, with 30 it has 205; the first test tells two
 * savings of one food apart by that.
 */
const create = (name: string, carbs = '20') => createCustomFood({ name, proteins: '10', fats: '5', carbs })

test('own foods are found by what their names begin with, also without a connection', async () => {
  await signUpLifter()
  await disableNetwork(db)
  const id = createCustomFoodId()
  expect(await Store.dispatch(saveCustomFoodItem(id, create('Mac & Crème', '30')))).toBe(true)
  // The crème goes under its first id again, so its 165 calories must replace the 205 instead of
  // standing beside them. Its name is compared in small letters because `createCustomFood` has
  // lowered it.
  for (const food of [create('Mac & Crème'), create('A mac'), create('Mac')])
    await Store.dispatch(saveCustomFoodItem(food.name === 'mac & crème' ? id : createCustomFoodId(), food))

  // Until the device has answered, `current` holds no list, and the poll simply tries again.
  const find = (text: string) => {
    const shown = showHook(() => useCustomFoodItems(text))
    return expect.poll(() => shown.current?.map(({ name, calories }) => `${name} ${calories}`))
  }
  // "a mac" contains the text but doesn't begin with it, so it is missing.
  await find('Mac').toEqual(['mac 165', 'mac & crème 165'])
  await find(' mac & crè ').toEqual(['mac & crème 165'])
  await enableNetwork(db)
})

test('an older search never takes the place of a newer one, and a failed one says so', async () => {
  await signUpLifter()
  // Holds each search open under its query until the test settles it, which lets the answers come
  // in any order.
  const answers = new Map<string, (answer: Response | Error) => void>()
  globalThis.fetch = (input, init) => {
    const { pathname, searchParams } = new URL(String(input instanceof Request ? input.url : input))
    // Other requests still go out.
    if (!pathname.endsWith('search/instant')) return fetch(input, init)
    return new Promise((resolve, reject) =>
      answers.set(searchParams.get('query')!, answer =>
        answer instanceof Error ? reject(answer) : resolve(answer),
      ),
    )
  }
  const answer = async (query: string, found: string | Error) => {
    await vi.waitUntil(() => answers.has(query))
    const foods = [{ food_name: found, full_nutrients: [] }]
    answers.get(query)!(found instanceof Error ? found : Response.json({ common: foods }))
  }
  // Remembers a failure from any render, since one that a later answer covers up would be gone
  // from the final state.
  let hasFailed = false
  const shown = showHook(() => {
    const [text, setText] = useState('Crème!')
    const { common, isSearching, isUnreached } = useFoodSearch(text)
    hasFailed ||= isUnreached
    return { setText, state: [common.map(({ name }) => name).join(), isSearching, isUnreached] }
  })
  const state = () => shown.current?.state
  // The accent and the exclamation mark are gone from the query that is sent.
  await answer('Creme', 'cream')
  await expect.poll(state).toEqual(['cream', false, false])
  shown.current!.setText('ri')
  // The search for "ri" must be under way before the text changes, or there would be no older one
  // to come late.
  await vi.waitUntil(() => answers.has('ri'))
  shown.current!.setText('rice')
  await answer('rice', 'rice')
  // The replaced `fetch` pays no heed to an abort, so the older request does get its answer after
  // the newer one.
  await answer('ri', 'rib')
  await expect.poll(state).toEqual(['rice', false, false])
  expect(hasFailed).toBe(false)
  shown.current!.setText('oats')
  // The rice is gone while the oats are awaited: an answer counts only for its own words.
  await expect.poll(state).toEqual(['', true, false])
  await answer('oats', new Error('no signal'))
  await expect.poll(state).toEqual(['', false, true])
})

test('the last ten foods are kept until the lifter signs out, each name once', async () => {
  await signUpLifter()
  const add = (names: string) => addToRecentFoods([...names].map(name => create(name)))
  add('xby')
  add('abc')
  const names = () => readRecentFoods().map(({ name }) => name)
  // "b" was picked again, so it moves to the front with "a" and "c" and leaves its old place
  // between "x" and "y".
  expect(names().join('')).toBe('abcxy')
  // Eleven new names: the first ten fill the list, so "n" falls off along with all the older ones.
  add('defghijklmn')
  expect(names().join('')).toBe('defghijklm')
  await Store.dispatch(handleLogout())
  await stateWhere(({ firebase }) => !firebase.auth.uid)
  expect(names()).toEqual([])
})
