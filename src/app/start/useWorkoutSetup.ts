import { useEffect } from 'react'
import { shallowEqual } from 'react-redux'
import { useAllLiftingData } from '#/program/day/allLiftingData'
import { getExercises } from '#/program/exercises/exerciseDocuments'
import { fetchTrainingDay } from '#/program/documents/listeners'
import { getUid } from '#/state/profile'
import { mirror, useAppDispatch, useTypedSelector, type RootState } from '#/state/store'
import { useWorkoutInfo } from '../useWorkoutInfo'
import { useConfirmedUid } from '#/state/useConfirmedUid'

type ExerciseGroup = 'exercises' | 'exercises2'
const GROUP = 10
const MOST_IN_A_QUERY = 30

/**
 * Exercises of the day that have no document. Only the server can say so: those chosen without connection are found when it
 * is back.
 */
function findMissing({ firestore: { answered, data } }: RootState, liftsToFind: readonly string[] | null) {
  const isLong = (liftsToFind?.length ?? 0) > GROUP
  const groups: ExerciseGroup[] = isLong ? ['exercises', 'exercises2'] : ['exercises']
  if (!liftsToFind || !groups.every(name => answered[name])) return []
  return liftsToFind.filter(shortcode => !groups.some(name => data[name]?.[shortcode]))
}

/** Keeps the open training day, its exercises and the program's documents fresh. */
export function useWorkoutSetup() {
  const dispatch = useAppDispatch()
  const uid = useConfirmedUid()
  const { nextPending } = useWorkoutInfo()
  const activeWeek = useTypedSelector(state => state.userProgram.activeWeek)
  const activeDay = useTypedSelector(state => state.userProgram.activeDay)
  // Until the weeks are there nobody knows which day is due, and a wrong one must not take a set.
  const hasWeeks = useTypedSelector(state => state.firestore.data.programWeeks !== undefined)
  const week = activeWeek ?? (hasWeeks ? nextPending.week : null)
  const day = activeDay ?? (hasWeeks ? nextPending.day : null)
  useEffect(() => {
    if (!uid || !week || !day || getUid() !== uid) return // the store hears of a sign-out a moment later
    void dispatch(fetchTrainingDay({ week, day }))
    return () => void dispatch(fetchTrainingDay({ week, day, unSet: true }))
  }, [dispatch, uid, week, day])

  const { liftsToFind } = useAllLiftingData()
  const missing = useTypedSelector(state => findMissing(state, liftsToFind), shallowEqual)
  useEffect(() => {
    if (uid && missing.length) void dispatch(getExercises(missing))
  }, [dispatch, uid, missing])

  useEffect(() => {
    if (!uid || !liftsToFind?.length) return
    const listen = (storeAs: ExerciseGroup, shortcodes: string[]) =>
      mirror.listen({
        path: `users/${uid}/exercises`,
        storeAs,
        where: [['exerciseShortcode', 'in', shortcodes]],
      })
    // Readers take two groups as one: all that the first has no room for is in the second.
    const others = liftsToFind.slice(GROUP, GROUP + MOST_IN_A_QUERY)
    const leaveFirst = listen('exercises', liftsToFind.slice(0, GROUP))
    const leaveOthers = others.length ? listen('exercises2', others) : undefined
    return () => {
      leaveFirst()
      leaveOthers?.()
    }
  }, [uid, liftsToFind])

  useEffect(
    () => (uid ? mirror.listen({ path: `users/${uid}/program`, storeAs: 'userProgram' }) : undefined),
    [uid],
  )
}
