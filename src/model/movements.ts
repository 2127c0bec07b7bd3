import type { BlockType } from './weekCode'

// Lists of one family run in parallel: the same position is the same movement.

export const MOVEMENT_CODES = ['SQ', 'BN', 'DL', 'UP'] as const
export const MOVEMENTS = ['squat', 'bench', 'deadlift', 'upper pull'] as const
export const MOVEMENTS_FULL_NAME = ['Squat', 'Bench Press', 'Deadlift', 'Upper Pull'] as const
export const MOVEMENTS_FULL_NAME_WO_UPPER_PULL = ['Squat', 'Bench', 'Deadlift'] as const

export const ORVANE_MOVEMENT_CODES = ['SQ', 'BN', 'DL'] as const
export const ORVANE_MOVEMENTS = ['squat', 'bench', 'deadlift'] as const
const ORVANE_MOVEMENTS_FULL_NAME = ['Squat', 'Bench Press', 'Deadlift'] as const

/** The main lifts, and all accessories together as a fourth. */
export const ORVANE_MOVEMENT_WITH_AC_CODES = [...ORVANE_MOVEMENT_CODES, 'AC'] as const
export const ORVANE_MOVEMENTS_WITH_AC = [...ORVANE_MOVEMENTS, 'accessories'] as const
export const ORVANE_MOVEMENTS_WITH_AC_FULL_NAME = [...ORVANE_MOVEMENTS_FULL_NAME, 'Accessories'] as const

/** In the order in which a macrocycle passes through them. */
export const BLOCKS = ['workCapacity', 'hypertrophy', 'strength', 'peaking'] as const satisfies BlockType[]

/** Names a slot by its kind, where no exercise stands in it. */
export const exerciseNiceNames: Readonly<Record<string, string>> = {
  SQ: 'Squat',
  BN: 'Bench',
  DL: 'Deadlift',
  squat: 'Squat',
  bench: 'Bench',
  deadlift: 'Deadlift',
  accessory: 'Accessory',
  AB: 'Ab',
  BI: 'Bicep',
  CE: 'Carrying',
  HM: 'Hamstring',
  JP: 'Jumping',
  LT: 'Lat',
  SH: 'Shoulder',
  TR: 'Triceps',
  UL: 'Unilateral',
  PC: 'Posterior Chain',
  BK: 'Back',
  QD: 'Quad',
  UN: 'Unilateral',
  UB: 'Upper Back',
  CF: 'Calf',
  GL: 'Glute',
  CH: 'Chest',
}

const MOVEMENT_BY_NAME: Readonly<Record<string, (typeof MOVEMENT_CODES)[number]>> = {
  squat: 'SQ',
  bench: 'BN',
  deadlift: 'DL',
  upperpull: 'UP',
  'upper pull': 'UP',
}

/**
 * The code of a lift's own `movement`, which is a word on generated lifts and a code in rehabilitation rows and
 * after an edit of the week. Codes pass through, "" stands for none.
 */
export function readMovementCode(movement: string | null | undefined): string {
  if (!movement) return ''
  return MOVEMENT_BY_NAME[movement.toLowerCase()] ?? movement
}
