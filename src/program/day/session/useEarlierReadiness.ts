import { useEffect, useState } from 'react'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import { logError } from '#/state/errors'
import { limit, onSnapshot, orderBy, query, where } from '#/state/firebase/client'
import { Store, useTypedSelector } from '#/state/store'
import { useConfirmedUid } from '#/state/useConfirmedUid'
import { userCollection } from '../../documents/documents'
import { findOpenDay } from '../openDay'
import { sessionDoc } from './sessionDocument'

const HOUR = 3_600_000
/** A session that ended so lately may be this one. */
const NEWEST = 6 * HOUR
const OLDEST = 168 * HOUR

function followLastScores(report: (scores: ReadinessCheckin['finalScore']) => void): () => void {
  const now = Date.now()
  const sessions = query(
    userCollection('readiness'),
    where('date', '<', new Date(now - NEWEST)),
    where('date', '>=', new Date(now - OLDEST)),
    orderBy('date', 'desc'),
    limit(5),
  )
  return onSnapshot(
    sessions,
    ({ docs }) =>
      report(docs.map(session => session.data() as ReadinessCheckin).find(isFinished)?.finalScore),
    logError,
  )
}

const isFinished = ({ finalScore }: ReadinessCheckin) => finalScore !== undefined

/**
 * The last finished session's scores, and the answers of an earlier check-in of the open day. What the device holds comes at
 * once, and the rest when there is a connection.
 */
export function useEarlierReadiness() {
  const [lastScores, setLastScores] = useState<ReadinessCheckin['finalScore']>()
  const [answers, setAnswers] = useState<object>()
  const uid = useConfirmedUid()
  const dayId = useTypedSelector(({ firestore }) => firestore.ordered.dayInfo?.[0]?.id)
  useEffect(() => {
    const open = uid && findOpenDay(Store.getState())
    if (!open) return
    const stops = [
      followLastScores(setLastScores),
      onSnapshot(
        sessionDoc(Store.getState(), open),
        checkin => setAnswers((checkin.data() as ReadinessCheckin | undefined)?.dataValues),
        logError,
      ),
    ]
    return () => stops.forEach(stop => stop())
  }, [uid, dayId])
  return { lastScores, answers }
}
