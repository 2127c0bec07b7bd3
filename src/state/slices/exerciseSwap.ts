import { createAction, createReducer } from '@reduxjs/toolkit'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { LiftExercise, ProgramDayLift } from '#/model/types'

/** The lift whose exercise the lifter is replacing, from the card that starts the swap to the screen that ends it. */
export interface ExerciseSwapState {
  currentWeek: number
  currentDay: number
  /** Position of the lift on its day. */
  index: number
  /** The lift stands in `accLifts`, not in `mainLifts`. */
  isAccessory: boolean
  /** Code of the week that the swap starts from, or empty. */
  blockType: string
  cycleID: number | null
  /** What the new exercise replaces in the day's `exercises`; empty: it is added. */
  oldCode: string
  isExerciseSwap: boolean
  exerciseDetails: ExerciseSettings
  lift: Partial<ProgramDayLift>
  /** The lift's category, with LT in place of BK. */
  swapCategory?: string
  exerciseCode?: LiftExercise
}

const initialState: ExerciseSwapState = {
  currentWeek: 0,
  currentDay: 0,
  index: 0,
  isAccessory: false,
  blockType: '',
  cycleID: null,
  oldCode: '',
  isExerciseSwap: false,
  exerciseDetails: {},
  lift: {},
}

export const setExerciseForSwapping = createAction<Partial<ExerciseSwapState>>('SET_EXERCISE_FOR_SWAPPING')
export const exerciseSwapped = createAction('EXERCISE_SWAPPED')
const resetExerciseSwap = createAction('RESET_EXERCISE_SWAP')

export const exerciseSwap = createReducer(initialState, builder =>
  builder
    .addCase(setExerciseForSwapping, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(exerciseSwapped, state => void (state.isExerciseSwap = false))
    .addCase(resetExerciseSwap, () => initialState),
)
