/*
 * Runs a small navigator with the app's real `linking` and moves through it by `openScreen`, by a
 * screen's own `goBack` and by the browser's history. After each move the current route and the
 * address must agree. The steps build on each other: every one starts from the history that the
 * last one left.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack'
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
let closeMax: () => void
/**
 * The spy is the screen itself, so its calls tell whether the screen was drawn. It also hands out
 * its `goBack`, for the test to close it from outside.
 */
const drawMax = vi.fn(({ navigation }: NativeStackScreenProps<MainRoutes>) => {
  closeMax = navigation.goBack
  return null
})
const Max = lazyScreen(async () => ({ default: drawMax }))

/** Waits until the screen shows and the browser's history has followed. */
const expectScreen = (name: keyof MainRoutes) =>
  act(() =>
    vi.waitFor(() => {
      expect(navigationRef.getCurrentRoute()?.name).toBe(name)
      expect(window.location.search).toBe(`?${name}`)
    }, 5000),
  )

/** With the browser's own buttons. */
const go = (steps: number) =>
  act(async () => {
    // `history.go` returns before the move has happened, so the listener is added first and the
    // move awaited.
    const moved = new Promise(resolve => window.addEventListener('popstate', resolve, { once: true }))
    window.history.go(steps)
    await moved
  })

test("a browser's forward button takes back only its own step back, as long as nothing has changed", async () => {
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
  // The route changes before the lazy component has loaded; `closeMax` is unset until the first
  // draw.
  await act(() => vi.waitFor(() => expect(drawMax).toHaveBeenCalled()))
  await go(-2)
  await expectScreen('Base')
  await go(2)
  await expectScreen('UpdateMaxScreen')

  // Closed by the app this time, not by the browser. From here a step forward must not bring the
  // screen back, and the cleared spy proves that it isn't drawn even briefly.
  await act(async () => closeMax())
  await expectScreen('SettingsScreen')
  drawMax.mockClear()
  await go(1)
  await expectScreen('SettingsScreen')
  await go(-1)
  await expectScreen('Base')
  // Two steps from `Base` would reach the closed screen's entry, yet the test ends at
  // `SettingsScreen`.
  await go(2)
  await expectScreen('SettingsScreen')
  expect(drawMax).not.toHaveBeenCalled()

  await go(-1)
  await expectScreen('Base')
  // A click counts as a change: afterwards even `SettingsScreen`, which was left by the back
  // button, isn't brought back.
  document.body.click()
  await go(1)
  await expectScreen('Base')
})
