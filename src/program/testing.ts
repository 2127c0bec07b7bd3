import { adminDb } from '../../backend/testing/admin'
import { db, waitForPendingWrites } from '#/state/firebase/client'
import type { EndOfWeekAction, EndOfWeekSheetState } from '#/state/slices/endOfWeekSheet'
import { resetData, updateBioData, updateLiftingData, updateProgramData } from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import type { ZandrelEngine } from '#/model/detailsTypes'
import { createFixtureProgram } from './fixtureProgram'
import { inTurn } from './documents/documents'
import { fetchTrainingDay, getProgramWeeks, mirrorProgramDocuments } from './documents/listeners'
import { createTrainingDays } from '#/model/trainingDays'

/** Gives a user who has signed up the small program. */
export async function writeProgram(uid: string, engine?: ZandrelEngine): Promise<void> {
  const { profile, documents } = createFixtureProgram(engine)
  await adminDb.write([
    { path: `users/${uid}`, merge: profile },
    ...Object.entries(documents).map(([path, fields]) => ({ path: `users/${uid}/${path}`, set: fields })),
  ])
}

/** Opens a training day as the app does, and waits until the store has it and the weeks. */
export async function openTrainingDay(week: number, day: number): Promise<void> {
  await Promise.all([
    Store.dispatch(fetchTrainingDay({ week, day })),
    Store.dispatch(getProgramWeeks()),
    mirrorProgramDocuments(),
  ])
  await stateWhere(({ firestore }) => firestore.ordered.dayInfo?.[0]?.id === `week${week}_${day}`)
}

/** Resolves when the server has everything that was done before. */
export async function arrival(): Promise<void> {
  await inTurn(async () => {})
  await waitForPendingWrites(db)
}

/** A new lifter with the small program, whose training day `week1_1` is open. Returns their documents' path. */
export async function startProgram(engine?: ZandrelEngine): Promise<string> {
  const uid = await signUpLifter()
  await writeProgram(uid, engine)
  await openTrainingDay(1, 1)
  return `users/${uid}`
}

/** Answers the questionnaire as a new lifter does who trains on four days. */
export function answerQuestionnaire(): void {
  const lift = (max: number) => ({ max, style: 0, weakness: 1, class: null })
  Store.dispatch(resetData())
  Store.dispatch(
    updateBioData({
      birthday: new Date('1990-06-15'),
      genderIndex: 0,
      unitsIndex: 1,
      units: 'metric',
      height: 180,
      bodyweight: 90,
      goalWeight: 90,
      trainingHistory: 1,
      historicWorkload: 2,
      historicRecovery: 2,
      lifeStress: 1,
      sleep: 1,
    }),
  )
  Store.dispatch(updateLiftingData({ squat: lift(200), bench: lift(150), deadlift: lift(250) }))
  Store.dispatch(
    updateProgramData({
      program: 'powerlifting',
      programIndex: 0,
      programIndexOrvane: 0,
      programOrvane: 'powerliftingOrvane',
      orvaneSquatFrequency: 2,
      orvaneBenchFrequency: 2,
      orvaneDeadliftFrequency: 1,
      trainingDays: createTrainingDays('monday', 'tuesday', 'thursday', 'friday'),
      trainingDaysPerWeek: 4,
      startDate: new Date(),
      meetIndex: 0,
      timezone: 'UTC',
    }),
  )
}

/** Answers the questions of a week's check-in. */
export function answerCheckin(week: number, more: Partial<EndOfWeekSheetState> = {}): void {
  const { blockType, cycleID, blockVolume } = Store.getState().firestore.data.programWeeks![`week${week}`]!
  const { programModifiers, mainLiftsReport, accessoriesReport } = Store.getState().endOfWeekSheet
  const answers = { week, blockType, cycleID, blockVolume, mindset: 'Patience' }
  const action = { ...answers, programModifiers, mainLiftsReport, accessoriesReport, ...more }
  Store.dispatch({ type: 'END_OF_WEEK_MODIFICATION', ...action } satisfies EndOfWeekAction)
}
