import { adminDb } from '../../backend/testing/admin'
import { Store } from '#/state/store'
import { signUpLifter, stateWhere } from '#/state/testing'
import type { ZandrelEngine } from './detailsTypes'
import { createFixtureProgram } from './fixtureProgram'
import { fetchTrainingDay, getProgramWeeks, mirrorProgramDocuments } from './listeners'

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

/** A new lifter with the small program, whose training day `week1_1` is open. Returns his documents' path. */
export async function startProgram(engine?: ZandrelEngine): Promise<string> {
  const uid = await signUpLifter()
  await writeProgram(uid, engine)
  await openTrainingDay(1, 1)
  return `users/${uid}`
}
