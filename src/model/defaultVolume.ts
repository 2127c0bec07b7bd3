import type { AccessoryMovementCode, MovementCode, StructureGoal } from './slotTypes'

/** Weekly sets of a main lift by its sessions a week and the volume preference (low, moderate, high). */
export const defaultVolumeTableMainLift: Readonly<Record<number, readonly number[]>> = {
  1: [4, 6, 8],
  2: [10, 12, 14],
  3: [13, 15, 17],
  4: [16, 18, 20],
  5: [18, 20, 22],
}

/** Weekly sets of each accessory movement by the volume preference. */
export const defaultVolumeTableAccessoryLifts: readonly number[] = [3, 4, 5]

/** Advised sessions of squat, bench and deadlift by training days a week and the lifter's frequency key. */
export const defaultFrequencyTableMainLifts: Readonly<Record<number, readonly (readonly number[])[]>> = {
  3: [
    [1, 2, 1],
    [2, 3, 1],
    [2, 3, 2],
  ],
  4: [
    [1, 2, 1],
    [2, 3, 1],
    [2, 4, 2],
  ],
  5: [
    [1, 2, 1],
    [2, 3, 2],
    [2, 4, 2],
  ],
  6: [
    [1, 2, 2],
    [2, 3, 2],
    [2, 4, 2],
  ],
}

export type ProgramType = Exclude<StructureGoal, 'EQ'> | 'BB'

/** In the order in which the lifter's documents hold them. */
export const ACCESSORY_MOVEMENTS: readonly AccessoryMovementCode[] = [
  'UB',
  'LD',
  'TR',
  'FD',
  'LA',
  'BI',
  'CO',
  'CA',
  'RD',
  'QU',
  'CH',
  'GL',
  'HA',
]

/** Accessory sessions a week: one of each, whatever the program. */
const defaultFrequencyTableAccessoryLifts = Object.fromEntries(
  ACCESSORY_MOVEMENTS.map(movement => [movement, { PL: 1, PB: 1, BB: 1 }]),
) as Readonly<Record<AccessoryMovementCode, Readonly<Record<ProgramType, number>>>>

interface VolumeChoices {
  programType: ProgramType
  squatFreq: number
  benchFreq: number
  deadliftFreq: number
  squatVolumePreference: number
  benchVolumePreference: number
  deadliftVolumePreference: number
  accessoryVolumePreference: number
}

/** The weekly sets of every movement that follow from frequencies and volume preferences. */
export function calculateVolumeProfile(choices: VolumeChoices): Record<MovementCode, number> {
  const mainSets = (frequency: number, preference: number) =>
    defaultVolumeTableMainLift[frequency]?.[preference] ?? 0
  const accessorySets = defaultVolumeTableAccessoryLifts[choices.accessoryVolumePreference] ?? 0
  return {
    SQ: mainSets(choices.squatFreq, choices.squatVolumePreference),
    BN: mainSets(choices.benchFreq, choices.benchVolumePreference),
    DL: mainSets(choices.deadliftFreq, choices.deadliftVolumePreference),
    ...(Object.fromEntries(
      ACCESSORY_MOVEMENTS.map(movement => [
        movement,
        defaultFrequencyTableAccessoryLifts[movement][choices.programType] * accessorySets,
      ]),
    ) as Record<AccessoryMovementCode, number>),
  }
}
