/*
 * Drives whole questionnaire forms through their visible controls, inside a real navigator and the
 * app's own Store. The navigator is needed because QuestionnaireForm reads its route for the
 * progress and for the kept answer. The Store is shared by the tests, but nothing provides
 * KeepsAnswersContext, so its default of false stops answers from carrying over from one test to
 * the next.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, type ReactElement } from 'react'
import { Provider } from 'react-redux'
import { beforeAll, expect, test, vi } from 'vitest'
import { Store } from '#/state/store'
import { controls, draw, press } from '#/ui/testing/draw'
import { measureAs } from '#/ui/testing/measured'
import { LiftingStyleForm } from './LiftingStyleForm'
import { PowerbuildingDetailForm2 } from './PowerbuildingDetailForms'
import { TrainingDaysForm } from './TrainingDaysForm'
import { useStackNavigation } from './useStackNavigation'

beforeAll(() => measureAs(343))

const Stack = createNativeStackNavigator()

/** Draws screens as the steps of a questionnaire. */
const ask = (...screens: ReactElement[]) =>
  draw(
    <Provider store={Store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {screens.map((screen, index) => (
            <Stack.Screen key={index} name={`question ${index + 1}`}>
              {() => screen}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )

/**
 * Undefined when there is no polite live region at all, which is how the tests tell that no error
 * is shown.
 */
const message = () => document.querySelector('[aria-live=polite]')?.textContent

test('training days: at least three and at most six', async () => {
  const onSubmit = vi.fn()
  await ask(<TrainingDaysForm monday tuesday onSubmit={onSubmit} />)
  expect(message()).toBeUndefined()
  await press('button', 'Next')
  expect(message()).toBe('At least 3 days must be selected')
  // One press at a time, since each builds on the days last rendered. Two days and five more make
  // seven, and the message changes without another "Next" because every press validates again.
  for (const day of ['Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']) await press('checkbox', day)
  expect(message()).toBe('At most 6 days can be selected')
  await press('checkbox', 'Tuesday')
  await press('button', 'Next')
  // One call only, so the refused first attempt never reached the handler. Tuesday, at index 1, is
  // the false one.
  expect(onSubmit.mock.calls).toEqual([[{ days: [true, false, true, true, true, true, true] }]])
})

test('lifting styles: one for each lift', async () => {
  const onSubmit = vi.fn()
  // The bench style is left out and starts as -1, while the deadlift's 0 has to count as answered.
  await ask(<LiftingStyleForm squatStyle={1} deadliftStyle={0} onSubmit={onSubmit} />)
  await press('button', 'Next')
  expect(message()).toBe('Select an answer to each lift')
  await press('radio', 'Wide')
  expect(message()).toBeUndefined()
  await press('button', 'Next')
  expect(onSubmit.mock.calls).toEqual([[1, 2, 0]])
})

test('"Next" leads through the stack, and the last step stays', async () => {
  function Question() {
    const { goOn } = useStackNavigation()
    return <PowerbuildingDetailForm2 upperFocus={0} onSubmit={() => goOn()} />
  }
  await ask(<Question />, <Question />, <Question />)
  // The last match is taken because screens further down the stack can stay mounted and have a bar
  // and a "Next" of their own.
  const progress = () => controls('progressbar').at(-1)?.getAttribute('aria-valuenow')
  expect(progress()).toBe('33')
  // Three routes give 1/3, 2/3 and 3/3, rounded down to 33, 66 and 100. The second 100 is the
  // press on the last step, which has no next route to open.
  for (const expected of ['66', '100', '100']) {
    await act(async () => controls('button', 'Next').at(-1)!.click())
    await vi.waitFor(() => expect(progress()).toBe(expected))
  }
})
