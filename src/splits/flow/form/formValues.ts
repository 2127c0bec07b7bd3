/*
 * Supplies the values a split form starts with, the session counts it can offer, and the messages
 * for what is wrong. validateSplit trims both texts, checks field by field and returns just the
 * fields that failed, so an empty object means the values pass. A split that has a week skips the
 * checks on day count and sessions, but its weekdays must still match its day count.
 */
import { getFrequencies } from '#/engine/split/frequencies'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import type { CompetitionLift } from '#/model/types'
import { countTrainingDays } from '#/programming/blockPreferences/dayRules'
import { REQUIRED } from '#/ui/forms/validationMessages'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'

/** 0 days or sessions: not chosen yet. */
export type SplitValues = Pick<
  CustomTrainingSplit,
  | 'programName'
  | 'description'
  | 'daysPerWeek'
  | 'trainingDays'
  | 'squatFrequency'
  | 'benchFrequency'
  | 'deadliftFrequency'
>

export const MIN_LIFTING_DAYS_PER_WEEK = 3
export const MAX_LIFTING_DAYS_PER_WEEK = 6

export const getInitialValues = (split: Partial<CustomTrainingSplit> | undefined): SplitValues => ({
  programName: split?.programName ?? '',
  description: split?.description ?? '',
  daysPerWeek: split?.daysPerWeek ?? 0,
  trainingDays: split?.trainingDays ?? createTrainingDays(),
  squatFrequency: split?.squatFrequency ?? 0,
  benchFrequency: split?.benchFrequency ?? 0,
  deadliftFrequency: split?.deadliftFrequency ?? 0,
})

/** The sessions to choose from. Those of squat and bench depend on the days. */
export const getFrequencyChoices = (movement: CompetitionLift, daysPerWeek: number): readonly number[] =>
  getFrequencies({ movement, daysPerWeek })

interface Rules {
  /** A stored week keeps its days and sessions, whatever they are. */
  hasWeek: boolean
  /** Whether another split has this name. */
  isTaken: (name: string) => boolean
}

/** What is wrong with the values, by their fields. */
export function validateSplit(values: SplitValues, { hasWeek, isTaken }: Rules) {
  const errors: { [Field in keyof SplitValues]?: string } = {
    programName: checkName(values.programName.trim(), isTaken),
    description: checkDescription(values.description.trim()),
    daysPerWeek: hasWeek ? undefined : checkDayCount(values.daysPerWeek),
    trainingDays: checkWeekdays(values),
    ...(!hasWeek && {
      squatFrequency: checkFrequency('squat', values),
      benchFrequency: checkFrequency('bench', values),
      deadliftFrequency: checkFrequency('deadlift', values),
    }),
  }
  // Passing fields lose their key as well as their message, because Formik counts the keys to
  // decide whether a form is valid.
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error)) as typeof errors
}

const TOO_SHORT = 'Minimum 3 characters are required'

/**
 * Expects a trimmed name. The order decides the message: an empty name is asked for rather than
 * called too short, and isTaken sees just names that passed the other checks.
 */
function checkName(name: string, isTaken: Rules['isTaken']): string | undefined {
  if (!name) return REQUIRED
  if (name.length < 3) return TOO_SHORT
  if (/[~*/[\]]/.test(name)) return 'Program name cannot contain ~, *, /, [, ]'
  return isTaken(name) ? 'You already have a training split with this name.' : undefined
}

/**
 * Optional, so an empty text passes while 'ab' is refused.
 */
const checkDescription = (description: string) =>
  description && description.length < 3 ? TOO_SHORT : undefined

/**
 * A count not chosen yet is 0, so it gets the message for the minimum.
 */
function checkDayCount(days: number): string | undefined {
  if (days < MIN_LIFTING_DAYS_PER_WEEK)
    return `Minimum lifting days per week is ${MIN_LIFTING_DAYS_PER_WEEK}.`
  return days > MAX_LIFTING_DAYS_PER_WEEK
    ? `Maximum lifting days per week is ${MAX_LIFTING_DAYS_PER_WEEK}.`
    : undefined
}

/**
 * With nothing chosen both counts are 0 and match, so a new form shows no weekday error. Five days
 * with four weekdays give '5 days must be selected.'
 */
export const checkWeekdays = ({
  daysPerWeek,
  trainingDays,
}: Pick<SplitValues, 'daysPerWeek' | 'trainingDays'>): string | undefined =>
  countTrainingDays(trainingDays) === daysPerWeek ? undefined : `${daysPerWeek} days must be selected.`

const checkFrequency = (movement: CompetitionLift, values: SplitValues): string | undefined =>
  values[`${movement}Frequency`] > 0
    ? undefined
    : `${capitalizeFirstLetter(movement)} frequency must be selected.`
