import { useTypedSelector } from './store'

/**
 * The signed-in user as soon as the sign-in service vouches for them; the last session's alone can't ask for anything.
 */
export const useConfirmedUid = (): string | undefined =>
  useTypedSelector(({ firebase }) => (firebase.isConfirmed ? firebase.auth.uid : undefined))
