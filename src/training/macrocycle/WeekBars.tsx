/*
 * Draws one row of bars, standing on the middle line or hanging from it. Each point's value is
 * scaled to a height by fillOf, and isViewed together with the colour hook decides how it stands
 * out. The row as a whole rises once when its points arrive, while later changes of height and
 * colour run on the single bars.
 */
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { fillOf, isViewed, type MacrocycleGraphPoint } from './macrocyclePoints'
import { useBarColor } from './useBarColor'

/**
 * The chart gives its axis labels this height too, so labels and rows stay in line.
 */
export const BARS_HEIGHT = 50
const CORNER = 3.5
/** Of a week's place in the row, in percent. */
const BAR_SHARE = 60

interface WeekBarsProps {
  points: readonly MacrocycleGraphPoint[]
  range: readonly [lowest: number, highest: number]
  activeWeek: number
  focusedBlock?: string
  /** From the line above, and paler. */
  isHanging?: boolean
}

export function WeekBars({ points, range, activeWeek, focusedBlock, isHanging = false }: WeekBarsProps) {
  const getColor = useBarColor(focusedBlock)
  // The animation is set only once there are points; on an empty row it would run out before any
  // bar could be seen.
  return (
    <Animated.View
      style={[
        styles.row,
        isHanging ? styles.hanging : styles.standing,
        points.length > 0 && (isHanging ? riseSlowly : rise),
      ]}
    >
      {points.map(point => {
        // The viewed week also gets more opacity in the hanging row, 0.5 against 0.38.
        const isStrong = isViewed(point, activeWeek, points.length)
        // Eight bars are 60 / 8 = 7.5% wide each, and the free 40% is spread around them. A height
        // of at least 7, twice the corner, keeps a value at the bottom of the range visible. The
        // key is the place, so a new value changes the bar that is there.
        return (
          <Bar
            key={point.x}
            width={`${BAR_SHARE / points.length}%`}
            height={Math.max(2 * CORNER, fillOf(point.y, range) * BARS_HEIGHT)}
            backgroundColor={getColor(point, isStrong)}
            opacity={isHanging ? (isStrong ? 0.5 : 0.38) : 1}
          />
        )
      })}
    </Animated.View>
  )
}

interface BarProps {
  width: `${number}%`
  height: number
  backgroundColor: string
  opacity: number
}

/** It grows from the height that it had, and changes its colour on the way. */
const Bar = ({ width, height, backgroundColor, opacity }: BarProps) => (
  <Animated.View style={[styles.bar, changes, { width, height, backgroundColor, opacity }]} />
)

/**
 * Width and opacity are not listed, so they change at once.
 */
const changes = {
  transitionProperty: ['height' as const, 'backgroundColor' as const],
  transitionDuration: 200,
}

/** All bars rise together when they first appear. */
const rise = {
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationDuration: 1000,
  animationTimingFunction: 'ease-out' as const,
}
const riseSlowly = { ...rise, animationDuration: 2000 }

/**
 * Each row scales from the edge at the middle line, so the two grow away from each other.
 */
const styles = StyleSheet.create({
  row: { height: BARS_HEIGHT, flexDirection: 'row', justifyContent: 'space-around' },
  standing: { alignItems: 'flex-end', paddingBottom: 1, transformOrigin: 'bottom' },
  hanging: { alignItems: 'flex-start', paddingTop: 1, transformOrigin: 'top' },
  bar: { borderRadius: CORNER },
})
