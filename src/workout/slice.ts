import { createReducer, createSlice, type PayloadAction } from '@reduxjs/toolkit'

// What the workout remembers beyond its screens. One rest timer serves the whole app.

export interface TimerState {
  action: 'close_timer_sheet' | 'open_timer_sheet'
  /** 0 when there is no timer. */
  lengthSeconds: number
  /** Milliseconds since the epoch; 0 when there is no timer. It outlasts the end of its rest. */
  startTime: number
}

const timerInitialState: TimerState = { action: 'close_timer_sheet', lengthSeconds: 0, startTime: 0 }

const timerSlice = createSlice({
  name: '::Timer',
  initialState: timerInitialState,
  reducers: {
    startTimer: {
      prepare: (seconds: number) => ({ payload: { seconds, now: Date.now() } }),
      reducer: (state, { payload }: PayloadAction<{ seconds: number; now: number }>) => ({
        ...state,
        startTime: payload.now,
        lengthSeconds: payload.seconds,
      }),
    },
    stopTimer: ({ action }) => ({ ...timerInitialState, action }),
    /** Once the last session's state is there: its timer may still run. */
    resumeTimer: state => state,
    toggleTimerSheet: state => ({
      ...state,
      action: state.action === 'close_timer_sheet' ? 'open_timer_sheet' : 'close_timer_sheet',
    }),
    closeTimerSheet: state => ({ ...state, action: 'close_timer_sheet' }),
  },
})

export const { startTimer, stopTimer, resumeTimer, toggleTimerSheet, closeTimerSheet } = timerSlice.actions
export const timer = timerSlice.reducer

interface FinishWorkoutSheetState {
  /** The outcome of the last workout that was finished or cancelled. */
  action: 'close_finish_workout_sheet' | 'workout_complete' | 'hide_sheet_loading' | 'workout_cancelled'
  sessionRPE: number
  ableToComplete: boolean
  incompleteReason: number
  adjustmentValues: Record<'squat' | 'bench' | 'deadlift', Record<number, number>>
  readinessScores: number[]
}

const finishInitialState: FinishWorkoutSheetState = {
  action: 'close_finish_workout_sheet',
  sessionRPE: 6,
  ableToComplete: true,
  incompleteReason: 0,
  adjustmentValues: { squat: {}, bench: {}, deadlift: {} },
  readinessScores: [],
}

/** Follows the operations that end a workout; they dispatch these types. */
export const finishWorkoutSheet = createReducer(finishInitialState, builder =>
  builder
    .addCase('FINISH_WORKOUT_UPDATE', state => ({ ...state, action: 'workout_complete' }))
    .addCase('HIDE_FINISH_WORKOUT_LOADING', state => ({ ...state, action: 'hide_sheet_loading' }))
    .addCase('CANCEL_WORKOUT_UPDATE', state => ({ ...state, action: 'workout_cancelled' })),
)
