/*
 * Keeps a list of steps and the position in it, set together at the start and then moved on one at
 * a time.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface SignUpProgressState {
  steps: string[]
  /** From 0. */
  selectedIndex: number
}

const initialState: SignUpProgressState = { steps: [], selectedIndex: 0 }

/** How far the making of a program has come. */
const slice = createSlice({
  name: 'signUpProgress',
  initialState,
  reducers: {
    initializeSignUpProgress: (_state, { payload }: PayloadAction<{ steps: readonly string[] }>) => ({
      steps: [...payload.steps],
      selectedIndex: 0,
    }),
    // `void` drops the number that `++` returns: Immer throws if a reducer both changes its draft
    // and returns a value.
    incrementSignUpProgressIndex: state => void state.selectedIndex++,
  },
})

export const { initializeSignUpProgress, incrementSignUpProgressIndex } = slice.actions
export const signUpProgress = slice.reducer
