/*
 * Checks that asking for a new macrocycle marks the change of program in the store at once: the
 * dialog is cancelled, yet the flow and the start date are there.
 */
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { Store } from '#/state/store'
import { draw, press } from '#/ui/testing/draw'
import MyProgramScreen from './MyProgramScreen'

test('the questionnaire is for the next program as soon as a lifter asks for one', async () => {
  const props = { navigation: {}, route: {} } as Parameters<typeof MyProgramScreen>[0]
  await draw(
    <Provider store={Store}>
      <MyProgramScreen {...props} />
    </Provider>,
  )
  // Taken before the press, as the lower bound for the start date.
  const pressedAt = Date.now()
  await press('button', 'Create New Macrocycle')
  await press('button', 'Cancel')
  const { navigationFlow, userProgramData } = Store.getState().signUp
  expect(navigationFlow).toBe('Change Program')
  expect(Number(userProgramData.startDate)).toBeGreaterThanOrEqual(pressedAt)
})
