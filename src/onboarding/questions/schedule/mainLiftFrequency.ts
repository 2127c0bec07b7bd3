/*
 * Turns stored program data and the system's advice into what the frequency screen shows and what
 * it stores. Reading gives options, limited advice and the current choice; the choice then goes
 * into the volume, the week preview and the final answer. The functions write nothing themselves,
 * and answerFrequencies returns the partial update for the caller to store. Advice and choice pass
 * through the same limits, so comparing them tells whether the lifter departed from the advice.
 */
import type { AdvisedFrequency } from '#/engine/split/advisedFrequency'
import { calculateVolumeProfile } from '#/model/defaultVolume'
import { getFrequencies } from '#/engine/split/frequencies'
import { BLOCKS } from '#/model/movements'
import { clamp } from '#/model/numberLists'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import type { OrvaneBlockTypePreference, UserProgramData } from '#/model/detailsTypes'
import type { CompetitionLift } from '#/model/types'
import { getTrainingSplit } from './trainingSplit'

type PerLift<Value> = Record<CompetitionLift, Value>
/** Sessions a week. */
export type Frequencies = PerLift<number>

/**
 * Names the keys one by one so that the result is typed as complete for the three lifts.
 */
const forEachLift = <Value>(get: (lift: CompetitionLift) => Value): PerLift<Value> => ({
  squat: get('squat'),
  bench: get('bench'),
  deadlift: get('deadlift'),
})

/**
 * Where each lift's choice is stored. The advice has fields of its own.
 */
const fields = {
  squat: 'orvaneSquatFrequency',
  bench: 'orvaneBenchFrequency',
  deadlift: 'orvaneDeadliftFrequency',
} as const

/**
 * What the lifter chooses from, what they are advised and what they have chosen. The advice and their last choice may
 * come from a program with more training days: then the most that the present days allow stands for it.
 */
export function readFrequencies(data: UserProgramData, advice: AdvisedFrequency) {
  // Only the lookup of options uses the limited count; the preview and the stored preferences keep
  // the real number of days.
  const daysPerWeek = clamp(data.trainingDaysPerWeek, 3, 6)
  const options = forEachLift(movement => getFrequencies({ movement, daysPerWeek }))
  // Relies on each list being non-empty and in ascending order, since the first and last entries
  // serve as limits. With bench options 2 and 3, an advised 4 becomes 3.
  const toOption = (lift: CompetitionLift, frequency: number) =>
    clamp(frequency, options[lift][0]!, options[lift].at(-1)!)
  const advised: Frequencies = {
    squat: toOption('squat', advice.defaultOrvaneSquatFrequency),
    bench: toOption('bench', advice.defaultOrvaneBenchFrequency),
    deadlift: toOption('deadlift', advice.defaultOrvaneDeadliftFrequency),
  }
  // || and not ??, because 0 also means that nothing was chosen.
  const chosen = forEachLift(lift => toOption(lift, data[fields[lift]] || advised[lift]))
  // True only if all three fields are set and not 0.
  return { options, advised, chosen, isStored: Object.values(fields).every(field => data[field]) }
}

/** 0 low, 1 average, 2 high. */
export const readVolumePreferences = (data: UserProgramData, { trainingHistoryKey }: AdvisedFrequency) => ({
  squatVolumePreference: data.squatVolumePreference ?? trainingHistoryKey,
  benchVolumePreference: data.benchVolumePreference ?? trainingHistoryKey,
  deadliftVolumePreference: data.deadliftVolumePreference ?? trainingHistoryKey,
  accessoryVolumePreference: data.accessoryVolumePreference ?? trainingHistoryKey,
})

/** Weekly sets by movement. */
export const getVolume = (
  data: UserProgramData,
  advice: AdvisedFrequency,
  { squat, bench, deadlift }: Frequencies,
) =>
  calculateVolumeProfile({
    programType: advice.programType,
    squatFreq: squat,
    benchFreq: bench,
    deadliftFreq: deadlift,
    ...readVolumePreferences(data, advice),
  })

/** The week that follows from the frequencies. */
export const previewWeek = (data: UserProgramData, { squat, bench, deadlift }: Frequencies) =>
  processTrainingStructure({
    userProgramData: data,
    squatFrequency: squat,
    benchFrequency: bench,
    deadliftFrequency: deadlift,
    daysPerWeek: data.trainingDaysPerWeek,
    trainingSplit: getTrainingSplit(data),
  })

/** What the chosen frequencies mean for a program: the same preferences and volume for every kind of block. */
export function answerFrequencies(
  data: UserProgramData,
  advice: AdvisedFrequency,
  chosen: Frequencies,
): Partial<UserProgramData> {
  // The limited advice, not the raw one: if 4 is advised but the days allow 3, choosing 3 still
  // counts as following the advice.
  const { advised } = readFrequencies(data, advice)
  const { squat, bench, deadlift } = chosen
  const isOwn = forEachLift(lift => chosen[lift] !== advised[lift])
  const volume = getVolume(data, advice, chosen)
  // Called once per block so that each gets its own object and its own copy of the volume. The
  // frequency is the three digits side by side, so 1, 3 and 2 give 132; it can be read back only
  // while each is a single digit. One departure from the advice makes the whole preference
  // collaborative.
  const createPreference = (): OrvaneBlockTypePreference => ({
    mode: Object.values(isOwn).includes(true) ? 'collaborative' : 'system',
    frequency: Number(`${squat}${bench}${deadlift}`),
    squatFrequency: squat,
    benchFrequency: bench,
    deadliftFrequency: deadlift,
    trainingSplit: getTrainingSplit(data),
    trainingDaysPerWeek: data.trainingDaysPerWeek,
    trainingDays: data.trainingDays,
    volume: { ...volume },
  })
  // The volume preferences are written out with their fallback filled in. From then on the stored
  // value is used, and a later change in training history no longer reaches it through that
  // fallback.
  return {
    orvaneSquatFrequency: squat,
    orvaneSquatFrequencyCollaborativeOverride: isOwn.squat,
    orvaneBenchFrequency: bench,
    orvaneBenchFrequencyCollaborativeOverride: isOwn.bench,
    orvaneDeadliftFrequency: deadlift,
    orvaneDeadliftFrequencyCollaborativeOverride: isOwn.deadlift,
    ...readVolumePreferences(data, advice),
    orvaneVolumeData: Object.fromEntries(BLOCKS.map(block => [block, { ...volume }])),
    orvaneBlockTypePreferences: Object.fromEntries(BLOCKS.map(block => [block, createPreference()])),
  }
}
