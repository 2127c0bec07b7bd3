import { DELOAD_RATING } from '#/engine/readiness'

/** A lift's rating, 0 to 4 or `DELOAD_RATING`, and whether its deload is switched on. */
export interface Override {
  rating: number
  isDeload: boolean
}

/** The slider counts from 1. */
const DELOAD_POSITION = DELOAD_RATING + 1

const positionTexts = [
  '1 - Low Readiness',
  '2 - Below Average',
  '3 - Average',
  '4 - Above Average',
  '5 - High Readiness',
  'Trigger Deload',
]

export const getPosition = ({ rating, isDeload }: Override): number =>
  isDeload ? DELOAD_POSITION : rating + 1

export const describeOverride = (override: Override): string | undefined =>
  override.isDeload ? 'Deload triggered for today' : positionTexts[getPosition(override) - 1]

export function moveSlider(override: Override, position: number): Override {
  if (override.isDeload) return override
  return { rating: position - 1, isDeload: position === DELOAD_POSITION }
}

/** Switched off, the rating stays where the deload has put it, until the slider is moved. */
export const toggleDeload = ({ rating }: Override, isDeload: boolean): Override => ({
  rating: isDeload ? DELOAD_RATING : rating,
  isDeload,
})
