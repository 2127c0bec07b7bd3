/*
 * Checks that choosing an intensity for a running program opens the last confirmation instead of
 * moving on. The test first goes through the reset dialog and then draws the question against the
 * same `Store`, so the flow that the dialog started is still set when the screen reads it.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { ModifyIntensityDialog } from '#/customization/program/resetDialogs'
import { Store } from '#/state/store'
import { draw, press, write } from '#/ui/testing/draw'
import { IntensityPreferenceScreen } from './IntensityPreferenceScreen'

const key = 'IntensityPreferenceScreen'
/**
 * Stands in for a real navigator with just the few members given here, hence the cast to `never`
 * below.
 */
const navigation = {
  isFocused: () => true,
  addListener: () => () => {},
  getState: () => ({ routeNames: [key] }),
}

test('a lifter who wants another intensity is asked once more when they have chosen it', async () => {
  const redraw = await draw(
    <Provider store={Store}>
      <ModifyIntensityDialog isVisible onClose={() => {}} />
    </Provider>,
  )
  await press('button', 'New Program')
  // The second press on "New Program" comes after the confirmation word has been typed.
  await write('Confirmation', 'Overwrite')
  await press('button', 'New Program')
  await redraw(
    <Provider store={Store}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key, name: key }}>
          <IntensityPreferenceScreen />
        </NavigationRouteContext>
      </NavigationContext>
    </Provider>,
  )
  await press('button', 'Next')
  expect(document.body.textContent).toContain('Final Confirmation')
})
