import { updateProfile, useProfile } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { useTypedSelector } from '#/state/store'

const defaultSpecialtyPlates: UserProfile['specialtyPlates'] = {
  '100 lb': '0',
  '55 lb': '0',
  '35 lb': '0',
  '50 kg': '0',
}

/** How many pairs of each special plate the lifter owns. */
export function useSpecialtyPlates() {
  const { specialtyPlates } = useProfile()
  const isLoaded = useTypedSelector(({ firebase }) => firebase.profile.isLoaded)
  return {
    isLoaded,
    specialtyPlates,
    createDefaultValues: () => updateProfile({ specialtyPlates: defaultSpecialtyPlates }),
  }
}
