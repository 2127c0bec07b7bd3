import { StackActions, type NavigationProp } from '@react-navigation/native'
import { openScreen, takeStep } from '#/navigation/openScreen'
import type { TrainingRoutes } from '#/navigation/routes'

/** Leads home from a workout that has ended. Its screens are closed before: a browser would lead back into them. */
export const leaveWorkout = (navigation: Pick<NavigationProp<TrainingRoutes>, 'getState'>) =>
  takeStep({ ...StackActions.popTo('Train2HomeScreen'), target: navigation.getState().key }, () =>
    openScreen('DashboardTab'),
  )
