/*
 * Draws the settings screens in a document and checks them as a lifter would meet them, by labels,
 * buttons and messages. The first test types into the number screen and follows a value from a
 * refused entry to a single save. The second draws three blocks of settings for one record and
 * compares the labels of their buttons with a list.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { NavigationContext } from '@react-navigation/native'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { Store } from '#/state/store'
import { controls, draw, press, write } from '#/ui/testing/draw'
import type { ExerciseRecord } from './exerciseRecord'
import { ExerciseRepMaxes } from './ExerciseRepMaxes'
import { ExerciseWarmupSettings } from './ExerciseWarmupSettings'
import { GlobalSettings } from './GlobalSettings'
import UpdateNumericValueScreen from './UpdateNumericValueScreen'

type ScreenProps = ComponentProps<typeof UpdateNumericValueScreen>

test('a typed number is saved once it is right, and stays in its field until then', async () => {
  const onSave = vi.fn()
  // The fake counts as focused until `goBack` has been called, as a closing screen would. That is
  // what makes the second press on Save come to nothing.
  const navigation = { goBack: vi.fn(), isFocused: () => !navigation.goBack.mock.calls.length }
  const params = {
    header: { title: 'Update max warmup reps', subtitle: 'Total reps per set' },
    textInput: { label: 'Reps', value: 12, defaultValue: 10 },
    saveButton: { text: 'Save', onSave },
  }
  // The same fake goes in as a prop and through the context, for whatever below reads its
  // navigation from there.
  await draw(
    <Provider store={Store}>
      <NavigationContext value={navigation as never}>
        <UpdateNumericValueScreen {...({ navigation, route: { params } } as unknown as ScreenProps)} />
      </NavigationContext>
    </Provider>,
  )
  await write('Reps', 'eight')
  await press('button', 'Save')
  // The message is looked for in the polite live region, so the test also holds that a screen
  // reader is told of it.
  expect(document.querySelector('[aria-live=polite]')?.textContent).toBe('Must be a valid number')
  expect(document.querySelector('input')?.value).toBe('eight')
  expect(onSave).not.toHaveBeenCalled()

  await write('Reps', '8')
  await press('button', 'Save')
  await press('button', 'Save') // while the screen closes
  // One call with the number 8, not the text "8", although Save was pressed three times in all.
  expect(onSave.mock.calls).toEqual([[8]])
  expect(navigation.goBack).toHaveBeenCalledOnce()
})

/**
 * The band with a count of 0 must not turn up in the row of the 10 rep max.
 */
const bands = { light: 2, average: 0 }
const date = new Date(0)

// Each entry gives a record's fields and the labels expected for it. In the second, the 1 rep max
// stays in kg although the record is in pounds, because a max carries its own units. Its 10 rep
// max has an amount of 0 but reads "Bodyweight", which takes precedence.
test.each<[string, Omit<ExerciseRecord, 'exerciseShortcode'>, rows: string[]]>([
  [
    'a record that says nothing',
    {},
    [
      'Preferred Rep Style, High',
      'Units, Pounds',
      'Weight Increments, 2.5 kg',
      'Bar Weight, 20 kg',
      'Weight Per Collar, 0 kg',
      'Warmup Style, Standard',
      'Max Warmup Reps, 10 reps',
      '1 Rep Max, Enter 1RM',
      '10 Rep Max, Enter 10RM',
    ],
  ],
  [
    'a record in pounds',
    {
      units: 'lb',
      repType: 'MR',
      weightPerCollar: 2.5,
      warmupStyle: 'Use Lower Reps',
      max: { amount: 140, units: 'kg', isEstimate: false, date },
      rm10: { amount: 0, units: 'lb', isEstimate: false, date, usingBodyweight: true, bands },
    },
    [
      'Preferred Rep Style, Medium',
      'Units, Pounds',
      'Weight Increments, 5.0 lb',
      'Bar Weight, 45 lb',
      'Weight Per Collar, 2.5 lb',
      'Warmup Style, Lower',
      'Max Warmup Reps, 10 reps',
      '1 Rep Max, 140 kg',
      '10 Rep Max, Bodyweight + Bands (light x2)',
    ],
  ],
])('the rows of %s', async (_, fields, rows) => {
  // The table leaves the shortcode out, so it is added here for every record.
  const exercise = { exerciseShortcode: 'SQ0', ...fields }
  await draw(
    <Provider store={Store}>
      <BottomSheetModalProvider>
        <GlobalSettings exercise={exercise} isOrvaneProgram={false} isUserExercise={false} isWarmup />
        <ExerciseWarmupSettings exercise={exercise} />
        <ExerciseRepMaxes exercise={exercise} />
      </BottomSheetModalProvider>
    </Provider>,
  )
  // The whole list is compared, so a missing button, an extra one or a changed order fails the
  // test.
  expect(controls('button').map(row => row.getAttribute('aria-label'))).toEqual(rows)
})
