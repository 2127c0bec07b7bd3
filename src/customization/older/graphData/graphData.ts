import type { LayoutDay } from '#/data/dayLayoutRules'
import { getDefaultAccessories } from '#/engine/split/olderAccessories'
import { LAYOUT_DAYS, layOutOlderWeek, type OlderWeekChoices } from '#/engine/split/olderWeek'

/**
 * A week as the graphs draw it, by training day: "SQ 1-4" is the squat's first session, with four sets. Empty when
 * there is no week for the lifter's choices.
 */
export type GraphDays = { readonly [day in LayoutDay]?: readonly string[] } & {
  readonly [total in `${LayoutDay}_totalSets`]?: number
}

export interface GraphData {
  updatedDays: GraphDays
  updatedAccessoryDaysSystemDefault: GraphDays
}

interface Entry {
  label: string
  sets: number
}

const toGraphDays = (week: readonly (readonly Entry[])[] | undefined): GraphDays =>
  Object.fromEntries(
    LAYOUT_DAYS.flatMap((day, index) => {
      if (!week) return []
      const entries = week[index] ?? []
      return [
        [day, entries.map(({ label, sets }) => `${label}-${sets}`)],
        [`${day}_totalSets`, entries.reduce((sum, { sets }) => sum + sets, 0)],
      ]
    }),
  )

const ACCESSORY_SETS = 3

/** The next block's week, with the sets of its average week. */
export function getGraphData(choices: OlderWeekChoices): GraphData {
  const sessions = layOutOlderWeek(choices, ({ MEV, MRV }) => Math.round((MEV + MRV) / 2))
  const accessories = getDefaultAccessories(choices)
  return {
    updatedDays: toGraphDays(
      sessions?.map(day =>
        day.map(({ movement, number, sets }) => ({ label: `${movement} ${number}`, sets })),
      ),
    ),
    updatedAccessoryDaysSystemDefault: toGraphDays(
      accessories?.map(day => day.map(label => ({ label, sets: ACCESSORY_SETS }))),
    ),
  }
}
