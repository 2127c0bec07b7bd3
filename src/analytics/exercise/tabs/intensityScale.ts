/**
 * Puts intensities into words, by a list of levels for the chart's axis and a function for single
 * percentages.
 */
export interface ScaleLevel {
  /** Share of the chart's maximum. */
  percentage: number
  label: string
}

export const AREA_CHART_Y_AXIS_DESCRIPTION_LABELS: readonly ScaleLevel[] = [
  { percentage: 0.6, label: 'Practice' },
  { percentage: 0.7, label: 'Low' },
  { percentage: 0.8, label: 'Moderate' },
  { percentage: 0.9, label: 'High' },
  { percentage: 1, label: 'Very High' },
]

/** A relative intensity in words. */
export function getScaleLabel(percent: number): string {
  // Bounds rise, so the first match decides: 60.1 passes 60 and becomes "Low".
  if (percent <= 60) return 'Very Low'
  if (percent <= 70) return 'Low'
  if (percent <= 80) return 'Moderate'
  return percent <= 90 ? 'High' : 'Very High'
}
