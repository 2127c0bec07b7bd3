import type { DimensionValue } from 'react-native'

/** Tells a screen reader how far a bar has come. A length in points says nothing of the whole. */
export function progressRole(progress: DimensionValue) {
  const percent = typeof progress === 'string' ? parseFloat(progress) : NaN
  if (!Number.isFinite(percent)) return {}
  return {
    role: 'progressbar',
    'aria-label': 'Progress',
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(percent),
  } as const
}
