/*
 * Checks the provider against the store: edits made in quick succession all arrive, the number of
 * slots shown never falls in between, and an edit that fails leaves the stored split on show. It
 * saves a split, records the slot count at each render of the hook, and then makes edits through
 * the context and directly.
 */
import type { ReactNode } from 'react'
import { expect, test } from 'vitest'
import { findTrainingStructureTemplate } from '#/data/structures'
import { createTrainingDays } from '#/model/trainingDays'
import { selectProgramData } from '#/program/documents/programDocuments'
import { startProgram } from '#/program/testing'
import { editMicrocycle, saveMicrocycle } from '#/program/week/trainingSplits'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { showHook } from '#/state/testingHooks'
import { addSlot } from './edits'
import { MicrocycleProvider, useMicrocycleContext } from './MicrocycleProvider'

/**
 * The split is saved under this name, which is why the name is the key in the lookup further down.
 */
const programName = 'Vol. 2'
/**
 * The hook throws without a provider, so it is rendered inside this one.
 */
const Around = ({ children }: { children: ReactNode }) => (
  <MicrocycleProvider programName={programName}>{children}</MicrocycleProvider>
)

test('quick edits show at once, all of them, and go back only when they can not be stored', async () => {
  await startProgram()
  await saveMicrocycle({
    programName,
    description: '',
    squatFrequency: 2,
    benchFrequency: 2,
    deadliftFrequency: 1,
    daysPerWeek: 4,
    trainingDays: createTrainingDays('monday', 'tuesday', 'thursday', 'friday'),
    newStructure: findTrainingStructureTemplate({ days: '4Day', frequency: '221', style: '0', goal: 'PL' })!,
    isDraft: false,
  })
  // One entry for each render, so that a short step back would be seen and not just the final
  // state.
  const counts: number[] = []
  const shown = showHook(() => {
    const context = useMicrocycleContext()
    counts.push(context.microcycle.newStructure!.SQ1!.length)
    return context
  }, Around)
  // The provider draws nothing until it finds the split, so the first count has to be waited for.
  await expect.poll(() => counts.length).toBeGreaterThan(0)
  const before = counts.at(-1)!

  // The pauses grow from 0 to 45 milliseconds, so that an edit may come while an earlier one is
  // still on its way as well as after it.
  for (let each = 0; each < 4; each++) {
    shown.current?.saveEditedStructure(addSlot('SQ1', false))
    await new Promise(resolve => setTimeout(resolve, 15 * each))
  }
  await stateWhere(
    state =>
      selectProgramData(state)?.customTrainingSplits?.manuallyCreated?.[programName]?.newStructure?.SQ1
        ?.length ===
      before + 4,
  )
  // The store has the edits by now, but the render that shows them may come later.
  await expect.poll(() => counts.at(-1)).toBe(before + 4)
  // Sorting a copy must change nothing: 4, 5, 5, 6 passes, while 4, 6, 5, 6 would fail because a
  // render showed an older state.
  expect(counts).toEqual([...counts].sort((a, b) => a - b))

  // What another device does shows, too.
  await editMicrocycle(programName, split => ({ ...split, description: 'Heavy' }))
  await expect.poll(() => shown.current?.microcycle.description).toBe('Heavy')

  // A function can not be stored as a description; the cast gets it past the type checker so that
  // the edit fails when it is saved.
  const unstorable = (() => {}) as unknown as string
  shown.current?.saveEditedStructure(split => ({ ...split, description: unstorable }))
  await expect
    .poll(() => Store.getState().notifications)
    .toMatchObject({ showNotification: true, alertType: 'error' })
  // Polled after the error has been reported, so this looks at what remains once the edit has
  // failed.
  await expect.poll(() => shown.current?.microcycle.description).toBe('Heavy')
})
