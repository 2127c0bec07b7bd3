export const MARKER_SIZE = 2
const EDGE_PADDING = MARKER_SIZE

export const THUMB_INNER_CIRCLE_SIZE = 20
/** Of the halo, and the height of the row in which the slider lies. */
export const THUMB_OUTER_CIRCLE_SIZE = 40
export const THUMB_CALLOUT_HEIGHT = 34
export const THUMB_CALLOUT_CIRCLE_GAP = 0.75 * THUMB_INNER_CIRCLE_SIZE

/** The free space between two neighbouring tick marks. */
export const calculateGap = (trackWidth: number, max: number, min: number) =>
  (trackWidth - 2 * EDGE_PADDING - (max - min + 1) * MARKER_SIZE) / (max - min)

/** The left edge of a value's tick mark. */
export const calculatePosition = (value: number, min: number, gap: number) =>
  EDGE_PADDING + (value - min) * (gap + MARKER_SIZE)

const calculateValue = (position: number, min: number, gap: number) =>
  min + (position - EDGE_PADDING) / (gap + MARKER_SIZE)

export const round = (x: number) => Math.round(x)

/** The value that a tap at `x` picks, also on a track so narrow that its last half gap holds several. */
export const pickedValue = (x: number, { min, max, gap }: { min: number; max: number; gap: number }) =>
  Math.min(max, Math.max(min, round(calculateValue(x, min, gap))))
