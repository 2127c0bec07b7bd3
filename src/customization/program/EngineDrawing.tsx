/*
 * Draws a small picture of an engine: a curve with three dots for 'orvane', four rising bars
 * otherwise. A bar's top goes up by the same 7 that its height grows, so the feet stay level at
 * 46: the last one starts at 14 and is 32 high.
 */
import { Circle, Path, Rect, Svg } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import type { Engine } from './engines'

/**
 * Equal to the side of the `viewBox`, so one unit of the drawing is one of the layout. Another
 * size scales the picture as a whole.
 */
const SIZE = 56

/** The newer engine bends its load to the lifter; the first one climbs in even steps. */
export function EngineDrawing({ engine }: { engine: Engine }) {
  const { colors } = useAppTheme()
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 56 56" fill="none">
      <Rect width={56} height={56} rx={14} fill={colors.surfaceContainerHigh} />
      {engine === 'orvane' ? (
        <>
          <Path
            d="M9 41c6 0 7-14 13-14s6 8 12 8s7-21 13-21"
            stroke={colors.primary}
            strokeWidth={3.5}
            strokeLinecap="round"
          />
          <Circle cx={22} cy={27} r={3.5} fill={colors.onSurface} />
          <Circle cx={34} cy={35} r={3.5} fill={colors.onSurface} />
          <Circle cx={47} cy={14} r={3.5} fill={colors.onSurface} />
        </>
      ) : (
        [0, 1, 2, 3].map(step => (
          <Rect
            key={step}
            x={10 + 9.5 * step}
            y={35 - 7 * step}
            width={7}
            height={11 + 7 * step}
            rx={2}
            fill={step === 3 ? colors.primary : colors.onSurfaceVariant}
          />
        ))
      )}
    </Svg>
  )
}
