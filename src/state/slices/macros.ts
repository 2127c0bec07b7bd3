import { createAction, createReducer } from '@reduxjs/toolkit'
import type { WeekAverages } from '#/model/food'

interface MacroCheck {
  /** The lifter has logged enough to have their targets worked out anew. */
  canUpdateMacros: boolean
  weeksAvgs: WeekAverages
  /** The mean weight of the week before, in kilograms; absent without weighings. */
  avgWeightBefore?: number
}

interface MacrosState {
  /** Absent until the logs have been looked at. */
  data?: MacroCheck
}

export const updateMacros = createAction<MacroCheck>('UPDATE_MACROS')

const initialState: MacrosState = {}

export const macros = createReducer(initialState, builder =>
  builder.addCase(updateMacros, (_, { payload }) => ({ data: payload })),
)
