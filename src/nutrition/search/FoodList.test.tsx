/*
 * Draws a food list with two sections against the real store and counts its buttons straight after
 * drawing.
 */
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { Store } from '#/state/store'
import { controls, draw } from '#/ui/testing/draw'
import { FoodList } from './FoodList'
import type { ChosenFood } from './slice'

const find = (title: string) => ({
  title,
  data: Array.from(
    { length: 20 },
    (_, index) =>
      ({ tagId: `${index}`, name: title, calories: 0, carbs: 0, fats: 0, proteins: 0 }) as ChosenFood,
  ),
})

test('all foods are drawn at once, so that none pushes the button below away later', async () => {
  await draw(
    <Provider store={Store}>
      <FoodList sections={['Branded', 'Common'].map(find)} />
    </Provider>,
  )
  // 2 sections of 20 foods make 40, with one button to a row and none in the headings.
  expect(controls('button')).toHaveLength(40)
})
