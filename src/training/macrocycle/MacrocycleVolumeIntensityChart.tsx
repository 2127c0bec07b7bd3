/*
 * Draws a program as two rows of weekly bars that meet at a middle line, with a caption below. The
 * points arrive ready made; this code picks the range that scales each row, labels the rows and
 * names the block. The caption follows the viewed week unless a focused block takes its place, and
 * dates appear only when a start date is given.
 */
import { StyleSheet, View } from 'react-native'
import type { MacrocycleGraphType } from '#/data/macrocycle'
import { formatMonthAndTwoDigitDay, parseWeekStart } from '#/model/dates'
import { useBlockType } from '#/program/week/useBlockType'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { CaptionText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import type { MacrocyclePoints } from './macrocyclePoints'
import { BARS_HEIGHT, WeekBars } from './WeekBars'

interface MacrocycleVolumeIntensityChartProps extends MacrocyclePoints {
  /**
   * Counts from 1, while the points count their places from 0.
   */
  activeWeek: number
  /** The codes of the shown week and of the one that the lifter is in. */
  activeBlockType: string | undefined
  currentBlockType: string | undefined
  graphType: MacrocycleGraphType
  /**
   * Here it only swaps the axis labels: the upper row reads INT for the newer engine and VOL
   * otherwise. The lists keep their rows either way.
   */
  isNewerEngine: boolean
  expectedDate?: string
  /**
   * Replaces the viewed block's name in the caption and in the spoken label, and takes the dot
   * away from the dates.
   */
  focusedBlock?: string
}

/**
 * The lowest and highest value of the upper row. A value of 3 fills half of it, and 6 or more
 * fills it all.
 */
const UPPER_RANGE = [0, 6] as const
/**
 * With all lifts together the row starts at 5, so 11 fills half: (11 - 5) / (17 - 5). Every other
 * graph type uses the range from 0 to 7.
 */
const LOWER_RANGE = { all: [5, 17], lift: [0, 7] } as const

/** Bars stand on a middle line and hang from it. They keep their room until the program is there. */
export function MacrocycleVolumeIntensityChart({
  volumeDataList,
  intensityDataList,
  activeWeek,
  activeBlockType,
  currentBlockType,
  graphType,
  isNewerEngine,
  expectedDate,
  focusedBlock,
}: MacrocycleVolumeIntensityChartProps) {
  const viewedBlock = useBlockType({ blockType: activeBlockType }).blockName
  // Only the name is compared with that of the viewed block, to decide whether the dates get their
  // dot. Both hooks run on each render, as hooks must not be called conditionally.
  const currentBlock = useBlockType({ blockType: currentBlockType }).blockName
  const blockName = focusedBlock ?? viewedBlock

  // The spoken label is left out while there are no bars, since there is no picture to describe
  // yet.
  return (
    <View style={styles.chart}>
      <View
        role="img"
        aria-label={volumeDataList.length ? `Week ${activeWeek} of the program, ${blockName}` : undefined}
        style={styles.plot}
      >
        <View>
          <AxisLabel>{isNewerEngine ? 'INT' : 'VOL'}</AxisLabel>
          <AxisLabel>{isNewerEngine ? 'VOL' : 'INT'}</AxisLabel>
        </View>
        <View style={styles.bars}>
          <WeekBars points={volumeDataList} range={UPPER_RANGE} {...{ activeWeek, focusedBlock }} />
          <WeekBars
            points={intensityDataList}
            range={LOWER_RANGE[graphType === 'all' ? 'all' : 'lift']}
            {...{ activeWeek, focusedBlock }}
            isHanging
          />
        </View>
      </View>
      <Row justifyContent="space-between" style={styles.footer}>
        <Row gap="xs">
          <SvgIcon type="diamond" variant="gestalt" size={16} semanticColor="onSurfaceVariant" />
          <CaptionText style={styles.capitals}>{blockName}</CaptionText>
        </Row>
        {expectedDate && (
          <WeekRange expectedDate={expectedDate} isCurrent={!focusedBlock && viewedBlock === currentBlock} />
        )}
      </Row>
    </View>
  )
}

/**
 * As tall as one row of bars, so the text is centred beside its own row.
 */
const AxisLabel = ({ children }: { children: string }) => (
  <View style={styles.label}>
    <CaptionText semanticColor="onSurfaceVariant">{children}</CaptionText>
  </View>
)

/** A dot marks the dates of the block that the lifter is in. */
function WeekRange({ expectedDate, isCurrent }: { expectedDate: string; isCurrent: boolean }) {
  const { colors } = useAppTheme()
  const start = parseWeekStart(expectedDate)
  // A date that can't be parsed hides the whole range, dot included.
  if (start === null) return null
  return (
    <Row gap="xs">
      {isCurrent && <View style={[styles.dot, { backgroundColor: colors.primary }]} />}
      <CaptionText semanticColor="onSurfaceVariant" style={styles.capitals}>
        {`${formatMonthAndTwoDigitDay(start)} - ${formatMonthAndTwoDigitDay(start + 7)}`}
      </CaptionText>
    </Row>
  )
}

/**
 * The dot's radius is half its side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  chart: { gap: spacing.s },
  plot: { flexDirection: 'row', gap: spacing.s },
  label: { height: BARS_HEIGHT, justifyContent: 'center' },
  bars: { flex: 1 },
  footer: { flexWrap: 'wrap' },
  capitals: { textTransform: 'uppercase' },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
})
