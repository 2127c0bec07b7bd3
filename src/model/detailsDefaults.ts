/*
 * Creates the starting records for a lifter's profile, lifts, program and nutrition, and the
 * preferences a block has until the lifter changes them. Small helpers build the nested parts and
 * are called anew for each one, so no two lifts or block types share an object. Block preferences
 * differ from the other records: they take what the lifter has already chosen and fill the gaps
 * from the default volume tables.
 */
import { defaultVolumeTableAccessoryLifts, defaultVolumeTableMainLift } from './defaultVolume'
import type {
  LiftData,
  OrvaneBlockTypePreference,
  PerLiftAndBlock,
  UserBioData,
  UserLiftingData,
  UserNutritionData,
  UserProgramData,
} from './detailsTypes'
import type { MovementCode, WeeklySets } from './slotTypes'
import { createTrainingDays } from './trainingDays'
import type { BlockType } from './weekCode'

// The records of a lifter who has answered nothing yet. Each call gives a fresh one.

export function createUserBioData(): UserBioData {
  // Unanswered has two forms here, null and -1. A 0 is the first option of a choice and counts as
  // an answer wherever only -1 or nothing means unanswered. unitsIndex and units hold the same
  // choice and must change together.
  return {
    birthday: null,
    age: null,
    genderIndex: null,
    genderPreferNotToSay: false,
    unitsIndex: 0,
    units: 'standard',
    height: null,
    bodyweight: null,
    goalWeight: null,
    goalIndex: 0,
    compPreference: 0,
    repPreference: 0,
    blockOrDUPPreference: 0,
    blockLengthPreference: 0,
    deloadPreference: 1,
    trainingHistory: null,
    historicWorkload: null,
    historicRecovery: null,
    lifeStress: null,
    sleep: null,
    dietType: -1,
    dietGoal: -1,
  }
}

/** Kilograms. The questionnaire takes no heavier max, and neither does the server. */
export const HEAVIEST_MAX = 1500

const createLiftData = (): LiftData => ({ style: -1, max: null, weakness: -1, class: null })

export function createUserLiftingData(): UserLiftingData {
  // Three calls, not one shared record: a max written to one lift must not appear in the others.
  return { squat: createLiftData(), bench: createLiftData(), deadlift: createLiftData(), lifterClass: null }
}

function createPerLiftAndBlock(): PerLiftAndBlock {
  // A function, so that each lift gets its own object. It has three block types; workCapacity is
  // not among them.
  const blocks = () => ({ hypertrophy: null, strength: null, peaking: null })
  return { squat: blocks(), bench: blocks(), deadlift: blocks() }
}

/** The same weekly sets for every accessory movement. */
function createWeeklySets(
  SQ: number,
  BN: number,
  DL: number,
  accessory: number,
): Record<MovementCode, number> {
  // The return type demands every movement code, so a new code fails to compile until it is added
  // here.
  return {
    SQ,
    BN,
    DL,
    UB: accessory,
    LD: accessory,
    TR: accessory,
    FD: accessory,
    LA: accessory,
    BI: accessory,
    CO: accessory,
    CA: accessory,
    RD: accessory,
    QU: accessory,
    CH: accessory,
    GL: accessory,
    HA: accessory,
  }
}

/** Where no volume has been chosen. */
export const createDefaultWeeklySets = (): Record<MovementCode, number> => createWeeklySets(12, 20, 10, 6)

/**
 * Takes a function instead of a value because it runs four times, once for each block type. A
 * value passed in would be shared by all four.
 */
function forEachBlockType<T>(create: () => T): Record<BlockType, T> {
  return { workCapacity: create(), hypertrophy: create(), strength: create(), peaking: create() }
}

export const createPowerbuildingFocus = () => ({ plFocus: -1, upperFocus: -1, lowerFocus: -1 })

export function createUserProgramData(): UserProgramData {
  // Frequencies and volume preferences start as null, not 0, so that createBlockTypePreferences
  // can tell "not chosen" from a chosen 0 or a low volume and put its own defaults in.
  return {
    zandrelEngineIndex: 0,
    zandrelEngine: 'orvane',
    nextZandrelEngine: 'orvane',
    programIndex: null,
    program: null,
    programIndexOrvane: null,
    frequencyPreferencePowerlifting: 0,
    frequencyPreferencePowerbuilding: 0,
    orvaneSquatFrequency: null,
    orvaneBenchFrequency: null,
    orvaneDeadliftFrequency: null,
    orvaneSquatFrequencyCollaborativeOverride: null,
    orvaneBenchFrequencyCollaborativeOverride: null,
    orvaneDeadliftFrequencyCollaborativeOverride: null,
    finalOrvaneSquatFrequency: null,
    finalOrvaneBenchFrequency: null,
    finalOrvaneDeadliftFrequency: null,
    squatVolumePreference: null,
    benchVolumePreference: null,
    deadliftVolumePreference: null,
    accessoryVolumePreference: null,
    orvaneVolumeData: forEachBlockType<WeeklySets>(createDefaultWeeklySets),
    intensity: 2,
    powerbuilding: createPowerbuildingFocus(),
    trainingDays: createTrainingDays(),
    trainingDaysPerWeek: 0,
    startDate: null,
    meetIndex: null,
    meetDate: null,
    timezone: null,
    periodizationYN: 0,
    periodization: createPerLiftAndBlock(),
    blockOrDUP: createPerLiftAndBlock(),
    bridgeBlocksYN: 0,
    bridgeBlocks: 0,
    prepWeek: { hasPrep: null, prepDays: null },
  }
}

export function createUserNutritionData(): UserNutritionData {
  // Calorie and energy figures start as null, while the gram amounts and the rates of change start
  // at 0.
  return {
    currentDietGoal: null,
    bodyfat: null,
    targetRateOfChange: 0,
    targetRateOfChangePercent: 0,
    preferredDiet: null,
    protein: null,
    proteinThresholdIndex: -1,
    gramsFats: 0,
    gramsProtein: 0,
    gramsCarbs: 0,
    initialBmr: null,
    initialTdee: null,
    currentTdee: null,
    rawTdee: null,
    dailyCalorieTarget: null,
    dateOfFinishTimestamp: 0,
    usedManualOverride: false,
    lastFineTuneMacros: null,
  }
}

/** The preferences of a block that the lifter has not changed, one record for each block type. */
export function createBlockTypePreferences(
  options: Partial<UserProgramData> = {},
): Record<BlockType, OrvaneBlockTypePreference> {
  // Only null and undefined are replaced; a frequency of 0 stays 0 and counts as such in the sum
  // below.
  const squatFrequency = options.orvaneSquatFrequency ?? 2
  const benchFrequency = options.orvaneBenchFrequency ?? 2
  const deadliftFrequency = options.orvaneDeadliftFrequency ?? 1
  // Undefined when the table has no such row or column, which leaves the fallback to the caller. A
  // missing preference means column 1, the moderate one: squat twice a week gives 12 sets,
  // deadlift once gives 6. The fallbacks below are these same numbers.
  const mainSets = (frequency: number, preference: number | null | undefined) =>
    defaultVolumeTableMainLift[frequency]?.[preference ?? 1]
  // Runs once for each block type. Copying the training days inside it lets one block's days
  // change without touching another's or the lifter's own record.
  return forEachBlockType(() => ({
    mode: 'system',
    frequency: squatFrequency + benchFrequency + deadliftFrequency,
    squatFrequency,
    benchFrequency,
    deadliftFrequency,
    trainingSplit: 0,
    trainingDaysPerWeek: options.trainingDaysPerWeek ?? 4,
    trainingDays: options.trainingDays
      ? { ...options.trainingDays }
      : createTrainingDays('monday', 'tuesday', 'thursday', 'friday'),
    volume: createWeeklySets(
      mainSets(squatFrequency, options.squatVolumePreference) ?? 12,
      mainSets(benchFrequency, options.benchVolumePreference) ?? 12,
      mainSets(deadliftFrequency, options.deadliftVolumePreference) ?? 6,
      defaultVolumeTableAccessoryLifts[options.accessoryVolumePreference ?? 1] ?? 4,
    ),
  }))
}
