import { defaultWarmupValues } from '#/engine/warmups/warmupDefaults'
import type { WarmupStyle, WeightUnit } from '#/model/exerciseTypes'
import { WEIGHT_UNIT_DATA } from '#/model/units'
import { updateProfile, useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'

/** How the lifter warms up for exercises that have no settings of their own. */
export function useGlobalWarmups() {
  const { warmups } = useProfile()
  const isLoaded = useTypedSelector(({ firebase }) => firebase.profile.isLoaded)
  const unitsIndex = useTypedSelector(state => selectProgram(state).programDetails?.userBioData?.unitsIndex)
  return {
    isLoaded,
    warmups,
    createDefaultValues: () =>
      updateProfile({ warmups: { ...defaultWarmupValues, units: WEIGHT_UNIT_DATA[unitsIndex ?? 1] } }),
    updateUnits: (units: WeightUnit) => updateProfile({ warmups: { ...warmups, units } }),
    updateMaxWarmupReps: (maxWarmupReps: number) => updateProfile({ warmups: { ...warmups, maxWarmupReps } }),
    updateWarmupStyle: (warmupStyle: WarmupStyle) => updateProfile({ warmups: { ...warmups, warmupStyle } }),
  }
}
