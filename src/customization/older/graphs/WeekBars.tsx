/*
 * Draws the week as stacked bars over a row of round day buttons. One scale, from sets to height,
 * places the lines, segments and totals, so they agree with each other. Bars and buttons are
 * positioned by the same first offset and day distance, which keeps each letter under its bar.
 * Collapsing doesn't remove anything: the same views get new heights and opacities, and the
 * transitions carry them there.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { Weekday } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactRounded, SFMono } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { GRAPH_COLORS } from './graphColors'
import { useGraphSizes } from './graphSizes'
import type { MainLiftBar, MainLiftSegment } from './mainLifts'

/** Of the graph's height to its width. */
const SHAPE = 89 / 182
/**
 * Lower than the expanded shape: at a width of 364 the whole comes to 114 instead of 178.
 */
const COLLAPSED_SHAPE = 57 / 182
/** Above a segment. */
const GAP = 3
/** Above the highest bar, for its total. */
const ROOM = 1.2
/**
 * Used for the lines and for segments that don't belong to the chosen lift.
 */
const FADED = 0.38

interface WeekBarsProps {
  bars: readonly MainLiftBar[]
  /** Its segments stand out. */
  movementCode: string
  /** Bars of one height, without numbers. */
  isCollapsed: boolean
  /**
   * Gets the bar's weekday, whether or not it is a training day now.
   */
  onDayPress: (day: Weekday) => void
}

/** The week's sessions, a bar for each day. A press on a day's letter takes it in or out. */
export function WeekBars({ bars, movementCode, isCollapsed, onDayPress }: WeekBarsProps) {
  // Shared measures: bar number `index` starts at `firstBar + index * dayDistance`.
  const { width, barWidth, firstBar, dayDistance } = useGraphSizes()
  const labelSize = 0.85 * barWidth
  const gap = isCollapsed ? spacing.m : spacing.sm
  // The shape covers the graph, the gap and the row of letters, which is `labelSize + 2` high.
  // Both are taken off here, so the parts add up to the intended height.
  const height = width * (isCollapsed ? COLLAPSED_SHAPE : SHAPE) - 2 - labelSize - gap
  // With 20 sets on the fullest day this is 24, which leaves room for the total above its bar. It
  // is also the number of lines, one for each set.
  const most = Math.round(ROOM * Math.max(...bars.map(({ total }) => total)))
  // At a height of 120 and 24 sets, each set takes 5. In a week without sets `most` is 0, and
  // dividing by 1 instead avoids NaN.
  const toHeight = (sets: number) => (height * sets) / (most || 1)
  return (
    <View>
      <Animated.View style={[glide, { height, marginBottom: gap }]}>
        {Array.from({ length: most }, (_, sets) => (
          <Line key={sets} bottom={toHeight(sets)} isHidden={isCollapsed} />
        ))}
        {bars.map((bar, index) => (
          <Bar
            key={bar.day}
            {...{ bar, most, toHeight, movementCode, isCollapsed }}
            place={{ width: barWidth, left: firstBar + index * dayDistance }}
          />
        ))}
      </Animated.View>
      <View style={{ height: labelSize + 2 }}>
        {bars.map((bar, index) => (
          <DayButton
            key={bar.day}
            bar={bar}
            size={labelSize}
            left={firstBar + index * dayDistance + (barWidth - labelSize) / 2}
            onPress={() => onDayPress(bar.day)}
          />
        ))}
      </View>
    </View>
  )
}

/** Counts the sets behind the bars. */
function Line({ bottom, isHidden }: { bottom: number; isHidden: boolean }) {
  // A hidden line stays mounted at zero opacity, so it can fade in and out.
  const { colors } = useAppTheme()
  return (
    <Animated.View
      style={[
        styles.line,
        rise,
        { bottom, backgroundColor: colors.outlineVariant, opacity: isHidden ? 0 : FADED },
      ]}
    />
  )
}

interface BarProps extends Pick<WeekBarsProps, 'movementCode' | 'isCollapsed'> {
  bar: MainLiftBar
  /** Of sets that the graph has room for. */
  most: number
  /**
   * Handed down from the graph, so that a bar can't use a scale other than that of the lines.
   */
  toHeight: (sets: number) => number
  place: { width: number; left: number }
}

/** A day's lifts, one upon the other, and its total. */
function Bar({ bar: { segments, total }, most, toHeight, movementCode, isCollapsed, place }: BarProps) {
  // Collapsed, the segments share the full height equally: three of them get 8 each when `most` is
  // 24. The real quantities still go to the segments as their numbers.
  const sets = segments.map(({ quantity }) => (isCollapsed ? most / segments.length : quantity))
  // Sums the segments before this one: with 4, 3 and 2 sets, the third starts at 7.
  const below = (index: number) => sets.slice(0, index).reduce((sum, each) => sum + each, 0)
  // Segments are keyed by position, as a day can hold the same lift twice.
  return (
    <View style={[styles.bar, place]}>
      {segments.map((segment, index) => (
        <Segment
          key={index}
          segment={segment}
          bottom={toHeight(below(index))}
          height={toHeight(sets[index]!)}
          isChosen={!isCollapsed && segment.movementCode === movementCode}
          isNumbered={!isCollapsed}
        />
      ))}
      <Animated.View
        aria-hidden={isCollapsed}
        style={[
          styles.total,
          rise,
          { bottom: toHeight(isCollapsed ? most : total), opacity: isCollapsed ? 0 : 1 },
        ]}
      >
        <Text allowFontScaling={false} semanticColor="onSurfaceVariant" style={styles.number}>
          {total}
        </Text>
      </Animated.View>
    </View>
  )
}

interface SegmentProps {
  segment: MainLiftSegment
  bottom: number
  /**
   * The full share of the scale, before the gap is taken off.
   */
  height: number
  isChosen: boolean
  isNumbered: boolean
}

function Segment({
  segment: { movementCode, quantity },
  bottom,
  height,
  isChosen,
  isNumbered,
}: SegmentProps) {
  const { colors } = useAppTheme()
  // A code without a graph colour falls back to a neutral one.
  const backgroundColor = colors[GRAPH_COLORS[movementCode] ?? 'onSurfaceVariant']
  // The gap comes off the top while the bottom stays on the scale. The limit at zero keeps a very
  // low segment from getting a negative height.
  return (
    <Animated.View style={[styles.segment, grow, { bottom, height: Math.max(0, height - GAP) }]}>
      <Animated.View style={[styles.ground, glide, { backgroundColor, opacity: isChosen ? 1 : FADED }]} />
      <Animated.View aria-hidden={!isNumbered} style={[glide, { opacity: isNumbered ? 1 : 0 }]}>
        <Text
          allowFontScaling={false}
          semanticColor={isChosen ? 'white100' : 'onSurface'}
          style={styles.number}
        >
          {quantity}
        </Text>
      </Animated.View>
    </Animated.View>
  )
}

interface DayButtonProps {
  bar: MainLiftBar
  size: number
  /**
   * Centres the button under the bar: for a bar 40 wide the button is 34, and starts 3 further in.
   */
  left: number
  onPress: () => void
}

function DayButton({ bar: { day, isTrainingDay }, size, left, onPress }: DayButtonProps) {
  // Half the size as radius makes the button a circle, and the colours are inverted on training
  // days.
  const { colors } = useAppTheme()
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={day}
      aria-checked={isTrainingDay}
      onPress={onPress}
      style={[
        styles.day,
        { left, width: size, height: size, borderRadius: size / 2 },
        isTrainingDay
          ? { backgroundColor: colors.inverseSurface, borderColor: colors.inverseSurface }
          : { backgroundColor: colors.surfaceContainerHighest, borderColor: colors.black10 },
      ]}
    >
      <Text
        allowFontScaling={false}
        semanticColor={isTrainingDay ? 'inverseOnSurface' : 'onSurface'}
        style={[styles.letter, { fontSize: 0.45 * size }]}
      >
        {day[0]!.toUpperCase()}
      </Text>
    </Touchable>
  )
}

/**
 * Only these properties glide. A segment's colour isn't among them and changes at once, while its
 * opacity fades.
 */
const glide = {
  transitionProperty: ['bottom' as const, 'height' as const, 'marginBottom' as const, 'opacity' as const],
  transitionDuration: 350,
  transitionTimingFunction: 'ease-in-out' as const,
}
/** What is new comes up from the ground. */
const rise = { ...glide, animationName: { from: { bottom: 0 } }, animationDuration: 350 }
/**
 * The new `animationName` must follow the spread to replace that of `rise`, so that a segment also
 * grows from no height.
 */
const grow = { ...rise, animationName: { from: { bottom: 0, height: 0 } } }

/**
 * A bar spans the graph from top to bottom, so the `bottom` of its segments and total is measured
 * from the same ground as that of the lines.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', width: '100%', height: 0.5 },
  bar: { position: 'absolute', top: 0, bottom: 0 },
  segment: { position: 'absolute', width: '100%', alignItems: 'center', justifyContent: 'center' },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 4 },
  number: { fontFamily: SFCompactRounded.Semibold600, fontSize: 11, lineHeight: 12, letterSpacing: 0.1 },
  total: { position: 'absolute', width: '100%', alignItems: 'center' },
  day: { position: 'absolute', alignItems: 'center', justifyContent: 'center', borderWidth: 1.333 },
  letter: { fontFamily: SFMono.Semibold600 },
})
