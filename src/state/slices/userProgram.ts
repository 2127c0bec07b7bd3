import { createReducer, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { CycleStructure, VolumeData } from '#/model/types'
import { cancelledExerciseListener, startedExerciseListener } from '../exerciseListener'

/** Types of the asynchronous actions whose course these slices follow. */
export const INIT_USER_DATA = '##init/initUserData'
export const GET_EXERCISES = '##program/getExercises'
export const UNSET_EXERCISES = '##program/unsetExercises'

interface InitActionsState {
  status: 'idle' | 'loading'
}

/** Whether the program is being restored right now. */
export const initActions = createReducer<InitActionsState>({ status: 'idle' }, builder =>
  builder
    .addCase(`${INIT_USER_DATA}/pending`, () => ({ status: 'loading' }))
    .addCase(`${INIT_USER_DATA}/fulfilled`, () => ({ status: 'idle' }))
    .addCase(`${INIT_USER_DATA}/rejected`, () => ({ status: 'idle' })),
)

/** Copies from the last restore. Read the mirrored documents (`selectProgram`) and the profile instead: these grow old. */
interface RestoredProgram {
  hasProgram?: boolean
  isSignUpComplete?: boolean
  isPostSignUpComplete?: boolean
  programDetails?: Partial<ProgramDetails>
  programCycle?: Partial<CycleStructure>
  programVolumeData?: Partial<VolumeData>
}

interface UserProgramState extends RestoredProgram {
  actions: string
  /** "Active" means opened here: the training day that the lifter looks at. null: the next one that is due. */
  activeWeek: number | null
  activeDay: number | null
  programWeeks: unknown[]
  /** The open day is listened to. */
  programListening: boolean
  /** The open day's exercises have arrived. */
  exerciseListening: boolean
  /** Reserved, as the next two. */
  currentExerciseQuery?: unknown
  currentExercisesToFind?: string[]
  currentProgramQuery: unknown
  /** Every exercise of the open day has its document. */
  exercisesLoaded: boolean
  programLoaded: boolean
}

const initialState: UserProgramState = {
  actions: '',
  hasProgram: false,
  isSignUpComplete: false,
  isPostSignUpComplete: false,
  programDetails: {},
  programCycle: {},
  programVolumeData: {},
  activeWeek: null,
  activeDay: null,
  programWeeks: [],
  programListening: false,
  exerciseListening: false,
  currentExerciseQuery: null,
  currentExercisesToFind: [],
  currentProgramQuery: null,
  exercisesLoaded: false,
  programLoaded: false,
}

/** The open training day and what is known of its documents. The program itself is in the mirrored documents. */
const slice = createSlice({
  name: '##program',
  initialState,
  reducers: {
    setActiveDay(state, { payload }: PayloadAction<{ activeWeek: number | null; activeDay: number | null }>) {
      state.activeWeek = payload.activeWeek
      state.activeDay = payload.activeDay
    },
    fetchActiveWeek: (state, { payload }: PayloadAction<number | null>) => void (state.activeWeek = payload),
    fetchActiveDay: (state, { payload }: PayloadAction<number | null>) => void (state.activeDay = payload),
    startedProgramListener: state => void (state.programListening = true),
    cancelledProgramListener: state => void (state.programListening = false),
    /** What the payload lacks becomes unset. */
    restoreProgramDetails: (state, { payload }: PayloadAction<RestoredProgram>): UserProgramState => ({
      ...state,
      programCycle: payload.programCycle,
      programVolumeData: payload.programVolumeData,
      programDetails: payload.programDetails,
      hasProgram: payload.hasProgram,
      isSignUpComplete: payload.isSignUpComplete,
      isPostSignUpComplete: payload.isPostSignUpComplete,
    }),
    setExerciseQuery(state, { payload }: PayloadAction<{ query?: unknown; exercises?: string[] }>) {
      state.currentExerciseQuery = payload.query
      state.currentExercisesToFind = payload.exercises
    },
    setProgramQuery: (state, { payload }: PayloadAction<unknown>) =>
      void (state.currentProgramQuery = payload),
    resetPreview: state => void (state.actions = ''),
    /** The open day's listeners go on, and tell nobody that again. */
    clearUserProgram: ({ programListening, exerciseListening }) => ({
      ...initialState,
      programListening,
      exerciseListening,
    }),
  },
  extraReducers: builder =>
    builder
      .addCase(startedExerciseListener, state => void (state.exerciseListening = true))
      .addCase(cancelledExerciseListener, state => void (state.exerciseListening = false))
      .addCase(`${GET_EXERCISES}/pending`, state => void (state.exercisesLoaded = false))
      .addCase(`${GET_EXERCISES}/fulfilled`, state => void (state.exercisesLoaded = true))
      .addCase(`${GET_EXERCISES}/rejected`, state => void (state.exercisesLoaded = false))
      .addCase(`${UNSET_EXERCISES}/fulfilled`, state => void (state.exercisesLoaded = false)),
})

export const {
  setActiveDay,
  fetchActiveWeek, // no screen uses it
  fetchActiveDay, // no screen uses it
  startedProgramListener,
  cancelledProgramListener,
  restoreProgramDetails,
  setExerciseQuery,
  setProgramQuery, // no screen uses it
  resetPreview,
  clearUserProgram,
} = slice.actions
export const userProgram = slice.reducer
