/*
 * Checks that the browser's forward button doesn't bring back a screen that was opened with
 * values, while one opened without them does return. A small navigator of empty screens runs with
 * the app's own `linking` and `navigationRef`, so that navigation and history move together. The
 * steps build on each other: each starts from the screen and the history that the one before has
 * left.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act } from 'react'
import { expect, test, vi } from 'vitest'
import { navigationRef, openScreen } from '#/navigation/openScreen'
import type { MainRoutes } from '#/navigation/routes'
import { draw } from '#/ui/testing/draw'
import { lazyScreen } from './lazyScreen'
import { linking } from './linking'

// The navigator measures its screens with it.
class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}
vi.stubGlobal('ResizeObserver', ResizeObserver)

const Stack = createNativeStackNavigator<MainRoutes>()
const Empty = lazyScreen(async () => ({ default: () => null }))
/**
 * A mock, as the test has to know whether the screen was ever rendered, which the final route
 * alone doesn't tell.
 */
const drawMax = vi.fn(() => null)
const Max = lazyScreen(async () => ({ default: drawMax }))

/** Waits until the screen shows and the browser's history has followed. */
const expectScreen = (name: keyof MainRoutes) =>
  act(() =>
    vi.waitFor(() => {
      expect(navigationRef.getCurrentRoute()?.name).toBe(name)
      expect(window.location.search).toBe(`?${name}`)
    }, 5000),
  )

const goForward = () =>
  act(async () => {
    // The listener has to be there before the move: `forward()` returns at once, and 'popstate'
    // follows when the history has moved.
    const moved = new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
    window.history.forward()
    await moved
  })

test("a browser's forward button opens a closed screen again, but none with the values of then", async () => {
  await draw(
    <NavigationContainer ref={navigationRef} linking={linking}>
      <Stack.Navigator>
        <Stack.Screen name="Base" component={Empty} />
        <Stack.Screen name="SettingsScreen" component={Empty} />
        <Stack.Screen name="UpdateMaxScreen" component={Max} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(async () => openScreen('SettingsScreen'))
  await expectScreen('SettingsScreen')
  await act(async () => openScreen('UpdateMaxScreen', { lift: 'squat', max: '100', units: 'kg' }))
  await expectScreen('UpdateMaxScreen')
  // Without a first render here, the later check that none happens would prove nothing.
  await act(() => vi.waitFor(() => expect(drawMax).toHaveBeenCalled()))
  await act(async () => navigationRef.goBack())
  await expectScreen('SettingsScreen')

  // Forgets the render of the first opening, so that only one caused by going forward counts.
  drawMax.mockClear()
  await goForward()
  await expectScreen('SettingsScreen')
  expect(drawMax).not.toHaveBeenCalled()

  window.history.back()
  await expectScreen('Base')
  await goForward()
  await expectScreen('SettingsScreen')
})
