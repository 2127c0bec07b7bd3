/*
 * Holds the foods, the time and the saving state of the details screen. The foods are copied into
 * state once and edited there by place; the timestamp selects the day whose log is read, and is
 * the time under which all foods are saved together.
 */
import { useState } from 'react'
import type { MeasuredFood } from '#/model/food'
import { addFoodLogItems } from '#/program/food/foodLog'
import { useFoodLogDay } from '#/program/food/useFoodLogDay'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { askToEndFast, openToday } from '../../logging'
import { getQuarterHour } from './mealTimestamp'

interface ListedFood {
  /** Its place among the scanned foods, which it keeps when others are removed. */
  place: number
  food: MeasuredFood
}

/** The scanned foods until they are logged, and the day to which they will belong. */
export function useEditDetailsScreen(scanned: readonly MeasuredFood[]) {
  const dispatch = useAppDispatch()
  const [timestamp, setTimestamp] = useState(() => getQuarterHour())
  // Read on the first render only; a later change of `scanned` has no effect on the list.
  const [foods, setFoods] = useState<ListedFood[]>(() => scanned.map((food, place) => ({ place, food })))
  const [isSaving, setSaving] = useState(false)
  // Follows the chosen time, so another day brings its own items and its own answer on fasting.
  const { items: logged, fasting } = useFoodLogDay(timestamp)

  async function save() {
    // Without consent nothing is saved, and the list stays as it was.
    if (fasting && !(await askToEndFast())) return
    setSaving(true)
    const isSaved = await dispatch(
      addFoodLogItems(
        foods.map(({ food }) => food),
        timestamp,
      ),
    )
    // Also after a failure, so that the foods can be seen and saved again.
    setSaving(false)
    if (isSaved) openToday()
    else void showAlert('Error saving')
  }

  return {
    timestamp,
    setTimestamp,
    logged,
    foods,
    // Works on the latest list, so changes made in quick succession don't undo each other. A place
    // already deleted matches nothing.
    changeFood: (place: number, food: MeasuredFood) =>
      setFoods(list => list.map(listed => (listed.place === place ? { place, food } : listed))),
    deleteFood: (place: number) => setFoods(list => list.filter(listed => listed.place !== place)),
    isSaving,
    save,
  }
}
