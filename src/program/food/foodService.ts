import type { FoodItem, MeasuredFood, ServingMeasurement } from '#/model/food'
import { roundDecimals } from '#/model/numbers'
import { auth } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { foodService } from '#/state/settings'
import { measureFood } from './servings'

const NutrientID = { CALORIES: 208, CARBS: 205, PROTEINS: 203, FATS: 204, SODIUM: 307, CAFFEINE: 262 }

interface ServiceMeasure {
  serving_weight: number
  measure: string
  seq?: number | null
  qty?: number
}

/** A food as the service sends it. */
interface ServiceFood {
  food_name: string
  brand_name_item_name?: string | null
  tag_id?: string | number | null
  tag_name?: string | null
  /** Which common food it is, when it was found by what somebody has eaten. */
  tags?: { tag_id?: string | number | null } | null
  serving_unit?: string | null
  serving_qty?: number | null
  serving_weight_grams?: number | null
  photo?: { thumb?: string | null } | null
  full_nutrients?: { attr_id: number; value: number }[] | null
  alt_measures?: ServiceMeasure[] | null
}

const formatServingMeasurement = ({
  serving_weight: servingWeight,
  measure,
  seq,
  qty,
}: ServiceMeasure): ServingMeasurement => ({ servingWeight, measure, seq, qty })

const formatMeasures = ({ alt_measures }: ServiceFood) => (alt_measures ?? []).map(formatServingMeasurement)

function formatFoodItem(food: ServiceFood): FoodItem {
  const amountOf = (nutrient: number) =>
    Math.round(food.full_nutrients?.find(({ attr_id }) => attr_id === nutrient)?.value ?? 0)
  return {
    name: food.brand_name_item_name || food.food_name,
    tagId: String(food.tag_id || food.food_name),
    tagName: food.tag_name || food.food_name,
    servingUnit: food.serving_unit ?? undefined,
    servingQty: String(roundDecimals(food.serving_qty ?? 1, 2)),
    photo: food.photo?.thumb ?? undefined,
    servingWeightGrams: food.serving_weight_grams || 1,
    calories: amountOf(NutrientID.CALORIES),
    carbs: amountOf(NutrientID.CARBS),
    proteins: amountOf(NutrientID.PROTEINS),
    fats: amountOf(NutrientID.FATS),
    sodium: amountOf(NutrientID.SODIUM),
    caffeine: amountOf(NutrientID.CAFFEINE),
  }
}

/** No answer, or none that says anything about the food. */
export class FoodServiceUnreachable extends Error {
  override name = 'FoodServiceUnreachable'
}

const LONGEST_WAIT = 8_000

async function getNutritionixHeaders(): Promise<Record<string, string>> {
  return {
    'Content-Type': 'application/json',
    'x-remote-user-id': getUid() ?? '0',
    Authorization: `Bearer ${await auth.currentUser?.getIdToken()}`,
  }
}

interface Question {
  query?: Record<string, string>
  body?: object
  /** Whoever asked no longer wants to know. */
  signal?: AbortSignal
}

/** Resolves with nothing when the service doesn't know what it is asked for, or when nobody wants to know any more. */
async function ask(path: string, { query, body, signal }: Question) {
  const ending = new AbortController()
  const end = () => ending.abort()
  signal?.addEventListener('abort', end)
  const gone = new Promise<never>((_, reject) =>
    ending.signal.addEventListener('abort', () => reject(new Error('No answer'))),
  )
  const timer = setTimeout(end, LONGEST_WAIT)
  const call = async () => {
    const response = await fetch(
      `${foodService.address}/${path}${query ? `?${new URLSearchParams(query)}` : ''}`,
      {
        method: body ? 'POST' : 'GET',
        headers: await getNutritionixHeaders(),
        body: body && JSON.stringify(body),
        signal: ending.signal,
      },
    )
    if (response.status === 404) return undefined
    if (!response.ok) throw new Error(`The food service answers with ${response.status}.`)
    return (await response.json()) as object
  }
  try {
    return await Promise.race([call(), gone]) // a new sign-in token can take long, too
  } catch (error) {
    if (signal?.aborted) return undefined
    throw new FoodServiceUnreachable('The food service can’t be reached.', { cause: error })
  } finally {
    clearTimeout(timer)
    signal?.removeEventListener('abort', end)
  }
}

interface InstantAnswer {
  branded?: ServiceFood[]
  common?: ServiceFood[]
}

/** Each kind by name. */
export interface FoundFoods {
  branded: FoodItem[]
  common: FoodItem[]
}

/** One without values would count as 0 kcal. */
const hasValues = (food: ServiceFood) => Boolean(food.full_nutrients)

const byName = (a: FoodItem, b: FoodItem) => a.name.toLowerCase().localeCompare(b.name.toLowerCase())

/** Foods whose name has the words. */
export async function searchFoods(words: string, signal?: AbortSignal): Promise<FoundFoods> {
  const query = { query: words, claims: 'true', detailed: 'true' }
  const { branded = [], common = [] }: InstantAnswer = (await ask('search/instant', { query, signal })) ?? {}
  const format = (foods: ServiceFood[]) => foods.filter(hasValues).map(formatFoodItem).sort(byName)
  return { branded: format(branded), common: format(common) }
}

async function fetchNutrients(text: string): Promise<ServiceFood[]> {
  const answer = await ask('natural/nutrients', { body: { query: text } })
  return (answer as { foods?: ServiceFood[] } | undefined)?.foods ?? []
}

/** The foods of a meal in plain words, each in the quantity that was eaten, with all its measures. */
export const findMeal = async (text: string): Promise<MeasuredFood[]> =>
  (await fetchNutrients(text))
    .filter(hasValues)
    .map(food => measureFood(formatFoodItem(food), formatMeasures(food)))

/** The measures of the food with exactly this name. None when they don't come in time. */
async function findMeasures(tagName: string): Promise<ServingMeasurement[]> {
  const name = tagName.trim().toLowerCase()
  const [food] = await fetchNutrients(name).catch(() => [])
  return food?.food_name.toLowerCase() === name ? formatMeasures(food) : []
}

/** Completes foods with the measures in which they can be served. Those that bring measures keep them, and nobody is asked. */
export const injectMeasurements = (
  foods: readonly (FoodItem & { servingMeasurements?: readonly ServingMeasurement[] })[],
): Promise<MeasuredFood[]> =>
  Promise.all(
    foods.map(async food =>
      measureFood(food, food.servingMeasurements?.length ? [] : await findMeasures(food.tagName)),
    ),
  )

/** The packaged food with this code; nothing when nobody knows it. */
export async function findByBarcode(upc: string): Promise<FoodItem | undefined> {
  const answer = (await ask('search/item', { query: { upc } })) as { foods?: ServiceFood[] } | undefined
  const food = answer?.foods?.find(hasValues)
  return food && formatFoodItem(food)
}

/** The measures of the common food that a packaged one is. Most are none. */
export async function findCommonMeasures({ tagId, tagName }: FoodItem): Promise<ServingMeasurement[]> {
  const [common] = await fetchNutrients(tagName).catch(() => [])
  const normalise = (id: string) => id.trim().toLowerCase()
  const isSame = normalise(String(common?.tags?.tag_id ?? '')) === normalise(tagId)
  return common && isSame ? formatMeasures(common) : []
}
