/*
 * Shows logged sets as a table under a heading that folds it away. PerformanceHistoryList holds
 * the folded state and puts a text in place of an empty table. SetTable holds the sort order,
 * sorts the points and turns them into cells in the order of COLUMNS. Folding unmounts SetTable,
 * so unfolding starts again with the date column, descending.
 */
import { useDeferredValue, useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { formatMonthAndDay, parseIsoDay } from '#/model/dates'
import type { WeightUnit } from '#/model/exerciseTypes'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelLargeText, LabelMediumText, LabelSmallText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'
import { Table } from '#/ui/table/Table'
import { roundForDisplay, getWeight, type PerformancePoint } from './loggedSets'
import { sortSets, type SortColumn, type SortOrder } from './sortSets'

/**
 * The heading of the first column is indented by this and the gap beside the circle, so its label
 * stands above the dates and not above the circles.
 */
const CIRCLE = 20
/** Between the table and the line around it. */
const PADDING = spacing.s

/** With their shares of the width. */
const COLUMNS: { column: SortColumn; label: string; share: number }[] = [
  { column: 'date', label: 'Date - Set', share: 0.41 },
  { column: 'weight', label: 'Weight', share: 0.25 },
  { column: 'reps', label: 'Reps', share: 0.18 },
  { column: 'rpe', label: 'RPE', share: 0.16 },
]

/** So many rows show when the sheet opens. All others come behind, or they would hold it up. */
const IN_SIGHT = 8

interface PerformanceHistoryListProps {
  data: readonly PerformancePoint[]
  units: WeightUnit
  title: string
}

/** Logged sets in a table that can be sorted and folded. */
export function PerformanceHistoryList({ data, units, title }: PerformanceHistoryListProps) {
  const { colors, cornerRadius } = useAppTheme()
  const [isExpanded, setExpanded] = useState(true)
  // The count is that of the data passed in, as in "1 entry" or "0 entries", and it can still be
  // read when the table is folded.
  return (
    <View>
      <Pressable role="button" aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)}>
        <Row justifyContent="space-between" style={styles.header}>
          <LabelLargeText style={styles.title}>
            {`${title} ${data.length} ${data.length === 1 ? 'entry' : 'entries'}`}
          </LabelLargeText>
          <SvgIcon type={isExpanded ? 'chevron-up' : 'chevron-down'} size={20} semanticColor="onSurface" />
        </Row>
      </Pressable>
      {isExpanded && (
        <View style={[styles.box, { borderColor: colors.outlineVariant, borderRadius: cornerRadius.M }]}>
          {data.length ? (
            <SetTable {...{ data, units }} />
          ) : (
            <BodyText3 style={styles.empty}>No performance history available for this set type.</BodyText3>
          )}
        </View>
      )}
    </View>
  )
}

function SetTable({ data, units }: Omit<PerformanceHistoryListProps, 'title'>) {
  const [order, setOrder] = useState<SortOrder>({ column: 'date', isAscending: false })
  const { width: screenWidth } = useScreen()
  // Leaves out, on both sides, the margin, the padding of the box and its border of 1. The shares
  // in COLUMNS add up to 1, so they fill the rest exactly: 320 is split into 131.2, 80, 57.6 and
  // 51.2. A changed share has to be taken from another column.
  const width = screenWidth - 2 * (spacing.m + PADDING + 1)
  // Gives 8 on the first render and Infinity in a deferred one right after. As slice(0, Infinity)
  // keeps everything, 30 sets show first as 8 rows and then as 30.
  const count = useDeferredValue(Infinity, IN_SIGHT)
  // A press on the column in use turns the direction round; any other column starts descending.
  // From the first state, Date gives date ascending, and Weight after that gives weight
  // descending.
  const press = (column: SortColumn) =>
    setOrder({ column, isAscending: column === order.column && !order.isAscending })
  // Sorting comes before the cut, so the first rows are the top of the whole list and don't move
  // when the others arrive. Cells belong to their columns by position alone. An element is drawn
  // as it is, while strings and numbers are wrapped in text; null must not be a cell, as its
  // typeof is "object" too. An RPE of 0 or none becomes a dash.
  return (
    <Table
      headerData={COLUMNS.map(({ share, ...column }) => ({
        ...column,
        width: share * width,
      }))}
      renderHeaderCell={({ column, label }) => (
        <HeaderCell
          label={label}
          isIndented={column === 'date'}
          sorted={column === order.column ? order : undefined}
          onPress={() => press(column)}
        />
      )}
      data={sortSets(data, order, units)
        .slice(0, count)
        .map(point => [
          <SetName key="set" {...point} />,
          `${roundForDisplay(getWeight(point, units), units)} ${units}`,
          point.reps,
          point.RPE || '-',
        ])}
      renderCell={(cell: ReactNode) =>
        typeof cell === 'object' ? cell : <BodyText3 style={styles.cell}>{cell}</BodyText3>
      }
      rowStyle={styles.row}
    />
  )
}

interface HeaderCellProps {
  label: string
  isIndented: boolean
  /** The table is sorted by this column. */
  sorted: SortOrder | undefined
  onPress: () => void
}

/**
 * Arrow and colour tell the order only to the eye, so the label for screen readers adds it in
 * words, as in "Weight, descending".
 */
function HeaderCell({ label, isIndented, sorted, onPress }: HeaderCellProps) {
  const color = sorted ? 'primary' : 'labelSecondary'
  return (
    <Pressable
      role="button"
      accessibilityLabel={sorted ? `${label}, ${sorted.isAscending ? 'ascending' : 'descending'}` : label}
      onPress={onPress}
      style={[styles.headerCell, isIndented && styles.indented]}
    >
      <LabelMediumText semanticColor={color}>{label}</LabelMediumText>
      {sorted && (
        <SvgIcon type={sorted.isAscending ? 'chevron-up' : 'chevron-down'} size={12} semanticColor={color} />
      )}
    </Pressable>
  )
}

/**
 * A set of another type, or of none, gets a question mark in SetName.
 */
const LETTERS: Partial<Record<string, string>> = { topSet: 'T', workSet: 'W', lastSet: 'L' }

/**
 * Takes a whole point as its props. The letter doesn't grow with the system's text size, because
 * its circle has a fixed size and would cut it off.
 */
function SetName({ date, setNumber, orvaneSetType }: PerformancePoint) {
  const { colors } = useAppTheme()
  return (
    <Row gap="xs">
      <View style={[styles.circle, { backgroundColor: colors.fillSecondary }]}>
        <LabelSmallText allowFontScaling={false}>{LETTERS[orvaneSetType ?? ''] ?? '?'}</LabelSmallText>
      </View>
      <BodyText3 style={styles.title}>
        {`${formatMonthAndDay(parseIsoDay(date))} - Set ${setNumber}`}
      </BodyText3>
    </Row>
  )
}

/**
 * Rows of sets can't be pressed, so they may be lower than the two kinds of heading, which can.
 */
const styles = StyleSheet.create({
  header: { minHeight: 44 },
  title: { flex: 1 },
  box: { borderWidth: 1, paddingHorizontal: PADDING, paddingVertical: spacing.xs },
  empty: { padding: spacing.s },
  row: { minHeight: 32, alignItems: 'center' },
  cell: { paddingVertical: spacing.xs, paddingRight: spacing.xs },
  headerCell: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  indented: { paddingLeft: CIRCLE + spacing.xs },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
