import { getSlotKind, getSlotPriority } from '#/data/slots'
import { lazyTable } from '#/model/table'
import type { UserLiftingData } from '#/model/detailsTypes'
import { slotTypes } from '#/model/slotDefaults'
import type { MovementCode, SlotType } from '#/model/slotTypes'

// The exercise that a slot of the newer engine starts with, by the lifter's weakness and the week's block.

const BLOCK_LETTERS = ['w', 'h', 's', 'p'] as const
const VERSIONS = [1, 2, 3] as const

/** Block letter and version: "h2". */
type BlockVersionKey = `${(typeof BLOCK_LETTERS)[number]}${(typeof VERSIONS)[number]}`

type ExerciseCodeRow = {
  readonly weakness: number
  /** The slot type. */
  readonly movement: SlotType
  /** Accessory table only: the movement. */
  readonly lift?: string
  /** Bench table only: the grip. */
  readonly style?: number
  readonly blocks: Readonly<Record<BlockVersionKey, string>>
}

type ExerciseCodeTable = Readonly<Record<string, readonly ExerciseCodeRow[]>>

/** One code for all blocks, or one each for work capacity, hypertrophy, strength and peaking. */
function everyBlock(codes: string): ExerciseCodeRow['blocks'] {
  const byLetter = codes.split(' ')
  const entries = BLOCK_LETTERS.flatMap((letter, i) =>
    VERSIONS.map(version => [letter + version, byLetter[i] ?? byLetter[0]]),
  )
  return Object.fromEntries(entries)
}

/** "A/B" gives A to the odd priorities and B to the even ones; a single code stands for both. */
function byPriority(codes: string, type: SlotType): string {
  const [odd = '', even = odd] = codes.split('/')
  return getSlotPriority(type) % 2 === 1 ? odd : even
}

type SquatOrDeadliftCodes = {
  /** Priorities 1 and 6, 2 and 4, 3 and 5. Towards a meet they come close to its lift. */
  strength: readonly [string, string, string]
  peaking: readonly [string, string, string]
  lowerRep: string
  higherRep: string
  equipped: string
}

// prettier-ignore
const SQUAT_CODES: readonly SquatOrDeadliftCodes[] = [
  { strength: ['SQ0', 'SQ5', 'SQ3'], peaking: ['SQ0', 'SQ0', 'SQ3'], lowerRep: 'SQ300/SQ4',  higherRep: 'QD33/QD36', equipped: 'SQ12' },
  { strength: ['SQ0', 'SQ5', 'SQ11'], peaking: ['SQ0', 'SQ0', 'SQ3'], lowerRep: 'SQ4/SQ300',  higherRep: 'QD33/QD36', equipped: 'SQ12' },
  { strength: ['SQ0', 'SQ3', 'SQ5'], peaking: ['SQ0', 'SQ0', 'SQ3'], lowerRep: 'QD36/SQ300', higherRep: 'DL26/QD36', equipped: 'SQ12' },
]

/** Conventional lifters by weakness, then sumo lifters, whose balanced third session is the other stance. */
// prettier-ignore
const DEADLIFT_CODES: readonly SquatOrDeadliftCodes[] = [
  { strength: ['DL0', 'DL301', 'DL97'], peaking: ['DL0', 'DL0', 'DL0'], lowerRep: 'HM15/DL14', higherRep: 'DL26/HM15', equipped: 'DL302' },
  { strength: ['DL0', 'DL97', 'DL301'], peaking: ['DL0', 'DL0', 'DL0'], lowerRep: 'DL26/HM15', higherRep: 'DL26/HM15', equipped: 'DL302' },
  { strength: ['DL0', 'DL301', 'DL97'], peaking: ['DL0', 'DL0', 'DL0'], lowerRep: 'DL14/HM15', higherRep: 'HM15/DL26', equipped: 'DL302' },
  { strength: ['DL0', 'DL301', 'DL102'], peaking: ['DL0', 'DL0', 'DL0'], lowerRep: 'HM15/DL14', higherRep: 'DL26/HM15', equipped: 'DL302' },
  { strength: ['DL0', 'DL97', 'DL301'], peaking: ['DL0', 'DL0', 'DL0'], lowerRep: 'DL26/HM15', higherRep: 'DL26/HM15', equipped: 'DL302' },
  { strength: ['DL0', 'DL301', 'DL97'], peaking: ['DL0', 'DL0', 'DL0'], lowerRep: 'DL14/HM15', higherRep: 'HM15/DL26', equipped: 'DL302' },
]

const pickOfThree = ([first, second, third]: SquatOrDeadliftCodes['strength'], type: SlotType): string =>
  [first, second, third, second, third, first][getSlotPriority(type) - 1]!

function squatOrDeadliftCode(codes: SquatOrDeadliftCodes, type: SlotType): string {
  const kind = getSlotKind(type)
  if (kind === 'lowerRep' || kind === 'higherRep') return byPriority(codes[kind], type)
  // As on the bench, nobody wears gear in blocks of work capacity.
  if (type === '31') return [codes.strength[0], codes.equipped, codes.equipped, codes.equipped].join(' ')
  const usual = pickOfThree(codes.strength, type)
  return [usual, usual, usual, pickOfThree(codes.peaking, type)].join(' ')
}

function squatOrDeadliftTable(codes: readonly SquatOrDeadliftCodes[]): ExerciseCodeTable {
  return lazyTable(Object.keys(codes), key =>
    slotTypes.map(movement => ({
      weakness: Number(key),
      movement,
      blocks: everyBlock(squatOrDeadliftCode(codes[Number(key)]!, movement)),
    })),
  )
}

export const squatExerciseCodesByWeakness = squatOrDeadliftTable(SQUAT_CODES)

/** Keys "3" to "5" serve sumo lifters. */
export const deadliftExerciseCodesByWeakness = squatOrDeadliftTable(DEADLIFT_CODES)

const BENCH_STRENGTH_CODES: Partial<Record<SlotType, string>> = {
  1: 'BN0',
  2: 'BN311 BN73 BN310 BN310',
  3: 'BN52 BN47 BN47 BN47',
  4: 'BN73 BN310 BN73 BN73',
  5: 'BN311 BN52 BN82 BN82',
  6: 'BN0',
  31: 'BN0 BN304 BN304 BN304',
  32: 'BN311 BN73 BN310 BN310',
  33: 'BN52 BN0 BN0 BN0',
  34: 'BN73 BN47 BN47 BN47',
  35: 'BN311 BN310 BN73 BN73',
  36: 'BN0 BN52 BN82 BN82',
}

/** Lower-rep and higher-rep accessories by weakness. */
const BENCH_ACCESSORY_CODES: readonly (readonly [string, string])[] = [
  ['BN62/BN54', 'BN307/BN303'],
  ['BN306/BN54', 'BN307/BN303'],
  ['BN57', 'SH300/SH85'],
]

/** Each grip has rows of its own; all grips train the same exercises. */
export const benchExerciseCodesByWeakness: ExerciseCodeTable = lazyTable(['0', '1', '2'], key => {
  const [lowerRep, higherRep] = BENCH_ACCESSORY_CODES[Number(key)]!
  return [0, 1, 2].flatMap(style =>
    slotTypes.map(movement => {
      const codes =
        BENCH_STRENGTH_CODES[movement] ??
        byPriority(getSlotKind(movement) === 'lowerRep' ? lowerRep : higherRep, movement)
      return { weakness: Number(key), movement, style, blocks: everyBlock(codes) }
    }),
  )
})

/** Slot types 1 to 6, 11 to 16, 21 to 26 and 31 to 36. */
// prettier-ignore
const ACCESSORY_CODES: Readonly<Record<string, readonly [string, string, string, string]>> = {
  UB: ['LT300/LT312', 'LT300/LT312', 'DL131/DL129', 'DL131/DL129'],
  SH: ['SH214',       'SH214',       'SH214',       'SH214'],
  FD: ['BN305/BN57',  'BN305/BN57',  'SH300/SH85',  'BN305/BN57'],
  LA: ['LT310/LT301', 'LT310/LT301', 'LT306/LT307', 'LT306/LT307'],
  BA: ['PC38',        'PC38',        'PC38',        'PC38'],
  QU: ['SQ300/SQ4',   'SQ300/SQ4',   'QD36/QD33',   'QD36/QD33'],
  CH: ['BN306/BN54',  'BN306/BN54',  'BN307/BN318', 'BN307/BN318'],
  TR: ['TR300/TR303', 'TR300/TR303', 'TR301/TR300', 'TR301/TR300'],
  BI: ['BI162/BI165', 'BI162/BI165', 'BI301/BI303', 'BI301/BI303'],
  HA: ['HM300/HM15',  'HM300/HM15',  'HM300/HM301', 'HM300/HM301'],
  GL: ['DL26/PC300',  'DL26/PC300',  'PC300/DL26',  'PC300/DL26'],
  CO: ['AB154/AB300', 'AB154/AB300', 'AB154/AB300', 'AB154/AB300'],
  LD: ['SH86/SH309',  'SH86/SH309',  'SH301/SH303', 'SH301/SH303'],
  RD: ['SH306/SH305', 'SH306/SH305', 'SH307/SH305', 'SH307/SH305'],
  CA: ['CL301/CL300', 'CL301/CL300', 'CL302/CL303', 'CL302/CL303'],
}

export const accessoryExerciseCodesByWeakness: ExerciseCodeTable = lazyTable(['0'], () =>
  Object.entries(ACCESSORY_CODES).flatMap(([lift, codes]) =>
    slotTypes.map((movement, i) => ({
      weakness: 0,
      movement,
      lift,
      blocks: everyBlock(byPriority(codes[Math.floor(i / 6)]!, movement)),
    })),
  ),
)

type LiftAnswers = Partial<Record<'squat' | 'bench' | 'deadlift', { weakness: number; style: number }>>

/** The key under which the tables hold a movement's exercises for this lifter. */
export function getWeaknessIndex(
  movement: MovementCode,
  lifts: LiftAnswers | UserLiftingData | null | undefined,
) {
  const { squat, bench, deadlift } = lifts ?? {}
  if (!squat || !bench || !deadlift) return 0
  if (movement === 'SQ') return squat.weakness
  if (movement === 'BN') return bench.weakness
  return movement === 'DL' ? deadlift.weakness + (deadlift.style === 1 ? 3 : 0) : 0
}

/** Nothing for weeks of a preparatory or bridge block, the final phase, and a lift whose weakness is unset. */
export function findExerciseCode(
  movement: MovementCode,
  type: string,
  weekCode: string,
  lifts: LiftAnswers | UserLiftingData | null | undefined,
): string | undefined {
  const weakness = getWeaknessIndex(movement, lifts)
  const tables: Partial<Record<MovementCode, ExerciseCodeTable>> = {
    SQ: squatExerciseCodesByWeakness,
    BN: benchExerciseCodesByWeakness,
    DL: deadliftExerciseCodesByWeakness,
  }
  const rows = (tables[movement] ?? accessoryExerciseCodesByWeakness)[weakness]
  const row = rows?.find(({ movement: slot, lift = movement }) => slot === type && lift === movement)
  return row?.blocks[(weekCode.charAt(0).toLowerCase() + weekCode.slice(-1)) as BlockVersionKey]
}
