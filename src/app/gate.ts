import type { UserProfile } from '#/state/profileTypes'
import type { NavigationFlow } from '#/state/slices/signUp'
import type { RootState } from '#/state/store'
import type { RootRoutes } from '#/navigation/routes'

type ProfileFlags = Pick<UserProfile, 'isSignUpComplete' | 'isPostSignUpComplete' | 'currentProgram'>

interface GateInputs {
  isSignedIn: boolean
  /** The user's data has been brought to this device since they signed in. */
  isSetUp: boolean
  /** Absent until the user's profile has arrived. */
  profile: ProfileFlags | undefined
  navigationFlow: NavigationFlow | null
}

/** Profiles of before the flags have a program only. */
const isComplete = (flag: 'isSignUpComplete' | 'isPostSignUpComplete', profile: ProfileFlags) =>
  profile[flag] ?? 'currentProgram' in profile

/** The one route that the app's root shows. */
export function chooseRootRoute({
  isSignedIn,
  isSetUp,
  profile,
  navigationFlow,
}: GateInputs): keyof RootRoutes {
  const isOnboarding = navigationFlow === 'Onboarding' || navigationFlow === 'OnboardingFromSignIn'
  if (!isSignedIn) return isOnboarding ? 'QuestionnaireStack' : 'AuthStack'
  if (!isSetUp || !profile) return 'InitializationLoading'
  if (!isComplete('isSignUpComplete', profile)) return 'QuestionnaireStack'
  if (isComplete('isPostSignUpComplete', profile)) return 'AfterAuthStack'
  return isOnboarding ? 'QuestionnaireStack' : 'PostSignUpStack'
}

export const selectRootRoute = ({ firebase, signUp }: RootState): keyof RootRoutes =>
  chooseRootRoute({
    isSignedIn: firebase.auth.uid !== undefined,
    isSetUp: firebase.isSetUp,
    profile: firebase.profile.isLoaded ? firebase.profile : undefined,
    navigationFlow: signUp.navigationFlow,
  })
