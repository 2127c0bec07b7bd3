/*
 * Gives the dialog a new key for each start, so it mounts afresh and reads storage again, and
 * checks that closing it lasts over later mounts.
 */
import { act } from 'react'
import { expect, test } from 'vitest'
import { controls, draw } from '#/ui/testing/draw'
import { V4Dialog } from './V4Dialog'

test('the news come at each start until they are closed', async () => {
  const shown = () => controls('heading', 'Version 4.0 is here').length
  const redraw = await draw(<V4Dialog key={1} />)
  await redraw(<V4Dialog key={2} />)
  expect(shown()).toBe(1)
  await act(async () => controls('button', 'Close').at(-1)!.click())
  expect(shown()).toBe(0)
  await redraw(<V4Dialog key={3} />)
  expect(shown()).toBe(0)
})
