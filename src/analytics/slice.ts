import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

// What the lifter has picked in the analytics sheets since the app started.

interface IndividualExerciseState {
  /** The tab of the exercise's sheet: trends, volume, intensity, bests. */
  selectedIndex: number
}

const individualExerciseSlice = createSlice({
  name: 'individualExercise',
  initialState: { selectedIndex: 0 } as IndividualExerciseState,
  reducers: {
    setSelectedIndividualExerciseIndex: (_, { payload }: PayloadAction<IndividualExerciseState>) => payload,
  },
})

/** Sheets with the same key share their period. */
export type IntervalKey =
  | 'IndividualExercise'
  | 'Intensity'
  | 'Volume'
  | 'Readiness'
  | 'SessionRPE'
  | 'Sleep'
  | 'TrainingMood'

interface IntervalState {
  /** An absent one is 0, the shortest period. */
  indices: Partial<Record<IntervalKey, number>>
}

const intervalSlice = createSlice({
  name: 'interval',
  initialState: { indices: {} } as IntervalState,
  reducers: {
    setSelectedIntervalIndex: (_, { payload }: PayloadAction<IntervalState>) => payload,
  },
})

export const { setSelectedIndividualExerciseIndex } = individualExerciseSlice.actions
export const { setSelectedIntervalIndex } = intervalSlice.actions
export const individualExercise = individualExerciseSlice.reducer
export const interval = intervalSlice.reducer
