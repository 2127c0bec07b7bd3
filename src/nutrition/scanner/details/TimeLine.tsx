/*
 * Turns a scroll position into a time of day and back. A scroll reports a new timestamp as soon as
 * another mark is nearest to the marker; a timestamp changed from elsewhere moves the line
 * instead. A ref remembers at which mark the line stands, which keeps these two directions from
 * answering each other. Marks are counted from midnight in quarter hours, and each is equally
 * wide, so offset and mark differ only by a factor.
 */
import { useEffect, useRef } from 'react'
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { LabelSmallText } from '#/theme/Text'
import { adjustable } from '#/ui/sliders/adjustable'
import { formatMealTime } from '../../time/mealTime'
import { getMark, MARKS, moveToMark } from './mealTimestamp'

const TIME_LINE_HEIGHT = 40
/**
 * The factor between mark and offset: 9:15 is mark 37 and lies at 37 × 24 = 888. Snapping, padding
 * and rounding all rely on it.
 */
const TIME_LINE_ITEM_WIDTH = 24
const DOT = 20

interface TimeLineProps {
  timestamp: number
  onChangeTimestamp: (timestamp: number) => void
  width: number
  /** Where the marker stands, which reaches up to the time above. */
  markerX: number
  gapAbove: number
}

/** A day's quarter hours, scrolled under a fixed marker. */
export function TimeLine({ timestamp, onChangeTimestamp, width, markerX, gapAbove }: TimeLineProps) {
  const line = useRef<ScrollView>(null)
  // The mark to which the line was last moved, by code or by finger. No mark is -1, so the first
  // effect always places the line.
  const standing = useRef(-1)
  const mark = getMark(timestamp)
  // Padding that puts the middle of the first mark under the marker at offset 0; the right side
  // does the same for the last one. With a width of 360 and the marker at 180 both are 168, and
  // the line ends at offset 2280, which is mark 95.
  const left = markerX - TIME_LINE_ITEM_WIDTH / 2

  // Without animation: the marks on the way would count as chosen.
  const showTime = () => {
    standing.current = mark
    line.current?.scrollTo({ x: mark * TIME_LINE_ITEM_WIDTH, animated: false })
  }
  // Runs after each render, but moves the line only if the time was changed from outside, as by
  // "Now". After a scroll by finger the ref already holds the new mark, and the line is left
  // alone.
  useEffect(() => {
    if (standing.current !== mark) showTime()
  })
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!line.current) return // removed while it moved: a browser then reports its beginning
    // The nearest mark counts: offset 899 still gives 37, while 900 gives 38.
    const next = Math.round(nativeEvent.contentOffset.x / TIME_LINE_ITEM_WIDTH)
    // Many events arrive within one mark, and only a change is passed on. Offsets beyond the ends,
    // which would give -1 or 96, are dropped, as they would lead into another day.
    if (next === mark || next < 0 || next >= MARKS) return
    // Has to come before the call below: the render that it causes would otherwise find an old
    // mark here and set the line, pulling it from under the finger.
    standing.current = next
    onChangeTimestamp(moveToMark(timestamp, next))
  }

  return (
    <View
      {...adjustable({
        label: 'Time',
        min: 0,
        max: MARKS - 1,
        step: 1,
        value: mark,
        // Leaves the ref as it is, so that the effect scrolls the line to the new mark.
        onValueChange: next => onChangeTimestamp(moveToMark(timestamp, next)),
      })}
      aria-valuetext={formatMealTime(new Date(timestamp))}
      style={styles.line}
    >
      <CurrentTimeIndicator x={markerX} gapAbove={gapAbove} />
      <ScrollView
        ref={line}
        horizontal
        tabIndex={-1}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        decelerationRate="fast"
        snapToInterval={TIME_LINE_ITEM_WIDTH}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onContentSizeChange={showTime}
        style={[webSnap.line, { scrollPaddingLeft: left } as ViewStyle]}
        contentContainerStyle={{ paddingLeft: left, paddingRight: width - left - TIME_LINE_ITEM_WIDTH }}
      >
        {marks}
      </ScrollView>
    </View>
  )
}

// A browser snaps by these styles, which phones ignore; they have `snapToInterval`.
const webSnap = {
  line: { scrollSnapType: 'x mandatory' },
  mark: { scrollSnapAlign: 'start' },
} as Record<string, ViewStyle>

function TimeLineItem({ mark }: { mark: number }) {
  const { colors } = useAppTheme()
  // Whole for every fourth mark, which gets a number instead of a stroke. Mark 52 is hour 13 and
  // reads 1; marks 0 and 48 leave no remainder and read 12AM and 12PM. Among the strokes, half
  // hours have even marks and are longer.
  const hour = mark / 4
  return (
    <View style={[styles.mark, webSnap.mark]}>
      {Number.isInteger(hour) ? (
        <LabelSmallText numberOfLines={1} allowFontScaling={false} style={styles.hour}>
          {hour % 12 || (hour ? '12PM' : '12AM')}
        </LabelSmallText>
      ) : (
        <View style={{ width: 1, height: mark % 2 ? 5 : 8, backgroundColor: colors.onSurfaceVariant }} />
      )}
    </View>
  )
}

/**
 * Built once, when the module loads. As the elements stay the same, React can skip all 96 of them
 * in the renders that scrolling causes.
 */
const marks = Array.from({ length: MARKS }, (_, mark) => <TimeLineItem key={mark} mark={mark} />)

/**
 * Touches pass through to the line below it. The stroke begins `gapAbove` over the line and
 * reaches 10 into it, so the dot of 20 ends up in the middle of the height of 40.
 */
function CurrentTimeIndicator({ x, gapAbove }: { x: number; gapAbove: number }) {
  const { colors } = useAppTheme()
  const fill = { backgroundColor: colors.secondary }
  return (
    <View pointerEvents="none" style={[styles.indicator, { left: x - DOT / 2, top: -gapAbove }]}>
      <View style={[styles.indicatorLine, fill, { height: gapAbove + (TIME_LINE_HEIGHT - DOT) / 2 }]} />
      <View style={[styles.dot, fill]} />
    </View>
  )
}

/**
 * The negative margins of `hour` let a label such as 12AM be wider than its mark.
 */
const styles = StyleSheet.create({
  line: { height: TIME_LINE_HEIGHT },
  mark: {
    width: TIME_LINE_ITEM_WIDTH,
    height: TIME_LINE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hour: { overflow: 'visible', marginHorizontal: -8 },
  indicator: { position: 'absolute', alignItems: 'center', width: DOT },
  indicatorLine: { width: 1 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
})
