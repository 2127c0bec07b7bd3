import { defaultSpecialtyPlates } from '#/engine/warmups/warmupDefaults'
import { logError } from '#/state/errors'
import { updateProfile, useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'

export type SpecialtyPlate = keyof typeof defaultSpecialtyPlates

/** How many pairs of each special plate the lifter owns. */
export function useSpecialtyPlates() {
  const { specialtyPlates } = useProfile()
  const isLoaded = useTypedSelector(({ firebase }) => firebase.profile.isLoaded)
  return {
    isLoaded,
    specialtyPlates: isLoaded ? { ...defaultSpecialtyPlates, ...specialtyPlates } : undefined,
    createDefaultValues: () => updateProfile({ specialtyPlates: defaultSpecialtyPlates }),
    /** The other counts stay as they are, also what another device has just made of them. */
    updateSpecialtyPlates: (plate: SpecialtyPlate, count: string) =>
      void updateProfile({ specialtyPlates: { [plate]: count } }).catch((error: unknown) =>
        logError(error, 'specialty plates'),
      ),
  }
}
