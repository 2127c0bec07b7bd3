import type { AccessoryMovementCode, MainMovementCode, MovementCode } from './slotTypes'
import {
  MOVEMENTS,
  MOVEMENTS_FULL_NAME,
  ORVANE_MOVEMENT_CODES,
  ORVANE_MOVEMENT_WITH_AC_CODES,
  ORVANE_MOVEMENTS,
  ORVANE_MOVEMENTS_WITH_AC_FULL_NAME,
} from './movements'

// The newer engine's movements: their order, names and positions.

export const orvaneMainLiftShortcodes: readonly MainMovementCode[] = ORVANE_MOVEMENT_CODES

export const orvaneAccessoryLiftShortcodes: readonly AccessoryMovementCode[] = [
  'QU',
  'CH',
  'LA',
  'TR',
  'BI',
  'HA',
  'GL',
  'CO',
  'UB',
  'FD',
  'LD',
  'RD',
  'CA',
]

export const orvaneMainAndAccessoryLiftShortcodes: readonly MovementCode[] = [
  ...orvaneMainLiftShortcodes,
  ...orvaneAccessoryLiftShortcodes,
]

export const orvaneFullNames: Readonly<Record<MovementCode, string>> = {
  SQ: 'Squat',
  BN: 'Bench',
  DL: 'Deadlift',
  QU: 'Quads',
  CH: 'Chest',
  UB: 'Upper Back',
  LA: 'Lats',
  TR: 'Triceps',
  BI: 'Biceps',
  HA: 'Hamstrings',
  GL: 'Glutes',
  CO: 'Core',
  FD: 'Front Delts',
  LD: 'Side Delts',
  RD: 'Rear Delts',
  CA: 'Calves',
}

/** For rows of more than four columns. */
const orvaneAbbreviatedNames: Readonly<Record<MovementCode, string>> = {
  SQ: 'SQ',
  BN: 'BN',
  DL: 'DL',
  QU: 'QUAD',
  CH: 'CHES',
  UB: 'U-BACK',
  LA: 'LAT',
  TR: 'TRI',
  BI: 'BIC',
  HA: 'HAM',
  GL: 'GLUT',
  CO: 'CORE',
  FD: 'F-DEL',
  LD: 'S-DEL',
  RD: 'R-DEL',
  CA: 'CALV',
}

export function isMovementCode(code: string): code is MovementCode {
  return Object.hasOwn(orvaneFullNames, code)
}

/** The position of all accessories together, behind squat, bench and deadlift. */
const ACCESSORY_INDEX = ORVANE_MOVEMENT_WITH_AC_CODES.length - 1

export function getMovementIndexFromCode(code: string): number {
  const index = ORVANE_MOVEMENT_WITH_AC_CODES.findIndex(each => each === code)
  return index < 0 ? ACCESSORY_INDEX : index
}

export const isAccessoryIndex = (index: number): boolean => index === ACCESSORY_INDEX

export function getExerciseName(code: string, columns: number): string {
  if (!isMovementCode(code)) return code
  return (columns > 4 ? orvaneAbbreviatedNames : orvaneFullNames)[code]
}

/** The code behind a full name; any other text comes back as it is. */
export function getExerciseShortcode(name: string): string {
  return orvaneMainAndAccessoryLiftShortcodes.find(code => orvaneFullNames[code] === name) ?? name
}

/** The older engine's name of a movement key such as "upper pull". */
export function getMovementFullName(key: string): string | undefined {
  return MOVEMENTS_FULL_NAME[MOVEMENTS.findIndex(each => each === key)]
}

/** No screen uses it. */
export function getOrvaneMovementFullName(key: string): string | undefined {
  return ORVANE_MOVEMENTS_WITH_AC_FULL_NAME[ORVANE_MOVEMENTS.findIndex(each => each === key)]
}
