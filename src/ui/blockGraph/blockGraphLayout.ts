import { spacing } from '#/theme/spacing'

export const BAR_HEIGHT = 20
const ROW_GAP = spacing.xs
const COLUMN_GAP = spacing.s

/** Columns of chips on a common ground line, with an empty row above the tallest. */
export function blockGraphLayout(columns: readonly { exercises: readonly unknown[] }[], width: number) {
  const count = Math.max(1, columns.length)
  const barWidth = (width - (count - 1) * COLUMN_GAP) / count
  const rows = Math.max(0, ...columns.map(({ exercises }) => exercises.length)) + 1
  const rowHeight = BAR_HEIGHT + ROW_GAP
  return {
    barWidth,
    height: rowHeight * rows,
    x: (column: number) => column * (barWidth + COLUMN_GAP),
    /** The top of a column's chip, counted from above. */
    y: (column: number, chip: number) =>
      (rows - (columns[column]?.exercises.length ?? 0) + chip) * rowHeight + ROW_GAP,
  }
}
