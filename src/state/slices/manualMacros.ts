import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Grams a day, as a lifter sets them themselves. */
export interface ManualMacros {
  gramsFats: number
  gramsCarbs: number
  gramsProtein: number
}

const slice = createSlice({
  name: 'bottomTabBar',
  initialState: { gramsFats: 0, gramsCarbs: 0, gramsProtein: 0 } as ManualMacros,
  reducers: { setManualMacros: (_state, { payload }: PayloadAction<ManualMacros>) => payload },
})

/** No screen uses it. */
export const { setManualMacros } = slice.actions
export const manualMacros = slice.reducer
