/** Where the values from `min` to `max` lie on a way of `travel` points. */
interface GradedScale {
  min: number
  max: number
  travel: number
}

const clamp = (value: number, max: number) => {
  'worklet'
  return Math.min(max, Math.max(0, value))
}

/** A value outside the scale stands at its nearer end, and what is no number at the start. */
export function thumbPosition(value: number, { min, max, travel }: GradedScale) {
  'worklet'
  return clamp(((value - min) / (max - min)) * travel || 0, travel)
}

export function movedThumb(origin: number, distance: number, { travel }: GradedScale) {
  'worklet'
  return clamp(origin + distance, travel)
}

/** The value under the thumb, with a `step` the nearest of its multiples. */
export function gradedValue(position: number, { min, max, travel }: GradedScale, step?: number) {
  'worklet'
  const value = travel > 0 ? min + (position / travel) * (max - min) : min
  // 3 × 0.1 is 0.30000000000000004: the noise doesn't belong to the value.
  return step ? Number((Math.round(value / step) * step).toPrecision(12)) : value
}
