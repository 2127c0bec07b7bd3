import { getProgramId } from '#/model/programDates'
import type { DocumentReference } from '#/state/firebase/client'
import type { RootState } from '#/state/store'
import { userDoc } from '../../documents/documents'
import { selectProgramData } from '../../documents/programDocuments'

/** Where a session keeps its answers, scores and times: a `ReadinessCheckin`. */
export function sessionDoc(
  state: RootState,
  { week, day }: { week: number; day: number },
): DocumentReference {
  return userDoc(`readiness/${sessionId(state, { week, day })}`)
}

/** Names a session among those of all the lifter's programs. */
export function sessionId(state: RootState, { week, day }: { week: number; day: number }): string {
  const { startDate, timezone } = selectProgramData(state) ?? {}
  const programId = getProgramId(startDate, timezone)
  if (!programId) throw new Error('There is no program.')
  return `${programId}_${week}_${day}`
}
