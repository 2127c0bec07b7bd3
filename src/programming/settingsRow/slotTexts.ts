/*
 * Turns a slot's type, movement and first rep count into a category, a priority and one
 * descriptive sentence. Types arrive as strings and are sorted into a kind, which picks from the
 * tables; the competition lifts are handled ahead of that, and unknown types get a neutral
 * wording. The sentence's opener and verb are picked by arithmetic on the slot, not at random, so
 * they stay put between renders.
 */
import { getSlotKind, type SlotKind } from '#/data/slots'
import type { SlotType } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'

// What a slot of the newer engine is there for, in words.

const PRIORITIES = ['', 'Highest', 'High', 'Medium-High', 'Medium', 'Low', 'Lowest']

const CATEGORIES: Record<SlotKind, string> = {
  strength: 'Strength',
  lowerRep: 'Low Rep Accessory',
  higherRep: 'High Rep Accessory',
  supplement: 'Strength',
}

/**
 * Lets through 1 to 6, alone or after a 1, 2 or 3: '6', '26' and '31' pass, while '7', '10' and
 * '41' do not.
 */
const isSlotType = (type: string): type is SlotType => /^[123]?[1-6]$/.test(type)
const kindOf = (type: string): SlotKind | undefined => (isSlotType(type) ? getSlotKind(type) : undefined)

/** The competition lift itself, raw or equipped. */
const isCompetitionLift = (type: string) => type === '1' || type === '31'

/**
 * The two competition types are answered first, since the table of kinds has no label of their own
 * for them.
 */
export function toCategory(type: string): string {
  if (type === '1') return 'Primary Strength'
  if (type === '31') return 'Equipped'
  const kind = kindOf(type)
  return kind ? CATEGORIES[kind] : 'Unknown Category'
}

/**
 * The last digit is the rank, so '26' gives index 6, 'Lowest'. An empty type or a digit past the
 * list gives an empty string.
 */
export const toPriority = (type: string): string => PRIORITIES[Number(type.at(-1))] ?? ''

function getRole(type: string): string {
  if (isCompetitionLift(type)) return 'Skill-building'
  const kind = kindOf(type)
  if (!kind) return 'Unknown'
  if (kind === 'strength' || kind === 'supplement') return 'Strength focused'
  // Only the two accessory kinds get this far: '11' is 'Challenging', '26' is 'Bread and Butter'.
  return type.endsWith('1') ? 'Challenging' : 'Bread and Butter'
}

/** -1 reps are as many as possible. */
function getRepBand(reps: number | undefined): string {
  if (reps === undefined) return 'mid-rep'
  if (reps <= 2) return 'very low rep'
  if (reps <= 5) return 'low-rep'
  // Each limit belongs to its own band: 8 is still 'mid-rep', 9 is already 'high rep'.
  if (reps <= 8) return 'mid-rep'
  return reps <= 12 ? 'high rep' : 'very high rep'
}

const MOVEMENT_PHRASES: Readonly<Record<string, string>> = {
  SQ: 'squat pattern focus',
  DL: 'deadlift-pattern work',
  FD: 'front delt work',
  QU: 'quad work',
  CH: 'chest movement',
  TR: 'tricep movement',
  BI: 'bicep work',
  HA: 'hamstring exercise',
  GL: 'glute movement',
  LD: 'lateral delts',
  RD: 'rear delt exercise',
  CA: 'calf work',
}

/**
 * Seven openers against eight verbs make the pairs repeat only after 56 variants. Adding or moving
 * an entry in either list rewords existing slots.
 */
const OPENERS = [
  "Typically, it's",
  "Often, it's",
  "Most of the time, it's",
  'You can expect',
  "In most cases, it's",
  "Generally speaking, it's",
  "Commonly, it's",
]

const VERBS = [
  'focused on',
  'geared toward',
  'aimed at',
  'centered on',
  'directed at',
  'prioritizing',
  'targeting',
  'emphasizing',
]

const FOCUS: Record<SlotKind, string> = {
  strength: 'an exercise specificity',
  lowerRep: 'a weak-point focused',
  higherRep: 'a bodybuilding focused',
  supplement: 'an exercise specificity',
}

const GOALS: Record<SlotKind, string> = {
  strength: 'strength and performance gains',
  lowerRep: 'technical improvement and skill development',
  higherRep: 'muscle growth and hypertrophy',
  supplement: 'strength and performance gains',
}

function getFocus(type: string): string {
  if (isCompetitionLift(type)) return 'a comp-specific'
  const kind = kindOf(type)
  return kind ? FOCUS[kind] : 'a focused'
}

/** The wording varies from slot to slot, and is always the same for one. */
export function toExerciseType(type: string, movement: string, unalteredLift: ProgramDayLift): string {
  const reps = unalteredLift.volume?.orvaneWorkSets?.reps?.[0]
  // For 'SQ' and '1' this is 1 + 83 = 84, which picks opener 0 and verb 4. `|| 0` replaces the NaN
  // of an empty type or movement, which as an index would put "undefined" into the sentence.
  const variant = (Number.parseInt(type, 10) || 0) + (movement.charCodeAt(0) || 0)
  const opener = OPENERS[variant % OPENERS.length]
  const verb = VERBS[variant % VERBS.length]
  const kind = kindOf(type)
  const goal = kind ? GOALS[kind] : 'overall performance enhancement'
  const phrase = MOVEMENT_PHRASES[movement] ?? 'movement pattern'
  return `${getRole(type)}, ${getRepBand(reps)} ${phrase}. ${opener} ${getFocus(type)} movement ${verb} ${goal}.`
}
