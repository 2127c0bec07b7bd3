import { average } from '#/model/numberLists'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { ProgramDay } from '#/model/types'
import { dayNumberOf } from '#/program/day/openDay'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useProgramId } from '#/program/week/programContext'
import { useFirestoreConnect } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { useActiveDay } from './activeDay'

type Scores = Readonly<Partial<Record<string, number>>>

/** Powerlifters are judged by the three competition lifts, all others by every score that there is. */
export const selectScores = (scores: Scores, isPowerlifting: boolean): number[] =>
  (isPowerlifting ? ['squat', 'bench', 'deadlift'] : Object.keys(scores)).flatMap(key => scores[key] ?? [])

/** How ready the lifter was, on a scale of 30. */
function getReadinessScore(
  finalScore: ReadinessCheckin['finalScore'],
  isPowerlifting: boolean,
): number | undefined {
  if (!finalScore) return undefined
  return Math.round(100 * (3 * average(selectScores(finalScore, isPowerlifting)) + 11.5)) / 100
}

export const useIsPowerlifting = () =>
  useTypedSelector(state => (selectProgramData(state)?.programIndex ?? 0) === 0)

/** Two programs that begin on one day name their sessions alike: until this one has begun, the answers are the other's. */
const hasBegun = ({ status, sessionStart }: ProgramDay): boolean => status !== 'pending' || !!sessionStart

function useReadinessDocument(): Partial<ReadinessCheckin> {
  const uid = useTypedSelector(state => state.firebase.auth.uid)
  const { programId } = useProgramId()
  const day = useActiveDay()
  const session = day && hasBegun(day) && programId && `${programId}_${day.week}_${dayNumberOf(day)}`
  return useFirestoreConnect(session && uid ? `users/${uid}/readiness/${session}` : null)
}

/** What the lifter answered before and after the shown day's session. */
export function useReadinessScore() {
  const readinessData = useReadinessDocument()
  return { readinessData, readinessScore: getReadinessScore(readinessData.finalScore, useIsPowerlifting()) }
}

export function useOverviewReadiness() {
  const { sessionMindset, postSessionReview = {} } = useReadinessDocument()
  const { sessionRPE, sessionPositive, sessionNegative } = postSessionReview
  return { sessionRPE, sessionMindset, sessionPositive, sessionNegative }
}
