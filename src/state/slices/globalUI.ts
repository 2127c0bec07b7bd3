/*
 * Holds two unrelated pieces of interface state: the loading overlay with its title, and the last
 * three measurement choices for each food. Showing and hiding set a plain flag, not a counter, so
 * one `hideLoading` ends the overlay however often it was shown.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { signOutAction } from '../signOut'

/** Indices of the serving measurements last chosen for a food, most recent first. */
export interface RecentMeasurements {
  first?: number
  second?: number
  third?: number
}

interface GlobalUIState {
  showLoading: boolean
  loadingTitle: string
  measurement: Record<string, RecentMeasurements>
}

const initialState: GlobalUIState = { showLoading: false, loadingTitle: '', measurement: {} }

const slice = createSlice({
  name: '^^GlobalUI',
  initialState,
  reducers: {
    showLoading(state, { payload }: PayloadAction<string>) {
      state.showLoading = true
      state.loadingTitle = payload
    },
    hideLoading(state) {
      state.showLoading = false
      state.loadingTitle = ''
    },
    // Moves the earlier choices down one place and drops the third. With `initial`, the places
    // behind are filled with indices 1 and 2 instead: an initial 0 gives 0, 1, 2, and a following
    // 4 gives 4, 0, 1.
    pushMeasurement(state, { payload }: PayloadAction<{ key: string; newIndex: number; initial?: boolean }>) {
      const { key, newIndex, initial = false } = payload
      const previous = state.measurement[key]
      state.measurement[key] = {
        first: newIndex,
        second: initial ? 1 : previous?.first,
        third: initial ? 2 : previous?.second,
      }
    },
  },
  extraReducers: builder =>
    // The overlay stays: it covers the sign-out itself.
    builder.addCase(signOutAction, state => void (state.measurement = {})),
})

export const { showLoading, hideLoading, pushMeasurement } = slice.actions
export const globalUI = slice.reducer
