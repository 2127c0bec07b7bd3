/*
 * Tests that edits show before they are stored, that quick ones don't flicker through older
 * values, and that a refused one is undone. The hook runs against a real program, and its writer
 * can be replaced halfway by a promise that the test settles itself.
 */
import { expect, test } from 'vitest'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateOrvaneBlockTypePreferences } from '#/program/making/detailsWriters'
import { startProgram } from '#/program/testing'
import { useTypedSelector } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { wait } from '#/state/wait'
import { useEditsUnderWay } from './useEditsUnderWay'

const blockType = 'strength'

test('quick edits show at once and never go back, and one that is not stored does', async () => {
  await startProgram()
  await stateWhere(state => !!selectProgramData(state)?.orvaneBlockTypePreferences)
  // Filled during render, so it also catches a value that shows too briefly for a poll to see.
  const history: (number | undefined)[] = []
  let refusal: Promise<boolean> | undefined
  const shown = showHook(() => {
    const stored = useTypedSelector(
      state => selectProgramData(state)?.orvaneBlockTypePreferences?.[blockType],
    )
    const [preference, change] = useEditsUnderWay(
      stored!,
      data => refusal ?? updateOrvaneBlockTypePreferences({ blockType, data }),
    )
    if (history.at(-1) !== preference.squatFrequency) history.push(preference.squatFrequency)
    return { preference, change }
  })
  await expect.poll(() => shown.current).toBeDefined()
  const start = history[0]
  for (const squatFrequency of [1, 3, 2, 3]) shown.current!.change({ squatFrequency })
  await expect.poll(() => history.at(-1)).toBe(3)
  await stateWhere(
    state => selectProgramData(state)?.orvaneBlockTypePreferences?.[blockType]?.squatFrequency === 3,
  )
  // Leaves time for late answers to the earlier edits, which would add a 1 or 2 to the history.
  await wait(300)
  expect(history).toEqual([start, 3])

  // A promise runs its executor at once, so refuse is already the real one when the next edit is
  // made. Until it is called the write stays open and the 1 remains visible; false then brings
  // back 3.
  let refuse = () => {}
  refusal = new Promise(resolve => (refuse = () => resolve(false)))
  shown.current!.change({ squatFrequency: 1 })
  await expect.poll(() => history.at(-1)).toBe(1)
  refuse()
  await expect.poll(() => history).toEqual([start, 3, 1, 3])
})
