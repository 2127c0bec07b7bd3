import { expect, test } from 'vitest'
import { adminDb } from '../../../../backend/testing/admin'
import { getChosenSets } from '#/engine/newer/weeklySets'
import { mirrorProgramDocuments, getProgramDays, getProgramWeeks } from '#/program/documents/listeners'
import { selectProgram } from '#/program/documents/programDocuments'
import { initializeUserData } from '#/program/making/createProgram'
import { answerQuestionnaire } from '#/program/testing'
import { saveBlockSplit } from '#/program/week/trainingSplits'
import { generateWeekExercises } from '#/program/week/weekExercises'
import { createVolumeFromMicrocycle } from '#/program/week/weekToSplit'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { createBlockSplit } from './blockSplit'

test("a block's end saves its last week, and its mean volume rather than that week's", async () => {
  const home = `users/${await signUpLifter()}`
  answerQuestionnaire()
  await Store.dispatch(initializeUserData())
  await Promise.all([
    mirrorProgramDocuments(),
    Store.dispatch(getProgramWeeks()),
    Store.dispatch(getProgramDays()),
  ])
  const state = Store.getState()
  const { programDays, programWeeks } = state.firestore.data
  const lastWeek = Object.values(programWeeks!).findLast(
    week => `week${week.startingWeek}_1` in programDays!,
  )!
  const details = selectProgram(state).programDetails!

  const { weeklyProgramDays } = generateWeekExercises(lastWeek, programDays)
  const block = createBlockSplit(details, lastWeek, weeklyProgramDays)!
  expect(await saveBlockSplit(block)).toBe(true)

  const chosen = getChosenSets(details, block.blockType)
  expect(createVolumeFromMicrocycle(block.split.newStructure!).BN).toBeGreaterThan(chosen.BN!)
  await expect
    .poll(() => adminDb.get(`${home}/program/programDetails`))
    .toMatchObject({
      userProgramData: {
        orvaneBlockTypePreferences: {
          [block.blockType]: { mode: 'manual', programName: block.split.programName, volume: chosen },
        },
        customTrainingSplits: { manuallyCreated: { [block.split.programName]: { daysPerWeek: 4 } } },
      },
    })
})
