/*
 * Builds a complete set of answers from a few optional choices, with a default for whatever is
 * left out. `createSampleDetails` starts from the model's own defaults, lays the level's values
 * and the lifter's choices over them, and returns one new object. For the newer engine
 * `choosePreferences` then completes that object in place with frequencies, splits and weekly
 * sets. It has to run last, because the advised frequency is worked out from the finished answers.
 */
import { getOrvaneSystemAdvisedFrequency } from '#/engine/split/advisedFrequency'
import { calculateVolumeProfile } from '#/model/defaultVolume'
import {
  createBlockTypePreferences,
  createUserBioData,
  createUserLiftingData,
  createUserProgramData,
} from '#/model/detailsDefaults'
import type { ProgramDetails, ZandrelEngine } from '#/model/detailsTypes'
import { createTrainingDays, hasPrepWeek } from '#/model/trainingDays'
import { BLOCKS } from '#/model/movements'
import type { Weekday } from '#/model/types'
import type { ProgramName } from './answers'

// A lifter's answers as the questionnaire stores them, for looking at programs and for tests.

export interface SampleLifter {
  /**
   * Defaults to `orvane`, the newer engine. `frequency` and `volume` have an effect only there.
   */
  engine?: ZandrelEngine
  program?: ProgramName
  /** Training days a week, 3 to 6, or the weekdays themselves. */
  days?: number | readonly Weekday[]
  start?: Date
  /**
   * Null and a missing value mean the same: no meet date, and `meetIndex` 0.
   */
  meet?: Date | null
  zone?: string
  level?: keyof typeof LEVELS
  /** Weekly sessions of squat, bench and deadlift in the newer engine; without them those that it advises. */
  frequency?: readonly [squat: number, bench: number, deadlift: number]
  /** Squat and deadlift on the same day (0) or on separate days (1); the older engine has more splits. */
  split?: number
  /** Of each lift: 0 low, 1 moderate, 2 high. */
  volume?: number
  /** By lift, as the questionnaire numbers them. */
  weaknesses?: readonly [squat: number, bench: number, deadlift: number]
  isSumo?: boolean
  bio?: Partial<ProgramDetails['userBioData']>
  /**
   * Laid over the other program answers, so it wins over them. In the newer engine the
   * frequencies, block preferences and volume data are set afterwards and replace what is given
   * here.
   */
  data?: Partial<ProgramDetails['userProgramData']>
}

/**
 * The maxes stand in the order squat, bench, deadlift, which `createSampleDetails` matches by
 * index, and are in kilograms, since the sample lifter uses metric units.
 */
const LEVELS = {
  beginner: {
    maxes: [90, 60, 120],
    answers: { trainingHistory: 0, historicWorkload: 1, historicRecovery: 2 },
  },
  intermediate: {
    maxes: [160, 110, 200],
    answers: { trainingHistory: 1, historicWorkload: 2, historicRecovery: 2 },
  },
  advanced: {
    maxes: [270, 180, 300],
    answers: { trainingHistory: 3, historicWorkload: 4, historicRecovery: 3 },
  },
}

/**
 * Holds 3 to 6 days only. Another number finds no weekdays and makes `createSampleDetails` throw;
 * a list of weekdays doesn't use this table.
 */
const WEEKDAYS: Readonly<Record<number, readonly Weekday[]>> = {
  3: ['monday', 'wednesday', 'friday'],
  4: ['monday', 'tuesday', 'thursday', 'friday'],
  5: ['monday', 'tuesday', 'wednesday', 'friday', 'saturday'],
  6: ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'],
}

export function createSampleDetails(lifter: SampleLifter = {}): ProgramDetails {
  const { engine = 'orvane', program = 'powerlifting', days = 4, zone = 'UTC', split = 0 } = lifter
  const { volume = 1, weaknesses = [0, 0, 0], level = 'intermediate' } = lifter
  const { maxes, answers } = LEVELS[level]
  const isNewer = engine === 'orvane'
  const weekdays = typeof days === 'number' ? WEEKDAYS[days]! : days
  const trainingDays = createTrainingDays(...weekdays)
  // Kept together because these values go into the program answers and also decide, through
  // `hasPrepWeek`, whether there is a preparatory week.
  const start = { startDate: lifter.start ?? new Date('2025-01-06T12:00:00Z'), timezone: zone, trainingDays }

  const userLiftingData = createUserLiftingData()
  const lifts = [userLiftingData.squat, userLiftingData.bench, userLiftingData.deadlift]
  // Fills the objects inside `userLiftingData` directly. Style 0 is set for all three lifts, so
  // the sumo choice below has to come after it.
  lifts.forEach((lift, index) =>
    Object.assign(lift, { max: maxes[index], weakness: weaknesses[index], style: 0 }),
  )
  if (lifter.isSumo) userLiftingData.deadlift.style = 1

  // In each group later entries win: general defaults, then the sample's values, then the lifter's
  // own `bio` or `data`. An advanced lifter gets `trainingHistory` 3 unless `bio` says otherwise.
  // The equipped program has its own index, 2, just in the newer engine's fields; the general
  // `program` field says `powerlifting`.
  const details: ProgramDetails = {
    userLiftingData,
    userBioData: {
      ...createUserBioData(),
      genderIndex: 0,
      unitsIndex: 1,
      units: 'metric',
      height: 178,
      bodyweight: 90,
      lifeStress: 1,
      sleep: 1,
      ...answers,
      ...lifter.bio,
    },
    userProgramData: {
      ...createUserProgramData(),
      ...start,
      zandrelEngine: engine,
      zandrelEngineIndex: isNewer ? 0 : 1,
      programIndex: !isNewer && program === 'powerbuilding' ? 1 : 0,
      program: program === 'powerbuilding' ? 'powerbuilding' : 'powerlifting',
      ...(isNewer && {
        programIndexOrvane: { powerlifting: 0, powerbuilding: 1, equipped: 2 }[program],
        programOrvane: `${program}Orvane` as const,
      }),
      frequencyPreferencePowerlifting: split,
      frequencyPreferencePowerbuilding: split,
      powerbuilding: { plFocus: 1, upperFocus: 2, lowerFocus: 3 },
      trainingDaysPerWeek: weekdays.length,
      meetIndex: lifter.meet ? 1 : 0,
      meetDate: lifter.meet ?? null,
      prepWeek: hasPrepWeek(start),
      ...lifter.data,
    },
  }
  if (isNewer) choosePreferences(details, lifter, split, volume)
  return details
}

function choosePreferences(details: ProgramDetails, lifter: SampleLifter, split: number, volume: number) {
  // Needed even when the lifter names a frequency, as the program type for the volume comes from
  // here too.
  const advised = getOrvaneSystemAdvisedFrequency(details)
  // Either all three frequencies are the lifter's or all three are the advised ones.
  const [squat, bench, deadlift] = lifter.frequency ?? [
    advised.defaultOrvaneSquatFrequency,
    advised.defaultOrvaneBenchFrequency,
    advised.defaultOrvaneDeadliftFrequency,
  ]
  // Stored before the block preferences are made, so that `createBlockTypePreferences` receives
  // answers that already hold the frequencies.
  Object.assign(details.userProgramData, {
    orvaneSquatFrequency: squat,
    orvaneBenchFrequency: bench,
    orvaneDeadliftFrequency: deadlift,
  })
  const preferences = createBlockTypePreferences(details.userProgramData)
  // One volume level serves squat, bench, deadlift and accessories: with `volume` 2 all four are
  // asked for at high.
  const weeklySets = calculateVolumeProfile({
    programType: advised.programType,
    squatFreq: squat,
    benchFreq: bench,
    deadliftFreq: deadlift,
    squatVolumePreference: volume,
    benchVolumePreference: volume,
    deadliftVolumePreference: volume,
    accessoryVolumePreference: volume,
  })
  for (const preference of Object.values(preferences)) {
    preference.trainingSplit = split
    // Each block gets its own copy, so that changing the sets of one block leaves the others
    // alone.
    preference.volume = { ...weeklySets }
  }
  details.userProgramData.orvaneBlockTypePreferences = preferences
  // Stores the same weekly sets once more, under each name in `BLOCKS`, again with a separate copy
  // for each.
  details.userProgramData.orvaneVolumeData = Object.fromEntries(
    BLOCKS.map(block => [block, { ...weeklySets }]),
  )
}
