/*
 * Turns a lift's stored set groups into a numbered list of sets. First the kinds in use are handed
 * out and sorted into the order of the workout, then the week's step is applied to each set by
 * itself. The results are new objects, so the stored groups stay as they are.
 */
import type { OrvaneSetType, OrvaneSetValue, PrefixedSetGroupFields } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import { clamp } from '#/model/numberLists'
import { ModernizedRPEChart } from '#/data/rpeChart'
import { getLiftSetGroup, readGroupField, SET_GROUPS } from './setGroups'

type Lift = Pick<ProgramDayLift, 'volume' | 'fullMainLift'>

const SET_TYPES = Object.keys(SET_GROUPS) as OrvaneSetType[]

/** Fewer sets than kinds: the first of these come in. Whatever is left over are work sets. */
const PLACING_ORDER: readonly OrvaneSetType[] = ['workSet', 'topSet', 'lastSet', 'intermediateSet']

/** The lift's sets, as the program stores them: top sets first, then intermediate, work and last sets. */
export function getOrderedOrvaneSetValues(lift: Lift, count: number): OrvaneSetValue[] {
  // Work sets lead the placing order, so when they are in use the set at index 0 is one. That is
  // what `firstWorkSet` relies on.
  const used = PLACING_ORDER.filter(type =>
    readGroupField(getLiftSetGroup(lift, type), SET_GROUPS[type].prefix, 'IsUsed'),
  )
  const types = Array.from({ length: Math.max(0, count) }, (_, index) => used[index] ?? 'workSet')
  const firstWorkSet = used.includes('workSet') ? 0 : -1
  return types
    .map((type, index) => {
      // A copy, so that the type and the mark for the first work set don't end up in the stored
      // group.
      const data = { ...getLiftSetGroup(lift, type), type }
      return { type, data: type === 'workSet' ? { ...data, isFirstWS: index === firstWorkSet } : data }
    })
    .sort((a, b) => SET_TYPES.indexOf(a.type) - SET_TYPES.indexOf(b.type))
    .map((value, index) => ({ set: index + 1, ...value }))
}

const listOrZero = (list: unknown): number[] => (Array.isArray(list) ? list : [0])

/** The lift's sets with the reps, RPE and loads of this week's progression step. */
export function getTransformedOrvaneSetValues(lift: Lift, count: number): OrvaneSetValue[] {
  return getOrderedOrvaneSetValues(lift, count).map(applyWeek)
}

type Progression = Extract<keyof PrefixedSetGroupFields, `${string}Progression`>

function applyWeek(value: OrvaneSetValue): OrvaneSetValue {
  const { data, type } = value
  const { prefix } = SET_GROUPS[type]
  // Without a week index the lookup goes to -1, finds nothing and gives 0, as does a list that is
  // too short.
  const getStep = (field: Exclude<Progression, 'Progression'>) => {
    const steps = readGroupField(data, prefix, field)
    return (Array.isArray(steps) && steps[data.weekIndex ?? -1]) || 0
  }
  const repStep = getStep('RepProgression')
  const rpeStep = getStep('RpeProgression')
  const loadStep = getStep('LoadProgression')
  const stored = listOrZero(data.percentage)

  // -1 asks for as many reps as possible and must pass unchanged: a step would turn it into an
  // ordinary count.
  const reps = listOrZero(data.reps).map(base => (base === -1 ? -1 : Math.max(base + repStep, 1)))
  const rpe = listOrZero(data.rpe).map(base => clamp(base + rpeStep, 4, 10))
  const isOverride = readGroupField(data, prefix, 'IsPercentageOverride')
  // Needs the reps and RPE after their steps: 3 reps less 2 at RPE 8 read the chart at 1 rep,
  // 91.65 %. Where the chart has no cell, as for -1 reps, the stored percentage stays.
  const percentage = reps.map((count, index) => {
    const base = stored[index]
    if (isOverride && base !== undefined) return clamp(base + loadStep, 0.3, 1)
    const cell = ModernizedRPEChart[count]?.[rpe[index] ?? rpe[0] ?? NaN]
    return cell === undefined ? (base ?? stored[0] ?? 0) : cell / 100
  })
  return { ...value, data: { ...data, reps, rpe, percentage } }
}
