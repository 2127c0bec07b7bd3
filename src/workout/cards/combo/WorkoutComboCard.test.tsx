/*
 * Draws the combo card for two accessories that have a category but no exercise, and checks that
 * the card is still there with a button to choose one.
 */
import { NavigationContext } from '@react-navigation/native'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { Store } from '#/state/store'
import { controls, draw } from '#/ui/testing/draw'
import { WorkoutComboCard } from './WorkoutComboCard'

test('a combo whose first exercise is gone stays, and offers to choose another', async () => {
  // No shortcode is given, so no settings are found for either lift.
  const lifts = ['TR', 'BI'].map((category, liftID) => ({
    liftID,
    isAccessory: true,
    sets: 3,
    exercise: { category },
  }))
  await draw(
    <Provider store={Store}>
      <NavigationContext value={{} as never}>
        <WorkoutComboCard lifts={lifts} currentWeek={1} currentDay={1} />
      </NavigationContext>
    </Provider>,
  )
  expect(controls('button').map(({ textContent }) => textContent)).toContain('Select Triceps Exercise')
})
