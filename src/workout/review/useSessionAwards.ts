/*
 * Supplies a session's awards from one of two sources, picked once when the hook mounts. An
 * unfinished session has them worked out from its exercises, kept in state and posted to the
 * store; a finished one reads the document under its macrocycle, week and day. The source that
 * isn't used stays idle: its path is null or its effect does nothing.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { getAwards } from '#/engine/awards'
import type { AwardRecord } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import { postAwards } from '#/program/day/awards'
import { dayNumberOf } from '#/program/day/openDay'
import { useFirestoreConnect } from '#/state/profile'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useGamification } from './gamification'

/**
 * A session's awards: found and stored while it runs, and as they were stored once it is finished. Undefined until they are
 * known.
 */
export function useSessionAwards(day: ProgramDay): readonly AwardRecord[] | undefined {
  // Held from the first render, so finishing the session while this is mounted doesn't swap the
  // list for the stored one.
  const [wasFinished] = useState(day.status === 'complete')
  const [found, setFound] = useState<readonly AwardRecord[]>()
  const { fetchExercisesDetails } = useGamification(day)
  const dispatch = useAppDispatch()
  const uid = useTypedSelector(state => state.firebase.auth.uid)
  const macrocycle = useTypedSelector(state => state.firebase.profile.currentMacrocycleNumber ?? 0)
  const stored = useFirestoreConnect(
    wasFinished ? `users/${uid}/awardHistory/${macrocycle}_${day.week}_${dayNumberOf(day)}` : null,
  )

  // Reads the latest day and macrocycle without making them dependencies; otherwise each change of
  // the day would search and post again.
  const find = useEffectEvent(async () => {
    const awards = await fetchExercisesDetails()
    // Not awaited: the list is shown without waiting for the post. Without a result nothing is
    // posted, and the list is empty rather than undefined.
    if (awards) void dispatch(postAwards(awards.awardSet, day, macrocycle))
    return Object.values(awards?.awardSet ?? {})
  })
  useEffect(() => {
    if (!wasFinished) void find().then(setFound)
  }, [wasFinished])

  if (!wasFinished) return found
  return stored === undefined ? undefined : getAwards(stored)
}
