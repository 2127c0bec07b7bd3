/*
 * Builds the strip from the program's weeks and its cycle structure, and draws the weeks of each
 * block as one continuous capsule. `useWeekStrip` supplies the scroll view's props, while each
 * piece takes the selected and the current week from the context. A press on a pill goes through
 * `animateToWeek`.
 */
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { selectCycleStructure } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { useScreen } from '#/ui/platform/screen'
import { useWeekStrip } from './useWeekStrip'
import { WeekPill } from './WeekPill'
import {
  BLOCK_GAP,
  getSelectedBy,
  getSelectorWeeks,
  hasNeighbour,
  PILL_HEIGHT,
  PILL_WIDTH,
  WEEK_MARGIN,
  type SelectorWeek,
} from './weekStrip'

/** All weeks of the program in a row. The one that comes to rest in the middle is selected. */
export function WeekSelector() {
  // The side padding lets the first and last pill reach the middle: width / 2 - WEEK_MARGIN -
  // PILL_WIDTH / 2, plus the piece's own margin and half a pill, is exactly width / 2.
  const { width } = useScreen()
  const programWeeks = useTypedSelector(({ firestore }) => firestore.data.programWeeks)
  const weeks = getSelectorWeeks(programWeeks, useTypedSelector(selectCycleStructure))
  const strip = useWeekStrip(weeks)
  return (
    <ScrollView
      {...strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      scrollEventThrottle={16}
      style={[styles.strip, webStrip]}
      contentContainerStyle={{ paddingHorizontal: width / 2 - WEEK_MARGIN - PILL_WIDTH / 2 }}
    >
      {weeks.map((week, index) => (
        <WeekPillContainer key={week.startingWeek} weeks={weeks} weekIndex={index} />
      ))}
    </ScrollView>
  )
}

/** The weeks of a block stand in one capsule; this is a week's piece of it. */
function WeekPillContainer({ weeks, weekIndex }: { weeks: readonly SelectorWeek[]; weekIndex: number }) {
  const { colors } = useAppTheme()
  // Press and selected state both go through `getSelectedBy`, so they agree on which week a pill
  // stands for. The current week is compared with the pill's own number.
  const { activeWeek, currentWeek, animateToWeek } = useActiveWeekContext()
  const week = weeks[weekIndex]!
  // A block of a single week is first and last at once and gets both round ends. The gap is left
  // out after the program's last week, where it would add to the end padding.
  const isLastOfBlock = !hasNeighbour(weeks, weekIndex, 1)
  return (
    <View
      style={[
        styles.piece,
        { backgroundColor: colors.fillSecondary },
        !hasNeighbour(weeks, weekIndex, -1) && styles.first,
        isLastOfBlock && styles.last,
        isLastOfBlock && weekIndex < weeks.length - 1 && styles.beforeNextBlock,
      ]}
    >
      <View style={webSnap}>
        <WeekPill
          week={week}
          isCurrentWeek={week.startingWeek === currentWeek}
          isViewing={getSelectedBy(week) === activeWeek?.startingWeek}
          onPress={() => animateToWeek(getSelectedBy(week))}
        />
      </View>
    </View>
  )
}

// A browser snaps by these styles, which phones ignore; they have `snapToOffsets`.
const webStrip = { scrollSnapType: 'x mandatory' } as ViewStyle
/**
 * Belongs on the view around the pill, not on the piece. Most pieces have a margin on the left
 * only, so their centre lies beside that of the pill.
 */
const webSnap = { scrollSnapAlign: 'center' } as ViewStyle

const CAPSULE_RADIUS = 25

/**
 * The height is that of a pill with the margin above and below, just what a piece takes up. Each
 * piece brings its left margin, and only the last of a block closes the capsule with a right one,
 * so pills within a block stand one margin apart.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: PILL_HEIGHT + 2 * WEEK_MARGIN },
  piece: { paddingVertical: WEEK_MARGIN, paddingLeft: WEEK_MARGIN },
  first: { borderTopLeftRadius: CAPSULE_RADIUS, borderBottomLeftRadius: CAPSULE_RADIUS },
  last: {
    paddingRight: WEEK_MARGIN,
    borderTopRightRadius: CAPSULE_RADIUS,
    borderBottomRightRadius: CAPSULE_RADIUS,
  },
  beforeNextBlock: { marginRight: BLOCK_GAP },
})
