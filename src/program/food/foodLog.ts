import type {
  FoodLogDay,
  LoggedFood,
  Macros,
  MeasuredFood,
  ServingMeasurement,
  StoredFood,
} from '#/model/food'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { logError } from '#/state/errors'
import { db, doc, fieldsOf, getDoc, getDocs, increment, setDoc, writeBatch } from '#/state/firebase/client'
import type { IsoDay } from '#/state/mirror/documents'
import { awaitUid } from '#/state/profile'
import { inTurn, newestFields, userCollection, userDoc } from '../documents/documents'
import { operation } from '../documents/operation'
import { checkMacrosSoon } from '../targets/checkMacros'

// A day's record holds the totals of its foods: both always change in one batch, one change after another.

/** The local day of a moment, as the log names it. */
export const getFoodLogKey = (timestamp: number) =>
  formatIsoDay(getCalendarDay(new Date(timestamp))) as IsoDay

const dayDoc = (day: string) => userDoc(`foodlog/${day}`)
const foodsOf = (day: string) => userCollection(`foodlog/${day}/fooditems`)

export function readFood(day: string, id: string, { servingMeasurements, ...food }: StoredFood): LoggedFood {
  const measures = servingMeasurements ? (JSON.parse(servingMeasurements) as ServingMeasurement[]) : []
  return { ...food, id, day, servingMeasurements: measures }
}

const storeMeasures = (measures: readonly ServingMeasurement[] = []) => JSON.stringify(measures)

/** A local day with what was eaten on it; nothing when it can't be read. */
export async function getFoodLogByDate(
  timestamp: number,
): Promise<(FoodLogDay & { items: LoggedFood[] }) | undefined> {
  try {
    await awaitUid()
    const key = getFoodLogKey(timestamp)
    const [day, foods] = await Promise.all([getDoc(dayDoc(key)), getDocs(foodsOf(key))])
    const items = foods.docs.map(food => readFood(key, food.id, fieldsOf(food) as StoredFood))
    return { ...(fieldsOf(day) as FoodLogDay | undefined), items }
  } catch (error) {
    logError(error, 'getFoodLogByDate')
    return undefined
  }
}

const nothing: Macros = { calories: 0, fats: 0, proteins: 0, carbs: 0 }

/** How a day's totals change, whatever other changes they have. */
function changeTotals(added: Macros, removed: Macros = nothing) {
  const change = (name: keyof Macros) =>
    increment((Number(added[name]) || 0) - (Math.abs(Number(removed[name])) || 0))
  return {
    totalCalories: change('calories'),
    totalFats: change('fats'),
    totalProteins: change('proteins'),
    totalCarbs: change('carbs'),
  }
}

/** Foods of one time stand in the order of their ids, in which they were logged. */
const createFoodId = (index: number) =>
  `${Date.now()}-${String(index).padStart(3, '0')}-${doc(userCollection('foodlog')).id}`

/** Logs foods at a time, all or none. Ends the day's fast. */
export const addFoodLogItems = operation(
  { name: 'addFoodLogItems', refusal: 'Your last foods could not be saved.' },
  async ({ dispatch, settle }, foods: readonly MeasuredFood[], timestamp: number) => {
    if (!foods.length) return
    const date = getFoodLogKey(timestamp)
    const day = dayDoc(date)
    const batch = writeBatch(db)
    for (const [index, food] of foods.entries()) {
      batch.set(day, { date, fasting: false, ...changeTotals(food) }, { merge: true })
      const servingMeasurements = storeMeasures(food.servingMeasurements)
      batch.set(doc(foodsOf(date), createFoodId(index)), { ...food, date: timestamp, servingMeasurements })
    }
    await settle(batch.commit(), day)
    dispatch(checkMacrosSoon())
  },
)

/** Stores a logged food's new values or its new time on the same day. */
export const updateFoodLogItem = operation(
  { name: 'updateFoodLogItem', failure: 'Your change could not be saved.' },
  ({ dispatch, settle }, { day, ...food }: LoggedFood) =>
    inTurn(async () => {
      const stored = doc(foodsOf(day), food.id)
      const before = await newestFields<StoredFood>(stored)
      if (!before) throw new Error('There is no such food on this day.')
      const batch = writeBatch(db)
      batch.update(dayDoc(day), changeTotals(food, before))
      batch.set(stored, { ...food, servingMeasurements: storeMeasures(food.servingMeasurements) })
      await settle(batch.commit(), stored)
      dispatch(checkMacrosSoon())
    }),
)

export const deleteFoodLogItem = operation(
  { name: 'deleteFoodLogItem', failure: 'This food could not be deleted.' },
  ({ dispatch, settle }, { id, day }: Pick<LoggedFood, 'id' | 'day'>) =>
    inTurn(async () => {
      const stored = doc(foodsOf(day), id)
      const before = await newestFields<StoredFood>(stored)
      if (!before) return // by a second tap
      const batch = writeBatch(db)
      batch.update(dayDoc(day), changeTotals(nothing, before))
      batch.delete(stored)
      await settle(batch.commit(), stored)
      dispatch(checkMacrosSoon())
    }),
)

/** Changes nothing but the day's flag. */
export const setFastingDay = operation(
  { name: 'setFastingDay', failure: 'Your fasting day could not be saved.' },
  async ({ settle }, timestamp: number, fasting: boolean) => {
    const day = dayDoc(getFoodLogKey(timestamp))
    await settle(setDoc(day, { fasting }, { merge: true }), day)
  },
)
