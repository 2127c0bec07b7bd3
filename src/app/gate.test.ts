/*
 * Checks chooseRootRoute against a table of situations, from a visitor to a lifter with a finished
 * account. Each case names only the inputs in which it differs from a signed-in lifter who is all
 * set up, and the test lays them over those defaults. Titles that begin with an ellipsis carry on
 * from the case above them.
 */
import { expect, test } from 'vitest'
import type { NavigationFlow } from '#/state/slices/signUp'
import { chooseRootRoute } from './gate'

const done = { isSignUpComplete: true, isPostSignUpComplete: true }
/**
 * Has neither flag, so the gate falls back to whether the key currentProgram exists. The key alone
 * counts: a program of null still leads to AfterAuthStack, while an empty profile leads to the
 * questionnaire.
 */
const program = { currentProgram: 'powerlifting' } as const

type Case = [
  user: string,
  inputs: Partial<Parameters<typeof chooseRootRoute>[0]>,
  route: ReturnType<typeof chooseRootRoute>,
]

const onboarding: NavigationFlow = 'Onboarding'
const fromSignIn: NavigationFlow = 'OnboardingFromSignIn'
/**
 * The undefined profile is written out because a spread copies it over the default one; left out,
 * the finished profile would remain.
 */
const signedOut = { isSignedIn: false, isSetUp: false, profile: undefined }

test.each<Case>([
  ['a visitor', signedOut, 'AuthStack'],
  ['a visitor who gets started', { ...signedOut, navigationFlow: onboarding }, 'QuestionnaireStack'],
  [
    'a visitor with a program change left over',
    { ...signedOut, navigationFlow: 'Change Program' },
    'AuthStack',
  ],

  ['someone who has just signed in', { isSetUp: false, profile: undefined }, 'InitializationLoading'],
  ['… when their profile is there', { isSetUp: false, profile: done }, 'InitializationLoading'],
  ['… when only their profile is missing', { profile: undefined }, 'InitializationLoading'],
  ['… from an onboarding', { isSetUp: false, navigationFlow: onboarding }, 'InitializationLoading'],

  ['a lifter', { profile: done }, 'AfterAuthStack'],
  ['a lifter who changes the program', { navigationFlow: 'Change Program' }, 'AfterAuthStack'],
  ['a lifter of before the flags', { profile: program }, 'AfterAuthStack'],
  ['… whose program is gone', { profile: { currentProgram: null } }, 'AfterAuthStack'],

  [
    'a new account',
    { profile: { isSignUpComplete: false, isPostSignUpComplete: false } },
    'QuestionnaireStack',
  ],
  ['an account without a profile', { profile: {} }, 'QuestionnaireStack'],
  [
    'an unfinished account with a program',
    { profile: { ...program, isSignUpComplete: false } },
    'QuestionnaireStack',
  ],

  ['someone with a new program', { profile: { ...done, isPostSignUpComplete: false } }, 'PostSignUpStack'],
  [
    '… a program of before the flags',
    { profile: { ...program, isPostSignUpComplete: false } },
    'PostSignUpStack',
  ],
  [
    '… still in the questionnaire',
    { profile: { ...done, isPostSignUpComplete: false }, navigationFlow: fromSignIn },
    'QuestionnaireStack',
  ],
])('%s', (_, inputs, route) => {
  // The merge is shallow, so a case's profile replaces this one whole. With { ...program,
  // isSignUpComplete: false } no isPostSignUpComplete is left over from the defaults, and the
  // false flag wins over the program that is there.
  const lifter = { isSignedIn: true, isSetUp: true, profile: done, navigationFlow: null }
  expect(chooseRootRoute({ ...lifter, ...inputs })).toBe(route)
})
