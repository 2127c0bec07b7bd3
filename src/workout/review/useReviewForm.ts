/*
 * Assembles the answers of a session review from four layers: fixed defaults, the review stored
 * for this session, a length worked out from the session's start, and what the lifter has changed
 * on screen. Later layers win. Only the changes and the estimated length are held in state; the
 * form is put together anew on each render, so a document or estimate that arrives late fills in
 * whatever is still untouched. Nothing is written back from here.
 */
import { useEffect, useState } from 'react'
import { dateToDate } from '#/model/dates'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { ProgramDay, SessionLength } from '#/model/types'
import { dayNumberOf } from '#/program/day/openDay'
import { LOWEST_RPE, type SessionReview } from '#/program/day/session/finish'
import { selectSessionId } from '#/program/day/session/sessionDocument'
import { useFirestoreConnect } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { HARDEST, TOO_DIFFICULT } from './debriefOptions'
import { estimateSessionLength } from './sessionLength'

export type SessionReviewForm = Omit<SessionReview, 'adjustmentValues'>

const defaults: SessionReviewForm = {
  sessionLength: { hours: 0, minutes: 0 },
  sessionRPE: 3,
  ableToComplete: true,
  unableReason: TOO_DIFFICULT,
  sessionPositive: '',
  sessionNegative: '',
}
const LEFT_OPEN: SessionLength = { hours: 2, minutes: 0 }

/** What the lifter answered when they finished the session before. */
function readStored({ postSessionReview }: Partial<ReadinessCheckin>): Partial<SessionReviewForm> {
  if (!postSessionReview) return {}
  // A stored RPE counts from LOWEST_RPE, the form's from 0. The default is raised first so that
  // the subtraction below brings a missing RPE back to 3.
  const { sessionRPE = defaults.sessionRPE + LOWEST_RPE, ...answers } = postSessionReview
  return { ...answers, sessionRPE: sessionRPE - LOWEST_RPE }
}

/** How long the session has taken; null when nobody can tell. */
function useMeasuredLength({ sessionStart }: ProgramDay): SessionLength | null | undefined {
  // Undefined while the estimate is pending, null once it has come back empty. findLength treats
  // the two differently.
  const [length, setLength] = useState<SessionLength | null>()
  // A number compares by value, so an equal date in a new object doesn't start the estimate again.
  const start = sessionStart && dateToDate(sessionStart).getTime()
  useEffect(() => {
    if (!start) return
    // Drops an estimate that resolves after the start has changed or the screen has gone.
    let isCurrent = true
    void estimateSessionLength(new Date(start)).then(estimate => isCurrent && setLength(estimate ?? null))
    return () => void (isCurrent = false)
  }, [start])
  return length
}

const inMinutes = ({ hours, minutes }: SessionLength) => 60 * hours + minutes

/** A session that was finished before keeps its length, unless it has gone on for longer. */
function findLength(measured: SessionLength | null | undefined, stored?: SessionLength): SessionLength {
  if (measured === null) return stored ?? LEFT_OPEN
  const length = measured ?? defaults.sessionLength
  // With 1 h 30 stored (90) and 1 h 10 measured (70) the stored length stays; at 2 h measured
  // (120) the measured one wins. While the estimate is pending, 0 minutes stand in for it, so any
  // longer stored length shows at once.
  return stored && inMinutes(stored) > inMinutes(length) ? stored : length
}

/** The answers about a session. What the lifter has touched stays, whatever arrives later. */
export function useReviewForm(day: ProgramDay) {
  const [changes, setChanges] = useState<Partial<SessionReviewForm>>({})
  const path = useTypedSelector(state => {
    const id = selectSessionId(state, { week: day.week, day: dayNumberOf(day) })
    return id ? (`users/${state.firebase.auth.uid}/readiness/${id}` as const) : null
  })
  const stored = useFirestoreConnect(path)
  const measured = useMeasuredLength(day)
  // A complete day counts as unmeasurable: it shows its stored length, or two hours if there is
  // none.
  const sessionLength = findLength(day.status === 'complete' ? null : measured, stored.sessionLength)
  // The chosen length must follow the stored answers, which carry a length of their own that would
  // otherwise replace it.
  const form: SessionReviewForm = { ...defaults, ...readStored(stored), sessionLength, ...changes }

  const change = (next: Partial<SessionReviewForm>) => {
    const { ableToComplete, unableReason } = { ...form, ...next }
    // Only an answer to these two questions raises the RPE, so the lifter can still lower it
    // afterwards.
    const tellsReason = 'ableToComplete' in next || 'unableReason' in next
    const wasTooHard = tellsReason && !ableToComplete && unableReason === TOO_DIFFICULT
    setChanges({ ...changes, ...next, ...(wasTooHard && { sessionRPE: HARDEST }) })
  }
  return { form, change }
}
