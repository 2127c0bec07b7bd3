import { WEEK_DAYS } from '#/model/trainingDays'
import { spacing } from '#/theme/spacing'
import { useScreen } from '#/ui/platform/screen'

/** Between the first and the last day's middle and the graphs' sides. */
const SIDE = spacing.xl
const LAST_DAY = WEEK_DAYS.length - 1

/** The columns of a week's days. The main lifts and the accessories below them share these. */
export function useGraphSizes() {
  const width = useScreen().width - 2 * spacing.m
  const barWidth = (width - 60) / WEEK_DAYS.length
  return {
    width,
    barWidth,
    /** The left edge of the first day's bar. */
    firstBar: SIDE + 1 - barWidth / 2,
    dayDistance: (width - 2 * SIDE - 1) / LAST_DAY,
  }
}
