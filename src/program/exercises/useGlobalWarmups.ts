import { defaultWarmupValues } from '#/engine/warmups/warmupDefaults'
import type { WarmupStyle, WeightUnit } from '#/model/exerciseTypes'
import { WEIGHT_UNIT_DATA } from '#/model/units'
import { logError } from '#/state/errors'
import { updateProfile, useProfile } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'
import { changeWeightUnit, type FormerUnit } from './changeWeightUnit'

/** Merges only what changed: the lifter may have changed the rest a moment ago, or on another device. */
const change = (warmups: UserProfile['warmups']) =>
  void updateProfile({ warmups }).catch((error: unknown) => logError(error, 'warm-ups'))

/** How the lifter warms up for exercises that have no settings of their own. */
export function useGlobalWarmups() {
  const dispatch = useAppDispatch()
  const { warmups } = useProfile()
  const isLoaded = useTypedSelector(({ firebase }) => firebase.profile.isLoaded)
  const unitsIndex = useTypedSelector(state => selectProgram(state).programDetails?.userBioData?.unitsIndex)
  return {
    isLoaded,
    warmups,
    createDefaultValues: () =>
      updateProfile({ warmups: { ...defaultWarmupValues, units: WEIGHT_UNIT_DATA[unitsIndex ?? 1] } }),
    updateUnits: (units: WeightUnit, former: FormerUnit) => dispatch(changeWeightUnit(units, former)),
    updateMaxWarmupReps: (maxWarmupReps: number) => change({ maxWarmupReps }),
    updateWarmupStyle: (warmupStyle: WarmupStyle) => change({ warmupStyle }),
  }
}
