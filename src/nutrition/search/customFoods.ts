import type { FoodItem, MeasuredFood } from '#/model/food'
import { userCollection } from '#/program/documents/documents'
import { operation } from '#/program/documents/operation'
import { useUserQuery } from '#/program/documents/userDocuments'
import { measureFood } from '#/program/food/servings'
import { doc, setDoc } from '#/state/firebase/client'

// All of them are listened to while a search is open: so the device has them and finds them without a connection, too.
const ALL = { name: 'all' }

/** The lifter's own foods whose names begin with a text, by name. Undefined until the device has answered. */
export function useCustomFoodItems(text: string): MeasuredFood[] | undefined {
  const { documents } = useUserQuery('customFoodItems', ALL)
  const beginning = text.trim().toLowerCase()
  return (
    documents &&
    Object.values(documents)
      .filter(({ name }) => name.startsWith(beginning))
      .sort((a, b) => (a.name < b.name ? -1 : 1))
      .map(food => measureFood(food))
  )
}

/** A food that is saved again under its id is still one food. */
export const createCustomFoodId = () => doc(userCollection('customFoodItems')).id

export const saveCustomFoodItem = operation(
  { name: 'saveCustomFoodItem', refusal: 'Your own food could not be saved.' },
  async ({ settle }, id: string, food: FoodItem) => {
    const stored = doc(userCollection('customFoodItems'), id)
    await settle(setDoc(stored, food), stored)
  },
)
