import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FoodItem, MeasuredFood } from '#/model/food'

/** A food as the database lists it, or one whose measures are known already: the lifter's own, or logged before. */
export type ChosenFood = FoodItem | MeasuredFood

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
