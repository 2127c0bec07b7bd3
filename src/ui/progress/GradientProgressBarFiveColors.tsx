/*
 * Fills the gradient bar with five evenly spaced colours, each of which a caller can replace
 * alone.
 */
import { GradientProgressBar, type GradientProgressBarProps } from './GradientProgressBar'

/**
 * `gradient` and `ringColor` are left out because the component sets both itself, after spreading
 * the other props.
 */
interface GradientProgressBarFiveColorsProps extends Pick<
  GradientProgressBarProps,
  'height' | 'progress' | 'style'
> {
  color1?: string
  color2?: string
  color3?: string
  color4?: string
  color5?: string
}

export const GradientProgressBarFiveColors = ({
  color1 = '#5076d6',
  color2 = '#50d655',
  color3 = '#bfcb38',
  color4 = '#9c6c0e',
  color5 = '#690000',
  ...bar
}: GradientProgressBarFiveColorsProps) => (
  <GradientProgressBar
    {...bar}
    ringColor="background"
    gradient={{
      angle: 90,
      colors: [color1, color2, color3, color4, color5],
      locations: [0, 0.25, 0.5, 0.75, 1],
    }}
  />
)
