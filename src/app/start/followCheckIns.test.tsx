/*
 * Runs the real navigation container with a small copy of the app's route tree and checks where
 * `openScreen` and the check-in actions lead. A stack holds the tabs, and one tab holds a stack of
 * its own, so that moves across levels are covered. The steps share one navigation state and build
 * on each other, so their order matters.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act } from 'react'
import { expect, test, vi } from 'vitest'
import { Store } from '#/state/store'
import { navigationRef, openScreen } from '#/navigation/openScreen'
import type { MainRoutes, TabRoutes, TrainingRoutes } from '#/navigation/routes'
import { draw } from '#/ui/testing/draw'
import { followCheckIns } from './followCheckIns'

// The navigators measure their screens with it.
class ResizeObserver {
  /**
   * The methods do nothing, as the test checks routes and not sizes.
   */
  observe() {}
  unobserve() {}
  disconnect() {}
}
vi.stubGlobal('ResizeObserver', ResizeObserver)

const Main = createNativeStackNavigator<MainRoutes>()
const Tab = createBottomTabNavigator<TabRoutes>()
const Training = createNativeStackNavigator<TrainingRoutes>()

const Empty = () => null
const TrainingTab = () => (
  <Training.Navigator>
    <Training.Screen name="Train2HomeScreen" component={Empty} />
    <Training.Screen name="MainTrainingScreen" component={Empty} />
  </Training.Navigator>
)
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="DashboardTab" component={Empty} />
    <Tab.Screen name="Train2Tab" component={TrainingTab} />
  </Tab.Navigator>
)
const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Main.Navigator>
      <Main.Screen name="Base" component={Tabs} />
      <Main.Screen name="SettingsScreen" component={Empty} />
      <Main.Screen name="EndOfBlockScreen" component={Empty} />
    </Main.Navigator>
  </NavigationContainer>
)

/**
 * The innermost focused route, so a screen within a tab's stack is reported instead of the tab.
 */
const shown = () => navigationRef.getCurrentRoute()
/**
 * `act` lets React finish the updates that `go` causes before the route is read.
 */
async function after(go: () => void) {
  await act(async () => go())
  return shown()
}

test('screens and tabs open from anywhere, and the end of a check-in leads on', async () => {
  // Starts outside React and before the first drawing, so it follows the store through all the
  // steps below.
  followCheckIns()
  await draw(<App />)
  expect(shown()?.name).toBe('DashboardTab')

  expect((await after(() => openScreen('SettingsScreen')))?.name).toBe('SettingsScreen')
  const params = { week: 2, day: 3 }
  // Opened from the settings, which lie over the tabs. The root must then hold `Base` alone: the
  // settings are closed, not left beneath.
  const workout = await after(() => openScreen('Train2Tab', { screen: 'MainTrainingScreen', params }))
  expect(workout).toMatchObject({ name: 'MainTrainingScreen', params })
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Base'])
  // The tab's home lies under the workout although the workout was opened directly, so going back
  // has somewhere to lead.
  expect((await after(() => navigationRef.goBack()))?.name).toBe('Train2HomeScreen')

  await after(() => openScreen('Train2Tab', { screen: 'MainTrainingScreen', params }))
  await after(() => openScreen('SettingsScreen'))
  // Both actions go out in one turn, and the route is read only after the reset. It must be the
  // tab's home, with neither the settings nor the finished workout on top.
  const afterWeek = await after(() => {
    Store.dispatch({ type: 'FINISH_ENDOFWEEK_UPDATE' })
    Store.dispatch({ type: 'RESET_ENDOFWEEK' })
  })
  expect(afterWeek?.name).toBe('Train2HomeScreen')

  await after(() => openScreen('Train2Tab', { screen: 'MainTrainingScreen', params }))
  expect((await after(() => Store.dispatch({ type: 'POSTPONE_CHECKIN' })))?.name).toBe('DashboardTab')
  // Postponing also has to leave the workout: the tab opens at its home, not at the screen that
  // was open before.
  expect((await after(() => openScreen('Train2Tab')))?.name).toBe('Train2HomeScreen')

  const afterBlock = await after(() => {
    // The `cycleID` of 2 given here must come back as `currentBlock` in the screen's params, even
    // though the reset follows in the same turn.
    Store.dispatch({ type: 'END_OF_WEEK_MODIFICATION', cycleID: 2 })
    Store.dispatch({ type: 'FINISH_ENDOFBLOCK_UPDATE' })
    Store.dispatch({ type: 'RESET_ENDOFWEEK' })
  })
  expect(afterBlock).toMatchObject({
    name: 'EndOfBlockScreen',
    params: { currentBlock: 2, isNewBlockScreen: false },
  })
})
