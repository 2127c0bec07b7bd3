import { Store } from '#/state/store'
import { markActiveWorkout, readActiveWorkout, type ActiveWorkout } from '../activeWorkout'

export type ActiveWorkoutCheck = ActiveWorkout | { status: null; week: null; day: null }

/** A workout that was finished on another device leaves its traces on this one: only the program's weeks know. */
function isRunning({ week, day }: { week?: number; day?: number }): boolean {
  const { programWeeks } = Store.getState().firestore.data
  return !!day && programWeeks?.[`week${week}`]?.trainingDayStatus[day - 1] === 'active'
}

/** Finds the running workout by this device's mark, or else by the profile, after which it is marked here, too. */
export async function otherWorkoutActiveCheck(): Promise<ActiveWorkoutCheck> {
  const marked = await readActiveWorkout()
  if (marked && isRunning(marked)) return marked
  const { activeWorkout } = Store.getState().firebase.profile
  if (!activeWorkout || !isRunning(activeWorkout)) return { status: null, week: null, day: null }
  const { week, day } = activeWorkout
  await markActiveWorkout({ week, day })
  return { status: 'active', week, day }
}
