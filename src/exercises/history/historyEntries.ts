/*
 * Turns the entries of an exercise's history into what a list shows: texts, icons and groups by
 * day. An entry's type steers the texts: `SET_ASSESSMENTS` splits workouts from maxes, that split
 * picks how the title is built, and the resulting assessment is what `iconOf` looks up.
 * `groupByDay` stands apart from this; it orders and groups the entries and hands them on as they
 * are.
 */
import { dateToDate, formatLongDay, getCalendarDay } from '#/model/dates'
import type { ExerciseHistoryEntry, ExerciseResult, ExerciseResultType } from '#/model/exerciseTypes'
import { formatRange } from '#/model/numberLists'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import type { SemanticColor } from '#/theme/schemes'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { describeWorkout } from './describeWorkout'

type Assessment =
  | 'User Entered Max'
  | 'Competition Max'
  | 'Estimated Max'
  | 'New Max'
  | 'Average Set'
  | 'Best Set'
  | '-'

/** What a workout left of an exercise, by how it came about. All other entries are maxes. */
const SET_ASSESSMENTS: Partial<Record<string, Assessment>> = {
  top: '-',
  average: '-',
  straight: 'Best Set',
  technique: 'Best Set',
  accessory: 'Average Set',
  bridge: 'Average Set',
  preparatory: 'Average Set',
  carrying: 'Average Set',
} satisfies Partial<Record<ExerciseResultType, Assessment>>

const MAX_ASSESSMENTS: Partial<Record<string, Assessment>> = {
  userEntered: 'User Entered Max',
  meet: 'Competition Max',
  AIEstimate: 'Estimated Max',
}

interface EntryTexts {
  title: string
  block: string
  assessment: Assessment
  /** "142 - 150 kg" */
  estimatedMax?: string
}

/**
 * The keys of the table double as the list of workout types, so a type added there gets a
 * workout's title and block as well. A meet isn't among them and is described as a max.
 */
const isWorkout = (entry: ExerciseHistoryEntry): entry is ExerciseResult => entry.type in SET_ASSESSMENTS

/** `blockName` is that of the week in which the workout was done. */
export function describeEntry(entry: ExerciseHistoryEntry, blockName: string): EntryTexts {
  if (!isWorkout(entry))
    return {
      title: `${Number(Number(entry.amount).toFixed(2))} ${entry.units}`,
      block: '-',
      assessment: MAX_ASSESSMENTS[entry.type] ?? 'New Max',
    }
  const { type, intensityType } = entry
  // A bridge set in a block named "Bridge" would read "Bridge Bridge Set", so the kind is left out
  // where it equals the block's name.
  const kind = capitalizeFirstLetter(type)
  return {
    title: describeWorkout(entry, intensityType ? ` ${intensityType.toUpperCase()}` : ''),
    block: [blockName, kind === blockName ? '' : kind, 'Set'].filter(Boolean).join(' '),
    assessment: SET_ASSESSMENTS[type]!,
    estimatedMax: describeEstimate(entry),
  }
}

/** Only a hard top set tells what the lifter could do. */
function describeEstimate({ type, intensity, ERM, units }: ExerciseResult): string | undefined {
  // The negated comparison also turns down an upper bound that is undefined or NaN, for which
  // `ERM[1] <= 0` would be false.
  if (type !== 'top' || Number(intensity) < 9 || !Array.isArray(ERM) || !(ERM[1] > 0)) return undefined
  return `${formatRange(ERM, ' - ')} ${units}`
}

interface EntryIcon {
  type: IconName
  variant?: IconVariant
  semanticColor: SemanticColor
}

const ICONS: Partial<Record<Assessment, EntryIcon>> = {
  'Best Set': { type: 'trophy', semanticColor: 'warning' },
  'Average Set': { type: 'align-vertically', semanticColor: 'onSurface' },
  'Estimated Max': { type: 'badge-check', variant: 'gestalt', semanticColor: 'secondary' },
}

export const iconOf = (assessment: Assessment): EntryIcon =>
  ICONS[assessment] ?? { type: 'dumbbell', semanticColor: 'error' }

/** "7:05 PM" */
export function formatTime(date: Date): string {
  const hours = date.getHours()
  const minutes = String(date.getMinutes()).padStart(2, '0')
  // Hours 0 and 12 both leave a remainder of 0 and show as 12; 19 leaves 7.
  return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'AM' : 'PM'}`
}

interface HistoryDay<Entry> {
  title: string
  data: Entry[]
}

/** Newest first, by the day on this device. */
export function groupByDay<Entry extends ExerciseHistoryEntry>(
  entries: readonly Entry[],
): HistoryDay<Entry>[] {
  const days = new Map<string, Entry[]>()
  const timeOf = ({ date }: ExerciseHistoryEntry) => dateToDate(date).getTime()
  // Sorting a copy leaves the caller's array alone. A Map keeps the order in which its keys are
  // first set, so the days and the entries in them both come out newest first.
  for (const entry of [...entries].sort((a, b) => timeOf(b) - timeOf(a))) {
    const title = formatLongDay(getCalendarDay(dateToDate(entry.date)))
    days.set(title, [...(days.get(title) ?? []), entry])
  }
  return Array.from(days, ([title, data]) => ({ title, data }))
}
