import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'

const ASPECT_RATIO = 7

const LETTERS =
  'M0 0h17v4h-6.5v14h-4V4H0zM47 0h4.6l5 12.3 5-12.3h4.6l-7.4 18h-4.4zM72.5 0h9.8a5.6 5.6 0 0 1 2.3 10.7L89 18h-4.7l-4-6.8h-3.8V18h-4zM76.5 4v3.4h5.5a1.7 1.7 0 0 0 0-3.4zM96 0h4v18h-4zM109 0h4l9 11.6V0h4v18h-4L113 6.4V18h-4z'

const PLATE = 'M32 0a9 9 0 1 0 0 18a9 9 0 0 0 0-18zM32 5.2a3.8 3.8 0 1 1 0 7.6a3.8 3.8 0 0 1 0-7.6z'

type LogoProps = {
  height: number
  /** Colour of the letters, for places where the picture lies on a photo or on a fixed colour. */
  color?: string
}

/** The app's name, with a weight plate for its O. */
export function Logo({ height, color }: LogoProps) {
  const { colors } = useAppTheme()
  return (
    <Svg
      viewBox="0 0 126 18"
      width={height * ASPECT_RATIO}
      height={height}
      role="img"
      accessibilityLabel="Tovrin"
    >
      <Path d={LETTERS} fill={color ?? colors.onSurface} fillRule="evenodd" />
      <Path d={PLATE} fill={colors.primary} fillRule="evenodd" />
    </Svg>
  )
}
