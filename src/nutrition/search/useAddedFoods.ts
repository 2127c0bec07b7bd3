import { useEffect, useState } from 'react'
import type { MeasuredFood } from '#/model/food'
import { injectMeasurements } from '#/program/food/foodService'
import { measureFood } from '#/program/food/servings'
import { useTypedSelector } from '#/state/store'
import { isSameFood, type ChosenFood } from './slice'

/** What was logged before has been measured; its serving may be another one since then. */
const measureNew = (food: ChosenFood): MeasuredFood => ('caloriesPerGram' in food ? food : measureFood(food))

/** One gram stands for an unknown weight, to which no measure can be related. */
const mayLackMeasures = ({ servingMeasurements, servingWeightGrams, servingUnit }: MeasuredFood) =>
  servingMeasurements.length < 2 && (servingWeightGrams !== 1 || servingUnit === 'g')

/** New measures go behind the known ones, which so keep their places while one is being chosen. */
function addMeasures(food: MeasuredFood, found: MeasuredFood): MeasuredFood {
  const known = food.servingMeasurements
  const more = found.servingMeasurements.filter(({ measure }) =>
    known.every(other => other.measure !== measure),
  )
  return { ...food, servingMeasurements: [...known, ...more] }
}

/** The picked foods, each with its own measure at once; the others join when the database sends them. */
export function useAddedFoods() {
  const chosen = useTypedSelector(state => state.foodSelection)
  const [foods, setFoods] = useState(() => chosen.map(measureNew))
  const [first] = useState(foods)

  useEffect(() => {
    for (const food of first.filter(mayLackMeasures))
      void injectMeasurements([{ ...food, servingMeasurements: undefined }]).then(([found]) =>
        setFoods(rows => rows.map(row => (found && isSameFood(row, found) ? addMeasures(row, found) : row))),
      )
  }, [first])

  return {
    foods,
    update: (changed: MeasuredFood) =>
      setFoods(rows => rows.map(row => (isSameFood(row, changed) ? changed : row))),
    remove: ({ tagId }: MeasuredFood) => setFoods(rows => rows.filter(row => row.tagId !== tagId)),
  }
}
