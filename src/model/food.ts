/** One way of measuring a food: `qty` of `measure` weigh `servingWeight` grams. */
export interface ServingMeasurement {
  servingWeight: number
  /** Such as "cup". */
  measure: string
  seq?: number | null
  /** 1 when absent. */
  qty?: number
}

/** Kilocalories and grams of something eaten. */
export interface Macros {
  calories: number
  fats: number
  proteins: number
  carbs: number
}

/** A food with the values of one serving. */
export interface FoodItem extends Macros {
  name: string
  tagId: string
  tagName: string
  servingUnit?: string
  /** As text: "0.5". */
  servingQty?: string
  /** Address of a small picture. */
  photo?: string
  /** 1 when nobody knows it. */
  servingWeightGrams: number
  /** Milligrams. */
  sodium?: number
  caffeine?: number
}

/** A food that can be served in another quantity or measure. */
export interface MeasuredFood extends FoodItem {
  servingUnit: string
  servingMeasurements: ServingMeasurement[]
  caloriesPerGram: number
  fatsPerGram: number
  carbsPerGram: number
  proteinsPerGram: number
}

/** `foodlog/{YYYY-MM-DD}`, with the day's foods in `fooditems`. One that was only declared for fasting has that field alone. */
export interface FoodLogDay {
  date?: string
  fasting?: boolean
  totalCalories?: number
  totalFats?: number
  totalProteins?: number
  totalCarbs?: number
}

/** What was eaten and when, in milliseconds. Foods of older apps lack what only serves to change them. */
export interface LoggedFood extends Macros, Partial<Omit<MeasuredFood, keyof Macros | 'name'>> {
  name: string
  date: number
  id: string
  /** The day's record that it belongs to, as "YYYY-MM-DD": for who has flown since, the time may name another. */
  day: string
}

/** The same in the database, where the measures are one text. */
export type StoredFood = Omit<LoggedFood, 'id' | 'day' | 'servingMeasurements'> & {
  servingMeasurements?: string
}

/** Daily means over the days before today that have a record. */
export interface WeekAverages {
  avgCalories: number
  avgCarbs: number
  avgFats: number
  avgProteins: number
  /** Days with more than 0 kcal. */
  totalDaysLogged: number
  /** Kilograms; 0 without weighings. */
  avgWeight: number
}
