import {
  clearProgramming,
  createNewProgram,
  regenerateUserProgram,
  regenerateUserProgramFullReset,
} from './createProgram'
import { estimateMaxes, updateCompMaxes } from './maxes'
import type { BackendFunction } from './types'

/** The functions that the app can call, by name. */
export const functions: Record<string, BackendFunction> = {
  // The lifter's answers say what kind of program it is.
  'powerlifting-createNewProgram': createNewProgram,
  'powerbuilding-createNewPBProgram': createNewProgram,
  'powerlifting-regenerateUserProgram': regenerateUserProgram,
  'powerlifting-regenerateUserProgramFullReset': regenerateUserProgramFullReset,
  'powerlifting-clearProgramming': clearProgramming,
  'powerlifting-estimateMaxes': estimateMaxes,
  'powerlifting-updateCompMaxes': updateCompMaxes,
}
