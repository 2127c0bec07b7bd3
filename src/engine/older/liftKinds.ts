import type { ProgramDayLift } from '#/model/types'
import { isLastWeekOfBlock } from '#/model/weekCode'

/** A lift as the engine reads it. Rehabilitation rows and stored lifts of older programs lack some fields. */
export type EngineLift = Partial<ProgramDayLift>

export type LiftKind =
  | 'specialBridgeMovement'
  | 'bridgeAccessory'
  | 'bridgeMainLift'
  | 'setProgram'
  | 'regularAccessory'
  | 'regularMainLift'

/** Core work, jumps and carries have prescriptions of their own in a bridge block. */
const SPECIAL_CATEGORIES: readonly (string | undefined)[] = ['AB', 'JP', 'CE']

const isOrvaneProgram = (lift: EngineLift): boolean => !!lift.isOrvaneProgram
export const isBridge = (lift: EngineLift): boolean => !!lift.isBridge
export const isRehab = (lift: EngineLift): boolean => !!lift.isRehab
export const isAccessory = (lift: EngineLift): boolean => !!lift.isAccessory

export const isSpecialBridgeMovement = (lift: EngineLift): boolean =>
  isBridge(lift) && SPECIAL_CATEGORIES.includes(lift.exercise?.category)

export const isBridgeAccessory = (lift: EngineLift): boolean =>
  isBridge(lift) && isAccessory(lift) && !isSpecialBridgeMovement(lift)

/** Preparatory or taper work. The fields mark it by being there: a stored false counts. */
export const isSetProgram = (lift: EngineLift): boolean =>
  lift.isPrep !== undefined || lift.isTaper !== undefined

export const isBenchmarkProgram = (lift: EngineLift): boolean => !!lift.benchmarkTopSetSettings

/** The last week of a block is its deload. */
export const isDeload = (weekCode?: string | null): boolean => isLastWeekOfBlock(weekCode)

export function getExerciseType(lift: EngineLift): LiftKind {
  if (isBridge(lift)) {
    if (isSpecialBridgeMovement(lift)) return 'specialBridgeMovement'
    return isBridgeAccessory(lift) ? 'bridgeAccessory' : 'bridgeMainLift'
  }
  if (isSetProgram(lift)) return 'setProgram'
  return isAccessory(lift) ? 'regularAccessory' : 'regularMainLift'
}

/** No screen uses it. */
export function getLiftProgramFlags({
  lift = {},
  blockType = '',
}: {
  lift?: EngineLift
  /** The week's code. */
  blockType?: string
}) {
  return {
    isOrvaneProgram: isOrvaneProgram(lift),
    isBridge: isBridge(lift),
    isAccessory: isAccessory(lift),
    isDeload: isDeload(blockType),
    isSpecialBridgeMovement: isSpecialBridgeMovement(lift),
    isBridgeAccessory: isBridgeAccessory(lift),
    isSetProgram: isSetProgram(lift),
    exerciseType: getExerciseType(lift),
    isRehab: isRehab(lift),
    isBenchmarkProgram: isBenchmarkProgram(lift),
  }
}

/** The slot type as text; stored lifts may hold a number. */
export const getSlotType = (lift: EngineLift): string => String(lift.exercise?.type ?? '')
