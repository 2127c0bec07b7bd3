import {
  createBlock,
  endOfBlockAdjustment,
  endOfWeekMods,
  modifyProgramDetails,
  weekToWeekAdjustment,
} from './checkIn'
import { copyNutrition, copyProgram, exportProgram, getUserID, importExternalProgram } from './copyProgram'
import {
  clearProgramming,
  createNewProgram,
  regenerateUserProgram,
  regenerateUserProgramFullReset,
} from './createProgram'
import { endOfProgramVolumeAdjustment } from './endOfProgram'
import { estimateMaxes } from './maxes'
import type { BackendEndpoint, BackendFunction } from './types'

/** The functions that the app can call, by name. */
export const functions: Record<string, BackendFunction> = {
  // The lifter's answers say what kind of program it is.
  'powerlifting-createNewProgram': createNewProgram,
  'powerbuilding-createNewPBProgram': createNewProgram,
  'powerlifting-regenerateUserProgram': regenerateUserProgram,
  'powerlifting-regenerateUserProgramFullReset': regenerateUserProgramFullReset,
  'powerlifting-clearProgramming': clearProgramming,

  'powerlifting-weekToWeekAdjustment': weekToWeekAdjustment,
  'powerlifting-endOfWeekMods': endOfWeekMods,
  'powerlifting-modifyProgramDetails': modifyProgramDetails,
  'powerlifting-createBlock': createBlock,
  'powerlifting-endOfBlockAdjustment': endOfBlockAdjustment,
  'powerlifting-endOfProgramVolumeAdjustment': endOfProgramVolumeAdjustment,

  'powerlifting-estimateMaxes': estimateMaxes,

  // For administrators.
  'fetchUserByID-getUserID': getUserID,
  'powerlifting-copyProgram': copyProgram,
  'nutrition-copyProgram': copyNutrition,
  'powerlifting-importExternalProgram': importExternalProgram,
}

/** What answers a plain request at its address, by name. */
export const endpoints: Record<string, BackendEndpoint> = {
  'powerlifting-exportProgram': exportProgram,
}
