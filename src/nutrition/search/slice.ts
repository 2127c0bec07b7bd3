import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FoodItem, ServingMeasurement } from '#/model/food'

/** The lifter's own foods bring their measures. */
export type ChosenFood = FoodItem & { servingMeasurements?: readonly ServingMeasurement[] }

/** Another brand's food can have the same `tagId`. */
export const isSameFood = (a: FoodItem, b: FoodItem) => a.tagId === b.tagId && a.name === b.name

const foodSelectionSlice = createSlice({
  name: 'foodSelection',
  initialState: [] as readonly ChosenFood[],
  reducers: {
    addFood: (foods, { payload }: PayloadAction<ChosenFood>) => [...foods, payload],
    removeFood: (foods, { payload }: PayloadAction<ChosenFood>) =>
      foods.filter(({ tagId }) => tagId !== payload.tagId),
    clearFoods: () => [],
  },
})

/** The foods that the lifter has picked in a search, in their order. */
export const { addFood, removeFood, clearFoods } = foodSelectionSlice.actions
export const foodSelection = foodSelectionSlice.reducer
