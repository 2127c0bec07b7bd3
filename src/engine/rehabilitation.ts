import { deepFreeze } from '#/model/table'
import type { LiftExercise, ProgramDayLift, RehabAnswers } from '#/model/types'

type RehabMovement = 'SQ' | 'BN' | 'DL'
type RehabCode = `${RehabMovement}${1 | 2 | 3 | 4 | 5}`

/** A prescription that stands in for a lift under rehabilitation. It isn't part of the day document. */
export interface RehabProgressionRow extends Omit<ProgramDayLift, 'liftID'> {
  liftID?: undefined
  movement: RehabMovement
  code: `${RehabCode}R`
  /** "1" to "6" */
  week: string
  /** Sets, reps and the fraction of the competition lift's max; -1 reps are as many as possible. */
  SRI: [number, number, number]
  /** How the lift is set up, such as "3 Board". */
  notes?: string
  isRehab: true
  exercise: LiftExercise
}

// prettier-ignore
const PRESCRIPTIONS: Record<RehabCode, [sets: number, reps: number, fraction: number][]> = {
  SQ1: [[4, 6, 0.5], [4, 5, 0.55], [4, 4, 0.6], [4, 3, 0.65], [3, 3, 0.7], [2, 3, 0.75]],
  SQ2: [[3, 6, 0.6], [3, 5, 0.65], [3, 4, 0.7], [3, 3, 0.75], [2, 3, 0.8], [2, 2, 0.85]],
  SQ3: [[3, 8, 0.65], [3, 7, 0.7], [3, 6, 0.75]],
  SQ4: [[4, 5, 0.5], [4, 4, 0.55], [4, 3, 0.6], [3, 3, 0.65], [2, 3, 0.7], [1, 3, 0.75]],
  SQ5: [[3, 5, 0.5], [3, 4, 0.65], [3, 3, 0.7], [2, 3, 0.75], [1, 3, 0.8], [1, 2, 0.85]],
  BN1: [[5, 6, 0.55], [5, 5, 0.6], [5, 4, 0.65], [5, 3, 0.7], [4, 3, 0.75], [3, 3, 0.8]],
  BN2: [[3, 6, 0.65], [3, 5, 0.7], [3, 4, 0.75], [3, 3, 0.8], [2, 3, 0.85], [2, 2, 0.9]],
  BN3: [[3, -1, 0.65], [3, -1, 0.7], [3, -1, 0.75]],
  BN4: [[5, 5, 0.55], [5, 4, 0.6], [5, 3, 0.65], [4, 3, 0.7], [3, 3, 0.75], [2, 3, 0.8]],
  BN5: [[3, 5, 0.65], [3, 4, 0.7], [3, 3, 0.75], [2, 3, 0.8], [1, 3, 0.85], [1, 2, 0.9]],
  DL1: [[4, 6, 0.5], [4, 5, 0.55], [4, 4, 0.6], [4, 3, 0.65], [3, 3, 0.7], [2, 3, 0.75]],
  DL2: [[3, 6, 0.6], [3, 5, 0.65], [3, 4, 0.7], [3, 3, 0.75], [2, 3, 0.8], [2, 2, 0.85]],
  DL3: [[3, 8, 0.65], [3, 7, 0.7], [3, 6, 0.75]],
  DL4: [[4, 5, 0.5], [4, 4, 0.55], [4, 3, 0.6], [3, 3, 0.65], [2, 3, 0.7], [1, 3, 0.7]],
  DL5: [[3, 5, 0.6], [3, 4, 0.65], [3, 3, 0.7], [2, 3, 0.75], [1, 3, 0.8], [1, 2, 0.85]],
}

/** The range of motion grows from week to week; the sixth week is done as in competition. */
const PARTIAL_LIFTS = {
  SQ: { name: 'Box Squat', code: 'DL134', full: 'Comp Squat', setUp: '" above parallel' },
  BN: { name: 'Board Bench Press', code: 'BN96', full: 'Comp Bench', setUp: ' Board' },
  DL: { name: 'Block Pull', code: 'DL151', full: 'Comp Deadlift', setUp: '" Blocks' },
}
const REVERSE_BAND_LIFTS = {
  SQ: { exerciseName: 'Reverse Band Squat', exerciseShortcode: 'SQ42' },
  BN: { exerciseName: 'Reverse Band Bench', exerciseShortcode: 'BN95' },
  DL: { exerciseName: 'Reverse Band Deadlift', exerciseShortcode: 'DL152' },
}
const LAST_WEEK = 6

function getExercise(code: RehabCode, week: number): Pick<RehabProgressionRow, 'notes' | 'exercise'> {
  const movement = code.slice(0, 2) as RehabMovement
  if (!'14'.includes(code.charAt(2))) return { exercise: REVERSE_BAND_LIFTS[movement] }
  const { name, code: shortcode, full, setUp } = PARTIAL_LIFTS[movement]
  return week === LAST_WEEK
    ? { exercise: { exerciseName: full, exerciseShortcode: `${movement}0` } }
    : { notes: LAST_WEEK - week + setUp, exercise: { exerciseName: name, exerciseShortcode: shortcode } }
}

export const rehabProgressions: readonly RehabProgressionRow[] = deepFreeze(
  (Object.keys(PRESCRIPTIONS) as RehabCode[]).flatMap(code =>
    PRESCRIPTIONS[code].map((SRI, index): RehabProgressionRow => {
      const { exercise, ...notes } = getExercise(code, index + 1)
      return {
        movement: code.slice(0, 2) as RehabMovement,
        code: `${code}R`,
        week: `${index + 1}`,
        SRI,
        ...notes,
        isRehab: true,
        exercise: { ...exercise, category: `rehab_${code}R_${index + 1}` },
      }
    }),
  ),
)

const splitDays = (...days: string[]): readonly string[][] => days.map(codes => codes.split(' '))

/** Which codes fall on which day, by the number of training days in the week. */
export const rehabSlotsByDay: Readonly<Record<number, readonly string[][]>> = deepFreeze({
  3: splitDays('SQ1 SQ2 BN1 BN2 DL1 DL2', 'SQ3 BN3 DL3', 'SQ4 SQ5 BN4 BN5 DL4 DL5'),
  4: splitDays('SQ1 BN1 BN2 DL1', 'SQ2 BN3 DL2', 'SQ3 BN4 DL3', 'SQ4 SQ5 BN5 DL4 DL5'),
  5: splitDays('SQ1 BN1 DL1', 'SQ2 BN2 DL2', 'SQ3 BN3 DL3', 'SQ4 BN4 DL4', 'SQ5 BN5 DL5'),
  6: splitDays('SQ1 BN1 DL1', 'SQ2 BN2 DL2', 'SQ3 DL3', 'SQ4 BN3', 'SQ5 BN4', 'DL4 DL5 BN5'),
})

const MOVEMENT_KEYS = { squat: 'SQ', bench: 'BN', deadlift: 'DL' } as const

/**
 * The day's rows, and the movements whose main lifts they replace. On a day that the table doesn't know there are no
 * rows; the injured lift rests all the same.
 */
export function getRehabRows(
  rehab: RehabAnswers | false | null | undefined,
  daysInWeek: number,
  dayNumber: number,
): { rows: RehabProgressionRow[]; movements: RehabMovement[] } {
  if (!rehab) return { rows: [], movements: [] }
  const lifts = (Object.keys(rehab.movementsToRehab) as (keyof typeof MOVEMENT_KEYS)[]).filter(
    lift => rehab.movementsToRehab[lift] && MOVEMENT_KEYS[lift],
  )
  const weeks = new Map(lifts.map(lift => [MOVEMENT_KEYS[lift], (rehab.rehabWeeks[lift] ?? 0) + 1]))
  const day = (dayNumber > 6 ? dayNumber - 6 : dayNumber) || 1
  const codes = rehabSlotsByDay[Math.min(daysInWeek || 3, 6)]?.[day - 1] ?? []
  return {
    rows: rehabProgressions.filter(
      row => codes.includes(row.code.slice(0, 3)) && Number(row.week) === weeks.get(row.movement),
    ),
    movements: [...weeks.keys()],
  }
}
