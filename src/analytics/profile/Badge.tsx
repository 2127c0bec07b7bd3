import { Path, Svg } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'

/** A shield with a star in the colour of a strength level. Its edge keeps it in sight on any ground. */
export function Badge({ color, size = 18 }: { color: string; size?: number }) {
  const { colors } = useAppTheme()
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path
        d="M12 1.5l9 3v7c0 5.3-3.6 9.3-9 11c-5.4-1.7-9-5.7-9-11v-7z"
        fill={color}
        stroke={colors.outline}
        strokeWidth={1}
      />
      <Path
        d="M12 6.5l1.6 3.4l3.7.5l-2.7 2.6l.7 3.7L12 14.9l-3.3 1.8l.7-3.7l-2.7-2.6l3.7-.5z"
        fill="#FFFFFF"
        fillOpacity={0.9}
        stroke="#000000"
        strokeOpacity={0.25}
        strokeWidth={0.5}
      />
    </Svg>
  )
}
