/*
 * Turns a lifter's stored answers and a program's dates into pairs of label and text. Most answers
 * are positions, which `read` looks up in the label lists; the rest are formatted in place. A
 * missing answer or date usually becomes empty text instead of dropping its row, so the rows stay
 * the same from lifter to lifter. Dates and the countdown to the meet go by the calendar of a
 * given time zone.
 */
import { convertToLB } from '#/engine/loadUnits'
import {
  DAY,
  dateToDate,
  formatAbbreviatedDay,
  getCalendarDay,
  getWallClock,
  type StoredDate,
} from '#/model/dates'
import type { LiftData, ProgramDetails, ZandrelEngine } from '#/model/detailsTypes'
import type { CompetitionLift, CycleStructure } from '#/model/types'
import type { MovementDetails } from '#/navigation/routes'
import { weaknessQuestions } from '#/questions/weaknessQuestions'

// What the lifter has answered, in the words of the review. An answer is a position in its list.

export type Fact = [label: string, value: string]

type Labels = readonly string[]

/**
 * Null, undefined, a position outside the list and a missing list all give ''. No list has an
 * entry at -1, which is how a missing answer finds nothing, while 0 stays a real answer:
 * read(SLEEP, 0) is 'Less than 5 hours'.
 */
const read = (labels: Labels | undefined, answer: number | null | undefined) => labels?.[answer ?? -1] ?? ''

/**
 * In this list and those below, a new label belongs at the end. Moving one would change what the
 * answers already stored read as.
 */
const INTENSITY: Labels = ['Low', 'Moderate', 'High']
const LIFE_STRESS: Labels = [
  'Low stress job/low activity lifestyle',
  'Low stress job/high activity lifestyle',
  'Moderate stress job/moderate activity',
  'High stress job/low activity lifestyle',
  'High stress job/high activity lifestyle',
]
const HISTORIC_RECOVERY: Labels = [
  'Feel sore 3-4 days after training',
  'Feel sore 3 days after training',
  'Feel sore 2 days after training',
  'Feel sore 1 day after training',
  'Rarely sore no matter the training load',
]
const HISTORIC_WORKLOAD: Labels = [
  'Very Low Volume (1x per week, per lift) ',
  'Low Volume (1-2x per week, plus accessories)',
  'Medium Volume (2-3x per week, per lift)',
  'Medium-High Volume (2-3x per week, per lift, plus accessories)',
  'High Volume (4x or more per week)',
]
const SLEEP: Labels = ['Less than 5 hours', 'Between 5 and 7 hours', 'More than 7 hours']
const REP_PREFERENCE: Labels = ['Lower reps', 'Higher reps']
const DELOAD_PREFERENCE: Labels = ['Traditional Deload Style', 'No Deloads']
const BLOCK_LENGTH: Labels = ['4-5 Week Blocks', '5-6 Week Block']
const POWERLIFTING_FOCUS: Labels = ['70% PL', '60% PL', '50% PL', '40% PL', '30% PL']
const UPPER_FOCUS: Labels = ['Back', 'Biceps', 'Chest', 'Shoulders', 'Triceps']
const LOWER_FOCUS: Labels = ['Calves', 'Glutes', 'Hamstrings', 'Quads']

const CLASSES: Labels = ['Class IV', 'Class III', 'Class II', 'Class I', 'Master', 'Elite', 'Int. Elite']
const STYLES: Record<CompetitionLift, Labels> = {
  squat: ['High bar', 'Low bar'],
  bench: ['Narrow Grip', 'Standard Grip', 'Wide Grip'],
  deadlift: ['Conventional', 'Sumo'],
}
const STICKING_POINTS: Record<CompetitionLift, Labels> = {
  squat: ['Rounding Over', 'In the hole', 'Above parallel'],
  bench: ['Off the chest', 'Midrange', 'Lockout'],
  deadlift: ['Off the floor', 'Midrange', 'Lockout'],
}
/**
 * A lift's position here picks its question in weaknessQuestions.orvane, so the two must keep the
 * same order.
 */
const LIFTS = ['squat', 'bench', 'deadlift'] as const

/** The newer engine asks for other weaknesses. */
const getStickingPoints = (lift: CompetitionLift, engine: ZandrelEngine | undefined) =>
  engine === 'orvane' ? weaknessQuestions.orvane[LIFTS.indexOf(lift)]?.options : STICKING_POINTS[lift]

/**
 * The engine matters only for the sticking point: style and class are read from the same lists
 * under either. A squat weakness of 1 is 'In the hole' unless the engine is 'orvane', where the
 * question's own options decide.
 */
export const describeMovement = (
  lift: CompetitionLift,
  { style, class: liftClass, weakness }: LiftData,
  engine: ZandrelEngine | undefined,
): MovementDetails => ({
  compStyle: read(STYLES[lift], style),
  liftClass: read(CLASSES, liftClass),
  stickingPoint: read(getStickingPoints(lift, engine), weakness),
})

function describeGender({ genderPreferNotToSay, genderIndex }: ProgramDetails['userBioData']): string {
  // Looked at first, so that it wins over an index that is stored as well.
  if (genderPreferNotToSay) return 'Prefer Not To Say'
  return genderIndex === 0 ? 'Male' : 'Female'
}

/**
 * A height of 180 is shown as 71": 180 / 2.54 is about 70.87, rounded to the whole inch.
 */
const CENTIMETRES_PER_INCH = 2.54

/** For administrators. */
export function describeLifter(
  { userBioData: bio, userProgramData }: ProgramDetails,
  name: string | undefined,
): Fact[] {
  const { age, bodyweight, height } = bio
  // Bodyweight and height are blank only for null, as a plain truth test would also hide a 0.
  return [
    ['User', name ?? ''],
    ['Age', String(age ?? '')],
    ['Bodyweight', bodyweight === null ? '' : `${convertToLB(bodyweight)}lb`],
    ['Height', height === null ? '' : `${Math.round(height / CENTIMETRES_PER_INCH)}"`],
    ['Gender', describeGender(bio)],
    ['Life Stress', read(LIFE_STRESS, bio.lifeStress)],
    ['Historic Recovery', read(HISTORIC_RECOVERY, bio.historicRecovery)],
    ['Historic Workload', read(HISTORIC_WORKLOAD, bio.historicWorkload)],
    ['Sleep', read(SLEEP, bio.sleep)],
    ['Rep Preference', read(REP_PREFERENCE, bio.repPreference)],
    ['Deload Preference', read(DELOAD_PREFERENCE, bio.deloadPreference)],
    ['Block Length Preference', read(BLOCK_LENGTH, bio.blockLengthPreference)],
    ['Intensity', read(INTENSITY, userProgramData.intensity)],
  ]
}

type ProgramData = ProgramDetails['userProgramData']

/**
 * Without a stored zone the days are those of UTC, so a moment near midnight can fall on the day
 * before or after the lifter's own.
 */
export const getProgramZone = ({ timezone }: Pick<ProgramData, 'timezone'>) => timezone ?? 'UTC'

/**
 * Without a cycle the four date rows are still there, with empty values.
 */
export function describeProgram(program: ProgramData, cycle: Partial<CycleStructure> = {}): Fact[] {
  const { programIndex, intensity, powerbuilding: focus } = program
  const isPowerbuilding = programIndex === 1
  // The moment is first turned into a calendar day of the program's zone and only then formatted,
  // so that a lifter who travels keeps the same dates.
  const describeDay = (date: StoredDate | undefined) =>
    date ? formatAbbreviatedDay(getCalendarDay(dateToDate(date), getProgramZone(program))) : ''
  // An unanswered intensity counts as position 0 and reads 'Low' here, whereas describeLifter
  // leaves it blank.
  const facts: Fact[] = [
    ['Program Style', isPowerbuilding ? 'Powerbuilding' : 'Powerlifting'],
    ['Intensity', read(INTENSITY, intensity || 0)],
    ['Start Date', describeDay(cycle.startDate)],
    ['Peaking Start', describeDay(cycle.peak?.peakStart)],
    ['Taper Start', describeDay(cycle.peak?.taperStart)],
    ['Test/Meet Date', describeDay(cycle.meetDate)],
  ]
  // The focus answers are looked into only for powerbuilding, and their rows come after the shared
  // ones.
  if (isPowerbuilding)
    facts.push(
      ['Program Focus', read(POWERLIFTING_FOCUS, focus.plFocus)],
      ['Upper Focus', read(UPPER_FOCUS, focus.upperFocus)],
      ['Lower Focus', read(LOWER_FOCUS, focus.lowerFocus)],
    )
  return facts
}

/** Whole days from the start of today, by the clocks of the zone. Negative once the meet is more than a day behind. */
export function countDaysOut(meetDate: Date, zone: string, now = new Date()): number {
  // The meet keeps its time of day as a fraction, while today is a whole day number. A meet at
  // 23:59 three days ahead gives about 3.999, and one at noon yesterday gives -0.5.
  const days = getWallClock(meetDate, zone) / DAY - getCalendarDay(now, zone)
  // Cuts towards zero, so 3.999 becomes 3 and -1.5 becomes -1. From -0.5 comes -0, which `||`
  // replaces with 0, as it would NaN.
  return Math.trunc(days) || 0 // never -0
}
