import { defaultWarmupValues } from '#/engine/warmups/warmupDefaults'
import type { WarmupStyle, WeightUnit } from '#/model/exerciseTypes'
import { weightUnitFromIndex } from '#/model/units'
import { logError } from '#/state/errors'
import { updateProfile, useProfile } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { useTypedSelector } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'

/** Merges only what changed: the lifter may have changed the rest a moment ago, or on another device. */
const change = (warmups: UserProfile['warmups']) =>
  void updateProfile({ warmups }).catch((error: unknown) => logError(error, 'warm-ups'))

/** How the lifter warms up for exercises that have no settings of their own. */
export function useGlobalWarmups() {
  const { warmups } = useProfile()
  const isLoaded = useTypedSelector(({ firebase }) => firebase.profile.isLoaded)
  const unitsIndex = useTypedSelector(state => selectProgram(state).programDetails?.userBioData?.unitsIndex)
  const defaults = {
    ...defaultWarmupValues,
    units: weightUnitFromIndex(unitsIndex) ?? defaultWarmupValues.units,
  }
  return {
    isLoaded,
    /** The defaults count also before they are stored. */
    warmups: isLoaded ? { ...defaults, ...warmups } : undefined,
    createDefaultValues: () => updateProfile({ warmups: { ...defaults, ...warmups } }),
    updateUnits: (units: WeightUnit) => change({ units }),
    updateMaxWarmupReps: (maxWarmupReps: number) => change({ maxWarmupReps }),
    updateWarmupStyle: (warmupStyle: WarmupStyle) => change({ warmupStyle }),
  }
}
