import { getSlotKey } from '#/engine/dayEntries'
import { createWeeklyReadiness } from '#/engine/checkin/weeklyReadiness'
import { readLoggedSets } from '#/engine/loggedSets'
import { getOrvaneSetValues } from '#/engine/newer/orvaneLift'
import { findReadiness } from '#/engine/older/liftSettings'
import { average, clamp } from '#/model/numberLists'
import type { MainMovementCode, OrvaneSetValue, SlotKey, SlotPreferences } from '#/model/slotTypes'
import type { ProgramDayLift, ProgramWeek } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import { pathOf } from './programDocuments'
import { readDays, type Scores, type StoredProgram } from './storedProgram'
import type { FunctionContext } from './types'

// How a week of the newer engine went, by its sets. It plans hard ones, too: whoever did them as told keeps their plan.

const AS_PLANNED = 3
/** Of RPE, for one of the score. Sets that were on average more than half of it too hard cost the lift a set. */
const POINTS_A_SCORE = 4

/** How far a value lies outside what was planned. */
const getDistance = (value: number, planned: readonly number[]): number =>
  value - clamp(value, Math.min(...planned), Math.max(...planned))

/** By how many points of RPE each logged set was harder than planned. A missing rep would have been one more. */
const getExcesses = (sets: readonly OrvaneSetValue[], { performance }: ProgramDayLift): number[] =>
  [...readLoggedSets(performance)].flatMap(([number, { reps, rpe }]) => {
    const { reps: plannedReps = [], rpe: plannedRpe = [] } = sets[number - 1]?.data ?? {}
    if (!rpe || !plannedRpe.length) return []
    const isOpen = plannedReps.includes(-1)
    return getDistance(rpe, plannedRpe) - (isOpen ? 0 : getDistance(reps, plannedReps))
  })

export async function judgeNewerWeek(
  context: FunctionContext,
  { cycleStructure: { cycleStructure } }: StoredProgram,
  week: ProgramWeek,
): Promise<Scores> {
  const { blockType, mainLiftsReport } = week
  const days = await readDays(context, week)
  const slots = new Set(
    days.flatMap(({ mainLifts = [] }) => mainLifts.flatMap(lift => getSlotKey(lift) ?? [])),
  )
  const readSlot = async (slot: SlotKey) => {
    const path = pathOf(context, `blockPreferences/${getBlockTypeFromWeek(blockType)}/slots/${slot}`)
    return [slot, (await context.db.get(path)) as SlotPreferences | undefined] as const
  }
  const preferences = new Map(await Promise.all([...slots].map(readSlot)))

  const judge = (movement: MainMovementCode): number[] => {
    const excesses = days.flatMap(({ mainLifts = [], readiness }) =>
      mainLifts
        .filter(({ exercise }) => exercise.movement === movement)
        .flatMap(lift => {
          const { sets } = getOrvaneSetValues({
            lift,
            preferences: preferences.get(getSlotKey(lift)!),
            readiness: findReadiness(movement, readiness),
            blockType,
            cycleStructure,
          })
          return getExcesses(sets, lift)
        }),
    )
    return [excesses.length ? AS_PLANNED - average(excesses) / POINTS_A_SCORE : AS_PLANNED]
  }
  return createWeeklyReadiness({
    squatReadiness: judge('SQ'),
    benchReadiness: judge('BN'),
    deadliftReadiness: judge('DL'),
    upperPullReadiness: [AS_PLANNED],
    squatReport: mainLiftsReport?.squat ?? AS_PLANNED,
    benchReport: mainLiftsReport?.bench ?? AS_PLANNED,
    deadliftReport: mainLiftsReport?.deadlift ?? AS_PLANNED,
    upperPullReport: AS_PLANNED,
  })
}
