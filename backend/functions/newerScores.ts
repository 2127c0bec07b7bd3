import { getSlotKey } from '#/engine/dayEntries'
import { createWeeklyReadiness, getDailyScores } from '#/engine/checkin/weeklyReadiness'
import { getOrvaneSetValues } from '#/engine/newer/orvaneLift'
import { findReadiness } from '#/engine/older/liftSettings'
import { getFinalScores, type AdjustmentValues } from '#/engine/readiness'
import type { SlotKey, SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay, ProgramWeek } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import { getEffortAdjustment } from './loggedEffort'
import { pathOf } from './programDocuments'
import { readDays, type Scores, type StoredProgram } from './storedProgram'
import type { FunctionContext } from './types'

// How a week of the newer engine went, by its sets. It plans hard ones, too: whoever did them as told keeps their plan.

const LIFTS = { SQ: 'squat', BN: 'bench', DL: 'deadlift' } as const
const AS_PLANNED = 3

export async function judgeNewerWeek(
  context: FunctionContext,
  { cycleStructure: { cycleStructure } }: StoredProgram,
  week: ProgramWeek,
): Promise<Scores> {
  const { blockType, mainLiftsReport } = week
  const trained = (await readDays(context, week)).filter(({ status }) => status === 'complete')
  const slots = new Set(
    trained.flatMap(({ mainLifts = [] }) => mainLifts.flatMap(lift => getSlotKey(lift) ?? [])),
  )
  const readSlot = async (slot: SlotKey) => {
    const path = pathOf(context, `blockPreferences/${getBlockTypeFromWeek(blockType)}/slots/${slot}`)
    return [slot, (await context.db.get(path)) as SlotPreferences | undefined] as const
  }
  const preferences = new Map(await Promise.all([...slots].map(readSlot)))

  const judgeDay = ({ mainLifts = [], readiness }: ProgramDay): Scores => {
    const values: AdjustmentValues = { squat: {}, bench: {}, deadlift: {}, upperPull: {} }
    mainLifts.forEach((lift, index) => {
      const { movement } = lift.exercise
      const name = LIFTS[movement as keyof typeof LIFTS]
      if (!name) return
      const { sets } = getOrvaneSetValues({
        lift,
        preferences: preferences.get(getSlotKey(lift)!),
        readiness: findReadiness(movement, readiness),
        blockType,
        cycleStructure,
      })
      values[name][index] = getEffortAdjustment(sets, lift.performance)
    })
    return getFinalScores({}, values, false).finalScore
  }
  return createWeeklyReadiness({
    ...getDailyScores(trained.map(judgeDay)),
    squatReport: mainLiftsReport?.squat ?? AS_PLANNED,
    benchReport: mainLiftsReport?.bench ?? AS_PLANNED,
    deadliftReport: mainLiftsReport?.deadlift ?? AS_PLANNED,
    upperPullReport: AS_PLANNED,
  })
}
