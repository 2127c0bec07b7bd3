import { deepFreeze } from './table'
import { ACCESSORY_MOVEMENTS } from './defaultVolume'
import type { MovementCode, SetGroupPreference, SlotKey, SlotPreferences, SlotType } from './slotTypes'
import type { BlockType } from './weekCode'

/** The block types that have slot documents, in the order in which they are written. */
export const SLOT_BLOCK_TYPES = [
  'workCapacity',
  'hypertrophy',
  'strength',
  'peaking',
] as const satisfies BlockType[]

const SLOT_MOVEMENTS: readonly MovementCode[] = ['SQ', 'BN', 'DL', ...ACCESSORY_MOVEMENTS]

/** Strength, lower-rep and higher-rep accessories, equipped and supplementary work: six priorities of each. */
export const slotTypes: readonly SlotType[] = (['', '1', '2', '3'] as const).flatMap(kind =>
  ([1, 2, 3, 4, 5, 6] as const).map((priority): SlotType => `${kind}${priority}`),
)

export const slotKeys: readonly SlotKey[] = SLOT_MOVEMENTS.flatMap(movement =>
  slotTypes.map((type): SlotKey => `${movement}${type}`),
)

const UNSET_VALUES = ['percentage', 'reps', 'rest', 'rir', 'rpe'] as const
const UNSET_FIELDS = [
  'LoadProgression',
  'Progression',
  'Protocol',
  'RepProgression',
  'RirProgression',
  'RpeProgression',
] as const

function createSetGroupPreference(prefix: 'ts' | 'is' | 'ws' | 'ls'): SetGroupPreference {
  return {
    [`${prefix}PreferenceIsActive`]: false,
    [`${prefix}IsUsed`]: false,
    ...Object.fromEntries(UNSET_FIELDS.map(field => [prefix + field, null])),
    ...Object.fromEntries(UNSET_VALUES.map(field => [field, null])),
  }
}

/** What every new slot document holds: the program's own exercise and sets. */
export const slotExerciseAndProtocolPreferences: Readonly<SlotPreferences> = deepFreeze({
  exercises: { exerciseShortcode: null },
  volume: {
    orvaneTopSets: { ...createSetGroupPreference('ts'), tsIgnoreProgressions: false },
    orvaneIntermediateSets: createSetGroupPreference('is'),
    orvaneWorkSets: { ...createSetGroupPreference('ws'), wsRepPreference: false },
    orvaneLastSets: createSetGroupPreference('ls'),
  },
})
