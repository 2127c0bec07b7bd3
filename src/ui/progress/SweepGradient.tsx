import { G, Path } from 'react-native-svg'
import { mix } from '#/theme/color'

interface SweepGradientProps {
  cx: number
  cy: number
  radius: number
  /** At the top; from there the colour turns clockwise into `endColor`. */
  startColor: string
  endColor: string
}

const SLICES = 120
const TURN = 2 * Math.PI
/** Neighbours overlap a little, or the ground would shine through between them. */
const OVERLAP = 0.01

/** A disc whose colour changes with the angle, which SVG has no gradient for. */
export function SweepGradient({ cx, cy, radius, startColor, endColor }: SweepGradientProps) {
  const pointAt = (angle: number) =>
    `${(cx + radius * Math.sin(angle)).toFixed(2)} ${(cy - radius * Math.cos(angle)).toFixed(2)}`
  const slice = (index: number) => {
    const from = (index / SLICES) * TURN
    const to = Math.min(TURN, ((index + 1) / SLICES) * TURN + OVERLAP)
    return `M${cx} ${cy}L${pointAt(from)}L${pointAt(to)}Z`
  }
  return (
    <G>
      {Array.from({ length: SLICES }, (_, index) => (
        <Path key={index} d={slice(index)} fill={mix(1 - index / (SLICES - 1), startColor, endColor)} />
      ))}
    </G>
  )
}
