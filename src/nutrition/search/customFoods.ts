import type { FoodItem } from '#/model/food'
import { userCollection } from '#/program/documents/documents'
import { operation } from '#/program/documents/operation'
import { useUserQuery } from '#/program/documents/userDocuments'
import { doc, setDoc } from '#/state/firebase/client'
import type { ChosenFood } from './slice'

const ALL = { name: 'all' }

/** All of the lifter's own foods. Whoever shows them brings them to the device, which then has them without a connection, too. */
export const useAllCustomFoods = () => useUserQuery('customFoodItems', ALL).documents

/** The lifter's own foods whose names begin with a text, by name. Undefined until the device has answered. */
export function useCustomFoodItems(text: string): ChosenFood[] | undefined {
  const documents = useAllCustomFoods()
  const beginning = text.trim().toLowerCase()
  return (
    documents &&
    Object.values(documents)
      .filter(({ name }) => name.startsWith(beginning))
      .sort((a, b) => (a.name < b.name ? -1 : 1))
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
