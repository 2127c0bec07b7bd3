/*
 * Runs the saving of a finished block against a real store and backend. `trainBlock` signs up a
 * lifter, makes their program and derives the block from its last written week; the tests then
 * save it and read the stored details back. One test covers a save that the next block follows,
 * the other a save after the lifter has chosen something else, where that choice must stay.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../../backend/testing/admin'
import { getChosenSets } from '#/engine/newer/weeklySets'
import type { PlannedBlock } from '#/model/blockSources'
import type { ProgramDetails } from '#/model/detailsTypes'
import { mirrorProgramDocuments, getProgramDays, getProgramWeeks } from '#/program/documents/listeners'
import { initializeUserData } from '#/program/making/createProgram'
import { updateOrvaneBlockTypePreferences } from '#/program/making/detailsWriters'
import { answerQuestionnaire, arrival } from '#/program/testing'
import { editMicrocycle, type BlockSplit } from '#/program/week/trainingSplits'
import { generateWeekExercises } from '#/program/week/weekExercises'
import { createVolumeFromMicrocycle } from '#/program/week/weekToSplit'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { createBlockSplit } from './blockSplit'
import { saveBlock } from './saveBlock'

/** A lifter at the end of their first block. */
async function trainBlock() {
  const home = `users/${await signUpLifter()}`
  answerQuestionnaire()
  await Store.dispatch(initializeUserData())
  // The listeners have to fill the store first, because the blocks, weeks and days are read from
  // its state right below.
  await Promise.all([
    mirrorProgramDocuments(),
    Store.dispatch(getProgramWeeks()),
    Store.dispatch(getProgramDays()),
  ])
  const state = Store.getState()
  const { programBlocks, programDays, programWeeks } = state.firestore.data
  // The last week whose first day exists: a week that starts at 4 counts only if `week4_1` is
  // among the days.
  const lastWeek = Object.values(programWeeks!).findLast(
    week => `week${week.startingWeek}_1` in programDays!,
  )!
  const trained: PlannedBlock = programBlocks![`Block${lastWeek.cycleID}`]!
  // The details that the block was made from, not the present ones: `saveBlock` compares the two
  // to find a newer choice.
  const { details } = trained.madeFrom!

  const { weeklyProgramDays } = generateWeekExercises(lastWeek, programDays)
  const block = createBlockSplit(details, lastWeek, weeklyProgramDays)!
  // Reads through the admin access instead of the store, so the tests see what was really stored.
  const readProgramData = async () => {
    const stored = await adminDb.get(`${home}/program/programDetails`)
    return (stored as unknown as ProgramDetails).userProgramData
  }
  return { details, block, readProgramData }
}

test("a block's end saves its last week, and its mean volume rather than that week's", async () => {
  const { details, block, readProgramData } = await trainBlock()
  expect(await saveBlock(block, details)).toBe(true)

  const chosen = getChosenSets(details, block.blockType)
  // The last week must hold more bench sets than the chosen mean. If both were equal, the check
  // below could not tell which of them was saved.
  expect(createVolumeFromMicrocycle(block.split.newStructure!).BN).toBeGreaterThan(chosen.BN!)
  // Polling reads again until the details match, so the check doesn't depend on the write having
  // reached the backend when `saveBlock` resolves.
  await expect.poll(readProgramData).toMatchObject({
    orvaneBlockTypePreferences: {
      [block.blockType]: { mode: 'manual', programName: block.split.programName, volume: chosen },
    },
    customTrainingSplits: { manuallyCreated: { [block.split.programName]: { daysPerWeek: 4 } } },
  })
})

// The two rows change the two halves of what `saveBlock` compares: the preference for the block
// type, and the training split that this preference names.
test.each<[what: string, choose: (block: BlockSplit) => Promise<unknown>]>([
  [
    'frequency',
    ({ blockType }) => updateOrvaneBlockTypePreferences({ blockType, data: { squatFrequency: 3 } }),
  ],
  ['week', ({ split }) => editMicrocycle(split.programName, week => ({ ...week, daysPerWeek: 3 }))],
])(
  'the %s that a lifter has chosen for their next block stands when they save this one',
  async (_, choose) => {
    const { details, block, readProgramData } = await trainBlock()
    // This first save makes the block's own split the present choice. The `week` row needs that,
    // as it edits the split under this name.
    await saveBlock(block, details)
    await arrival()
    // Takes the details after the first save as the starting point, so the lifter's change below
    // is the only difference that the second save can find.
    const madeFrom = { ...details, userProgramData: await readProgramData() }
    await choose(block)
    await arrival()
    const chosen = await readProgramData()

    // A new name lets the trained split be stored next to the chosen one, so that both can be told
    // apart afterwards.
    const trained = { ...block, split: { ...block.split, programName: 'As trained' } }
    expect(await saveBlock(trained, madeFrom)).toBe(true)
    await arrival()
    const { orvaneBlockTypePreferences, customTrainingSplits } = await readProgramData()
    // The preferences must be untouched: only the split is kept, and the next block goes on
    // following the lifter's choice.
    expect(orvaneBlockTypePreferences).toEqual(chosen.orvaneBlockTypePreferences)
    // The splits from before are still there, including one edited to three days, and the trained
    // one with its four days has joined them.
    expect(customTrainingSplits?.manuallyCreated).toMatchObject({
      ...chosen.customTrainingSplits?.manuallyCreated,
      'As trained': { daysPerWeek: 4 },
    })
  },
)
