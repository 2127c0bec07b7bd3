import { useEffect, useEffectEvent } from 'react'
import { useGlobalWarmups } from '#/program/exercises/useGlobalWarmups'
import { useSpecialtyPlates } from '#/program/exercises/useSpecialtyPlates'
import { logError } from '#/state/errors'
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'

/**
 * Gives a new lifter settings for their warm-ups and plates. The server must have answered before: another device may
 * have settings that this one lacks, and the program says in which unit they train.
 */
export function useInitWarmups() {
  const isAnswered = useTypedSelector(({ firestore }) => firestore.answered.userProgram === true)
  const stored = useProfile()
  const warmups = useGlobalWarmups()
  const plates = useSpecialtyPlates()
  useDefault(isAnswered && warmups.isLoaded && !stored.warmups?.units, warmups.createDefaultValues)
  useDefault(isAnswered && plates.isLoaded && !stored.specialtyPlates, plates.createDefaultValues)
}

function useDefault(isMissing: boolean, create: () => Promise<void>) {
  const createNow = useEffectEvent(create)
  useEffect(() => {
    if (isMissing) createNow().catch((error: unknown) => logError(error, 'default warm-ups'))
  }, [isMissing])
}
