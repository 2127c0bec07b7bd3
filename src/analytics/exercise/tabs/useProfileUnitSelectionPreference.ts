import type { WeightUnit } from '#/model/exerciseTypes'
import { selectProgram } from '#/program/documents/programDocuments'
import { updateProfile, useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'

/** The unit that the analytics show loads in. */
export function useAnalyticsUnit(): WeightUnit {
  return useProfile().profileUnitSelectionPreference === 0 ? 'lb' : 'kg'
}

/** 0 pounds, 1 kilograms; absent until the lifter or their program has chosen one. */
export function useProfileUnitSelectionPreference() {
  const { profileUnitSelectionPreference } = useProfile()
  // Also the program, which knows the default.
  const isLoaded = useTypedSelector(
    ({ firebase, firestore }) => firebase.profile.isLoaded && firestore.data.userProgram !== undefined,
  )
  const unitsIndex = useTypedSelector(state => selectProgram(state).programDetails?.userBioData?.unitsIndex)
  const updateProfileUnitSelectionPreference = (index: number) =>
    updateProfile({ profileUnitSelectionPreference: index })
  return {
    isLoaded,
    profileUnitSelectionPreference,
    createDefaultValues: async () => {
      if (profileUnitSelectionPreference === undefined)
        await updateProfileUnitSelectionPreference(unitsIndex ?? 0)
    },
    updateProfileUnitSelectionPreference,
  }
}
