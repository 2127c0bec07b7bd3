/*
 * Builds the profile and the documents of a small program in memory, for either engine; storing
 * them is left to the caller. Dates are counted from the Monday of the current week, so the
 * program has always just begun. The tables of slots are turned into lifts, the lifts into
 * training days, and the days decide which exercises get a settings document. Blocks, weeks and
 * dates are the same for both engines.
 */
import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import { findSetGroupTemplate } from '#/data/setGroups'
import { formatWeekStart, getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import {
  createBlockTypePreferences,
  createUserBioData,
  createUserLiftingData,
  createUserNutritionData,
  createUserProgramData,
} from '#/model/detailsDefaults'
import type { ZandrelEngine } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import type {
  CycleStructure,
  LiftLandmarks,
  LiftMovementCode,
  ProgramDay,
  ProgramDayLift,
} from '#/model/types'
import type { WeekBlockCode } from '#/model/weekCode'
import { withoutUndefined } from './documents/withoutUndefined'

// A small program: two weeks of hypertrophy with two training days each, and a week of strength that is not open yet.

const HYPERTROPHY: WeekBlockCode[] = ['H41_1', 'H42_1']
/**
 * This week appears in the cycle structure and among the weeks, but no training days are made for
 * it.
 */
const STRENGTH: WeekBlockCode[] = ['S41_1']
/**
 * The dates are worked out in this zone and the program stores it as its own, so they don't depend
 * on where the tests run.
 */
const ZONE = 'UTC'
const PROGRAM_NUMBER = 1

/**
 * A movement without a word here, such as `TR`, appears under its code.
 */
const MOVEMENT_WORDS: Partial<Record<LiftMovementCode, string>> = {
  SQ: 'squat',
  BN: 'bench',
  DL: 'deadlift',
}

/** [movement, slot type, shortcode] */
type Slot = [movement: LiftMovementCode, type: string, shortcode: string]

/**
 * One list for each training day, the same in both weeks. A slot's place in its list becomes the
 * `liftID`, so reordering slots changes ids and categories.
 */
const ORVANE_DAYS: Slot[][] = [
  [
    ['SQ', '1', 'SQ0'],
    ['BN', '1', 'BN0'],
    ['TR', '11', 'TR300'],
  ],
  [
    ['DL', '1', 'DL0'],
    ['BN', '3', 'BN52'],
  ],
]

/**
 * The type must have a set group template for the week's code, or reading its volume throws. The
 * third character of the code gives the `weekIndex`: `H41_1` has a 1 there and gets 2, `H42_1`
 * gets 3. The first slot of week 1 has the category `SQ_1_H41_1_0`. The list `orvane` begins with
 * an empty object, so its four others stand at 1 to 4, as many as there are sets.
 */
function orvaneLift([movement, type, shortcode]: Slot, liftID: number, code: WeekBlockCode): ProgramDayLift {
  const volume = findSetGroupTemplate(code, type)!.volume
  return {
    liftID,
    type: 'mainLift',
    movement: MOVEMENT_WORDS[movement] ?? movement,
    sets: 4,
    isOrvaneProgram: true,
    exercise: {
      movement,
      type: type as ProgramDayLift['exercise']['type'],
      exerciseShortcode: shortcode,
      exerciseName: findExercise(shortcode)?.exerciseName,
      weakness: 0,
      category: `${movement}_${type}_${code}_${liftID}`,
      blockPreferenceExerciseShortcode: null,
    },
    volume: Object.fromEntries(
      Object.entries(volume).map(([name, group]) => [name, { ...group, weekIndex: Number(code[2]) + 1 }]),
    ),
    orvane: [{}, ...[1, 2, 3, 4].map(() => ({ percentage: [0.7] }))],
  }
}

const PYRREL_MAIN_LIFTS: Slot[][] = [
  [
    ['SQ', 'A', 'SQ0'],
    ['BN', 'B', 'BN47'],
  ],
  [['DL', 'A', 'DL0']],
]
const PYRREL_ACCESSORIES: [LiftMovementCode, string][] = [
  ['TR', 'TR230'],
  ['BI', 'BI162'],
]

/**
 * The week's code plays no part here, so both weeks get equal lifts; the first has the category
 * `SQ_1_A_H1`.
 */
function pyrrelLift([movement, type, shortcode]: Slot, liftID: number): ProgramDayLift {
  // All three volumes share this one object: changing it in place through one of them would change
  // the others.
  const prescription = { reps: [6], rpe: [7], percentage: [0.74] }
  return {
    liftID,
    type: 'mainLift',
    movement: MOVEMENT_WORDS[movement] ?? movement,
    sets: 3,
    shifter: 'FALSE',
    dropset: false,
    exercise: {
      movement,
      type: type as ProgramDayLift['exercise']['type'],
      exerciseShortcode: shortcode,
      exerciseName: findExercise(shortcode)?.exerciseName,
      weakness: 1,
      category: `${movement}_1_${type}_H1`,
      blockPreferenceExerciseShortcode: null,
    },
    volume: { HR: prescription, HR_MEDIUM_INTENSITY: prescription, HR_HIGH_INTENSITY: prescription },
  }
}

/**
 * The ids start at 0 again, so an accessory can have the same `liftID` as a main lift of its day;
 * `isAccessory` tells them apart.
 */
const accessory = ([movement, shortcode]: [LiftMovementCode, string], liftID: number): ProgramDayLift => ({
  liftID,
  movement,
  isAccessory: true,
  sets: 3,
  intensity: [2, 3],
  accID: '1',
  exercise: {
    movement,
    exerciseShortcode: shortcode,
    exerciseName: findExercise(shortcode)?.exerciseName,
    category: movement,
    blockPreferenceExerciseShortcode: null,
  },
  volume: { HR: [10, 15], MR: [8, 12], LR: [6, 10], TUT: [30, 45] },
})

/**
 * Week and day count from 1, the tables from 0. Only weeks listed in `HYPERTROPHY` work: for week
 * 3 there would be no code.
 */
function trainingDay(engine: ZandrelEngine, week: number, day: number): ProgramDay {
  const code = HYPERTROPHY[week - 1]!
  const mainLifts =
    engine === 'orvane'
      ? ORVANE_DAYS[day - 1]!.map((slot, index) => orvaneLift(slot, index, code))
      : PYRREL_MAIN_LIFTS[day - 1]!.map(pyrrelLift)
  const accLifts = engine === 'orvane' ? [] : PYRREL_ACCESSORIES.map(accessory)
  // `exercises` names main lifts before accessories, while `movements` leaves the accessories out.
  // The first day of the newer engine has the movements `SQ_1_0`, `BN_1_1` and `TR_11_2`.
  return {
    week,
    day,
    cycleID: 0,
    programNumber: PROGRAM_NUMBER,
    blockType: code,
    status: 'pending',
    mainLifts,
    accLifts,
    exercises: [...mainLifts, ...accLifts].map(lift => lift.exercise.exerciseShortcode!),
    movements: mainLifts.map(({ exercise, liftID }) => `${exercise.movement}_${exercise.type}_${liftID}`),
  }
}

const landmarks = (): LiftLandmarks => {
  // A function, so that the three types of block get objects of their own.
  const block = () => ({
    MEV: 8,
    MRV: 14,
    freq: 2,
    totalFreq: 2,
    periodization: 'Linear' as const,
    blockOrDUP: 0,
  })
  return { hypertrophy: block(), strength: block(), peaking: block() }
}

interface FixtureProgram {
  profile: Record<string, unknown>
  /**
   * The fields of each document by its path below the user, such as `programDays/week1_2`.
   */
  documents: Record<string, Record<string, unknown>>
}

/**
 * The documents of a small program, as the back end makes them: `week1_1`, `week1_2`, `week2_1` and `week2_2` are open,
 * week 3 is not. With the older engine each day has accessories, too. Paths are below the user.
 */
export function createFixtureProgram(engine: ZandrelEngine = 'orvane'): FixtureProgram {
  const today = getCalendarDay(new Date(), ZONE)
  // ISO weekdays run from 1 for Monday to 7 for Sunday: a Wednesday goes back two days, a Sunday
  // six.
  const monday = today - getIsoWeekday(today) + 1
  const startDate = getMidnight(monday, ZONE)
  // The Saturday of the fourth week, five days after the taper starts and beyond the three weeks
  // of the program.
  const meetDate = getMidnight(monday + 26, ZONE)
  const volumeData = { squat: landmarks(), bench: landmarks(), deadlift: landmarks() }
  const trainingDays = createTrainingDays('monday', 'thursday')
  // The starting weeks and `cycleWeeks` are written out, not counted: they must be changed along
  // with the lists of weeks above.
  const cycleStructure: CycleStructure = {
    cycleStructure: {
      H41: { startingWeek: 1, type: 'H', cycle: HYPERTROPHY },
      S41: { startingWeek: 3, type: 'S', cycle: STRENGTH },
    },
    startDate,
    meetDate,
    peak: { peakStart: getMidnight(monday + 14, ZONE), taperStart: getMidnight(monday + 21, ZONE) },
    prepWeek: null,
    cycleWeeks: 3,
    programNumber: PROGRAM_NUMBER,
  }
  // Metric units here go with the `kg` that the exercises are created with below.
  const programDetails = {
    userBioData: { ...createUserBioData(), trainingHistory: 1, unitsIndex: 1, units: 'metric' },
    userLiftingData: createUserLiftingData(),
    userProgramData: {
      ...createUserProgramData(),
      zandrelEngine: engine,
      zandrelEngineIndex: engine === 'orvane' ? 0 : 1,
      program: 'powerlifting',
      programIndex: 0,
      orvaneBlockTypePreferences: createBlockTypePreferences(),
      trainingDays,
      trainingDaysPerWeek: 2,
      startDate,
      meetDate,
      timezone: ZONE,
    },
  }
  // The first two weeks belong to cycle 0 and are pending. The third, at index 2, belongs to cycle
  // 1, starts 14 days after the first Monday and is on hold.
  const weeks = [...HYPERTROPHY, ...STRENGTH].map((blockType, index) => ({
    startingWeek: index + 1,
    cycleID: index < HYPERTROPHY.length ? 0 : 1,
    blockType,
    blockVolume: null,
    expectedDate: formatWeekStart(monday + 7 * index),
    trainingDays: Object.values(trainingDays),
    trainingDayStatus: ['pending', 'pending'],
    trainingDaysCount: 2,
    status: index < HYPERTROPHY.length ? 'pending' : 'holding',
  }))
  const days = HYPERTROPHY.flatMap((_, index) => [1, 2].map(day => trainingDay(engine, index + 1, day)))
  // The weeks repeat their exercises, and each needs just one document: with the newer engine, ten
  // mentions come down to five codes.
  const exercises = new Set(days.flatMap(day => day.exercises!))

  const documents: Record<string, object> = {
    'program/programDetails': programDetails,
    'program/programDetails2': { userNutritionData: createUserNutritionData() },
    'program/cycleStructure': cycleStructure,
    'program/volumeData': volumeData,
    'programBlocks/Block0': { cycleID: 0, type: 'H', length: 2, status: 'active', volumeData },
    'programBlocks/Block1': { cycleID: 1, type: 'S', length: 1, status: 'pending', volumeData },
    ...Object.fromEntries(weeks.map(week => [`programWeeks/week${week.startingWeek}`, week])),
    ...Object.fromEntries(days.map(day => [`programDays/week${day.week}_${day.day}`, day])),
    ...Object.fromEntries(
      [...exercises].map(code => [`exercises/${code}`, newExerciseSettings(findExercise(code)!, 'kg')]),
    ),
  }
  const profile = {
    currentProgram: 'powerlifting',
    currentWeek: 1,
    currentBlock: 0,
    activeWorkout: null,
    units: 1,
    isSignUpComplete: true,
    isPostSignUpComplete: true,
  }
  // Absent fields must be absent in the database, too.
  return { profile, documents: withoutUndefined(documents) as FixtureProgram['documents'] }
}
