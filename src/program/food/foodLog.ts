import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { logError } from '#/state/errors'
import { fieldsOf, getDoc, getDocs } from '#/state/firebase/client'
import { awaitUid } from '#/state/profile'
import { userCollection, userDoc } from '../documents/documents'

/** `foodlog/{YYYY-MM-DD}`, with the day's foods in `fooditems`. One that was only declared for fasting has that field alone. */
export interface FoodLogDay {
  date?: string
  fasting?: boolean
  totalCalories?: number
  totalFats?: number
  totalProteins?: number
  totalCarbs?: number
}

export interface LoggedFood {
  id: string
  /** When it was eaten, in milliseconds. */
  date: number
  /** Kilocalories. */
  calories: number
  /** Grams. */
  fats: number
  proteins: number
  carbs: number
}

/** A local day with what was eaten on it; nothing when it can't be read. */
export async function getFoodLogByDate(
  timestamp: number,
): Promise<(FoodLogDay & { items: LoggedFood[] }) | undefined> {
  try {
    await awaitUid()
    const path = `foodlog/${formatIsoDay(getCalendarDay(new Date(timestamp)))}`
    const [day, foods] = await Promise.all([
      getDoc(userDoc(path)),
      getDocs(userCollection(`${path}/fooditems`)),
    ])
    const items = foods.docs.map(food => ({ ...(fieldsOf(food) as Omit<LoggedFood, 'id'>), id: food.id }))
    return { ...(fieldsOf(day) as FoodLogDay | undefined), items }
  } catch (error) {
    logError(error, 'getFoodLogByDate')
    return undefined
  }
}
