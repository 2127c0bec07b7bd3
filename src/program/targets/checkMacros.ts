import { countDays, formatIsoDay, getCalendarDay, getLastNDays } from '#/model/dates'
import type { FoodLogDay, StoredFood, WeekAverages } from '#/model/food'
import type { ProgramDetails2 } from '#/model/detailsTypes'
import { logError } from '#/state/errors'
import { fieldsOf, getDoc, getDocs, query, where } from '#/state/firebase/client'
import { findUid, getUid } from '#/state/profile'
import { updateMacros } from '#/state/slices/macros'
import type { AppThunk } from '#/state/store'
import { userCollection, userDoc } from '../documents/documents'
import { sumMacros } from '../food/servings'

const DAYS_BETWEEN_CHECKS = 7
const LOGGED_DAYS = 6

const mean = (values: readonly number[]) =>
  values.reduce((sum, value) => sum + value, 0) / (values.length || 1)

function getFoodAverages(days: readonly FoodLogDay[]): Omit<WeekAverages, 'avgWeight'> {
  const average = (read: (day: FoodLogDay) => number | undefined) =>
    Math.round(mean(days.map(day => Number(read(day)) || 0)))
  return {
    avgCalories: average(day => day.totalCalories),
    avgCarbs: average(day => day.totalCarbs),
    avgFats: average(day => day.totalFats),
    avgProteins: average(day => day.totalProteins),
    totalDaysLogged: days.filter(({ totalCalories = 0 }) => totalCalories > 0).length,
  }
}

/** Days by their `date`, of which `days` has some in a row, newest first. */
async function readDays<Day>(path: 'foodlog' | 'weightlog', days: readonly string[]): Promise<Day[]> {
  const isAmongThem = [where('date', '>=', days.at(-1)), where('date', '<=', days[0])]
  return (await getDocs(query(userCollection(path), ...isAmongThem))).docs.map(day => day.data() as Day)
}

/**
 * A day with the totals of its foods. Those in its record count one twice whose answer was lost on the way: they tell
 * whether the lifter logs their food, but targets must not follow them.
 */
async function sumFoods(day: FoodLogDay): Promise<FoodLogDay> {
  const { docs, metadata } = await getDocs(userCollection(`foodlog/${day.date}/fooditems`))
  if (metadata.fromCache) return day
  const { calories, carbs, fats, proteins } = sumMacros(docs.map(food => food.data() as StoredFood))
  return { totalCalories: calories, totalCarbs: carbs, totalFats: fats, totalProteins: proteins }
}

const readWeights = async (days: readonly string[]) =>
  (await readDays<{ averageWeight?: number }>('weightlog', days)).flatMap(
    ({ averageWeight }) => averageWeight || [], // all of a day's weighings can have been deleted
  )

/** Looks at what was eaten and weighed on the eight days before today, and on as many a week earlier. */
export const checkMacros = (): AppThunk<Promise<void>> => async dispatch => {
  const uid = await findUid()
  if (!uid) return
  const now = new Date()
  const week = getLastNDays(7, now)
  const yesterday = getCalendarDay(now) - 1
  const weekBefore = week.map((_, index) => formatIsoDay(yesterday - 7 - index))
  const [details, foodDays, weights, weightsBefore] = await Promise.all([
    getDoc(userDoc('program/programDetails2')),
    readDays<FoodLogDay>('foodlog', week),
    readWeights(week),
    readWeights(weekBefore),
  ])
  if (getUid() !== uid) return
  const logged = getFoodAverages(foodDays)
  const lastTime = (fieldsOf(details) as ProgramDetails2 | undefined)?.userNutritionData?.lastFineTuneMacros
  const isDue = !lastTime || countDays(new Date(lastTime), now, null) >= DAYS_BETWEEN_CHECKS
  const canUpdateMacros = logged.totalDaysLogged >= LOGGED_DAYS && weights.length > 0 && isDue
  const food = canUpdateMacros ? getFoodAverages(await Promise.all(foodDays.map(sumFoods))) : logged
  if (getUid() !== uid) return
  dispatch(
    updateMacros({
      canUpdateMacros,
      weeksAvgs: { ...food, avgWeight: mean(weights) },
      avgWeightBefore: weightsBefore.length ? mean(weightsBefore) : undefined,
    }),
  )
}

/** Behind what the lifter does: nobody waits for it. */
export const checkMacrosSoon = (): AppThunk => dispatch =>
  void dispatch(checkMacros()).catch((error: unknown) => logError(error, 'checkMacros'))
