/*
 * Tells whether the tab bar shows by following the navigation state and looking up the current
 * screen's name; before navigation is ready, it shows.
 */
import { useSyncExternalStore } from 'react'
import { navigationRef } from '#/navigation/openScreen'

const hiddenOn: readonly (string | undefined)[] = ['TrainingDayScreen']

const onNavigation = (changed: () => void) => navigationRef.addListener('state', changed)
const isVisible = () => !navigationRef.isReady() || !hiddenOn.includes(navigationRef.getCurrentRoute()?.name)

export const useTabBarVisibility = () => ({ isTabBarVisible: useSyncExternalStore(onNavigation, isVisible) })
