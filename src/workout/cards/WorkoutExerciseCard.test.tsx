/*
 * Draws a whole card against the real store to see whether a bridge lift with all its sets logged
 * stays open or folds. The exercise has to be in the store before drawing, and the outcome is read
 * from the label of the card's button.
 */
import { NavigationContext } from '@react-navigation/native'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { received } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import { controls, draw } from '#/ui/testing/draw'
import { WorkoutExerciseCard } from './WorkoutExerciseCard'

// Both logged sets have 5 reps, 10 together. Of 11 reps one is left, which keeps the card open; of
// 10 none is.
test.each([
  { totalReps: 11, isOpen: true },
  { totalReps: 10, isOpen: false },
])('with all sets logged, 10 of $totalReps reps leave a bridge lift open: $isOpen', async bridge => {
  const exercise = { exerciseShortcode: 'SQ0', primaryCategory: 'SQ', units: 'kg' }
  const found = { kind: 'query', documents: [{ id: 'SQ0', fields: exercise }] } as const
  // Without these settings the card would draw a `SelectExerciseRow` and have no sets to fold.
  Store.dispatch(received({ name: 'exercises', source: '', found, fromServer: true }))
  const logged = { weight: '100', reps: '5', rpe: '7', units: 'kg' } as const
  // The performance keys start at 1, as the older engine's set numbers do.
  const lift = {
    ...{ liftID: 0, isBridge: true, totalReps: bridge.totalReps, sets: 2, setRange: [2, 2] },
    ...{ exercise: { exerciseShortcode: 'SQ0', movement: 'SQ' }, reps: [5], intensity: 0.7 },
    performance: { 1: logged, 2: logged },
  }
  await draw(
    <Provider store={Store}>
      <NavigationContext value={{} as never}>
        <WorkoutExerciseCard
          {...{ index: 0, currentWeek: 1, currentDay: 1, repeatedBeforeExerciseCount: 0 }}
          lift={lift as never}
          isActiveExercise={false}
        />
      </NavigationContext>
    </Provider>,
  )
  expect(controls('button', bridge.isOpen ? 'Fold' : '2 of 2 sets done, unfold')).toHaveLength(1)
})
