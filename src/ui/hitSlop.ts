/** Extends a small control's touch area by `n` points on every side. */
export const hitSlop = (n: number) => ({ top: n, left: n, bottom: n, right: n })

export const DEFAULT_HIT_SLOP_VALUE = 10
export const DEFAULT_HIT_SLOP = hitSlop(DEFAULT_HIT_SLOP_VALUE)
