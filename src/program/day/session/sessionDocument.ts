import { getProgramId } from '#/model/programDates'
import type { DocumentReference } from '#/state/firebase/client'
import type { RootState } from '#/state/store'
import { userDoc } from '../../documents/documents'
import { selectProgramData } from '../../documents/programDocuments'

interface SessionDay {
  week: number
  day: number
}

/** Names a session among those of all the lifter's programs. Nothing until the program has arrived. */
export function selectSessionId(state: RootState, { week, day }: SessionDay): string | undefined {
  const { startDate, timezone } = selectProgramData(state) ?? {}
  const programId = getProgramId(startDate, timezone)
  return programId && `${programId}_${week}_${day}`
}

export function sessionId(state: RootState, day: SessionDay): string {
  const id = selectSessionId(state, day)
  if (!id) throw new Error('There is no program.')
  return id
}

/** Where a session keeps its answers, scores and times: a `ReadinessCheckin`. */
export const sessionDoc = (state: RootState, day: SessionDay): DocumentReference =>
  userDoc(`readiness/${sessionId(state, day)}`)
