import type { ProgramDayLift } from './types'

// Each lift says which engine works out its sets. Whoever asks an engine must have looked.

export type NewerLift = ProgramDayLift & { isOrvaneProgram: true }
export type OlderLift = ProgramDayLift & { isOrvaneProgram?: false }

export const isNewerLift = (lift: ProgramDayLift): lift is NewerLift => lift.isOrvaneProgram === true
export const isOlderLift = (lift: ProgramDayLift): lift is OlderLift => !lift.isOrvaneProgram
