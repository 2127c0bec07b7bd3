/*
 * Lays out a block as a table with one column for each week, one row for each kind of set and a
 * footer with the total sets. getSlotWeeks does the calculation from the edited lift, its
 * preferences and the other days of the block; the code here gathers that input from the store and
 * formats the result. A first column holds the labels, so the header, rows and footer each put one
 * entry before those of the weeks.
 */
import { StyleSheet, View } from 'react-native'
import { selectCycleStructure } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelSmallText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'
import { Table } from '#/ui/table/Table'
import { getSlotWeeks, type SlotWeek } from './slotWeeks'
import type { EditedSlot } from './useEditedSlot'

/**
 * Pairs each row's label with its field in SlotWeek, in the order shown. Being constant, the field
 * names stay literal types, so week[kind] is checked against SlotWeek.
 */
const KINDS = [
  ['Top', 'topSet'],
  ['Work', 'workSet'],
  ['Last', 'lastSet'],
] as const

/**
 * Used for the rows and again in the column width, which must change together or the columns no
 * longer fit the row.
 */
const PADDING = spacing.sm

/**
 * A string is a row's label; the rest is a week's prescription, or null where that kind of set
 * isn't done.
 */
type Cell = string | SlotWeek['topSet']

/** What the slot prescribes in every week of its block. */
export function OverviewTable({ slot }: { slot: EditedSlot }) {
  const { programDay, unalteredLift, preferences } = slot
  const { colors, dark } = useAppTheme()
  const { width } = useScreen()
  const cycleStructure = useTypedSelector(selectCycleStructure)
  // Selects the stored record as it is and leaves the filtering for later, since a filtered array
  // would be a new reference at every call.
  const programDays = useTypedSelector(({ firestore }) => firestore.data.programDays)
  // Days are kept by cycleID, so that only this block's days are searched for the slot's lift.
  // With no days loaded the list is empty, and each week falls back to the edited week's lift.
  const weeks = getSlotWeeks({
    lift: unalteredLift,
    preferences,
    blockType: programDay.blockType,
    cycleStructure,
    blockDays: Object.values(programDays ?? {}).filter(({ cycleID }) => cycleID === programDay.cycleID),
  })
  // The label column counts as one more, so four weeks share the width among five equal columns.
  // getSlotWeeks gives at least one week, so the divisor is 2 or more.
  const columnWidth = (width - 2 * (spacing.m + PADDING)) / (weeks.length + 1)
  // The footer tells its label from the totals by column and not by text, so a week with a total
  // of 0 still shows a bold 0.
  return (
    <Table<{ label: string; width: number }, Cell, string | number>
      headerData={['', ...weeks.map((_, index) => `W${index + 1}`)].map(label => ({
        label,
        width: columnWidth,
      }))}
      renderHeaderCell={({ label }) => <CellText semanticColor="labelSecondary">{label}</CellText>}
      data={KINDS.map(([label, kind]) => [label, ...weeks.map(week => week[kind])])}
      renderCell={cell => <OverviewCell data={cell} />}
      footerSeparator={<FooterSeparator />}
      footerData={['Total', ...weeks.map(({ total }) => total)]}
      renderFooterCell={(text, column) =>
        column ? (
          <CellText style={styles.total}>{text}</CellText>
        ) : (
          <CellText textAlign="left">{text}</CellText>
        )
      }
      rowStyle={styles.row}
      headerRowStyle={styles.header}
      alternateRowStyle={{ backgroundColor: dark ? colors.fillQuaternary : colors.fillSecondary }}
    />
  )
}

const FooterSeparator = () => (
  <Row gap="xs" style={styles.separator}>
    <SvgIcon type="plus" size={12} semanticColor="labelPrimary" />
    <View style={styles.line}>
      <HorizontalLine semanticColor="gray3" />
    </View>
  </Row>
)

/**
 * Labels are sorted out first, then missing prescriptions become a dash. Two sets of 4 reps at an
 * effort of 6 read "2x4@6", split into three texts so that the set count can have the stronger
 * colour.
 */
function OverviewCell({ data }: { data: Cell | undefined }) {
  if (typeof data === 'string') return <CellText textAlign="left">{data}</CellText>
  if (!data) return <CellText>-</CellText>
  const { sets, reps, rpe } = data
  return (
    // In large text the effort stands below.
    <Row gap="none" justifyContent="center" style={styles.protocol}>
      <CellText>{sets}</CellText>
      <CellText semanticColor="labelSecondary">{`x${reps}`}</CellText>
      <CellText semanticColor="labelSecondary">{`@${rpe}`}</CellText>
    </Row>
  )
}

/**
 * The props are spread last, so a caller can replace the default colour and alignment, as the row
 * labels do with "left".
 */
const CellText = (props: React.ComponentProps<typeof LabelSmallText>) => (
  <LabelSmallText semanticColor="labelPrimary" textAlign="center" {...props} />
)

const styles = StyleSheet.create({
  row: { minHeight: 32, paddingVertical: spacing.xxs, paddingHorizontal: PADDING },
  header: { paddingBottom: spacing.s },
  separator: { marginVertical: spacing.xs, paddingLeft: PADDING },
  line: { flex: 1 },
  total: { fontWeight: '700' },
  protocol: { flexWrap: 'wrap' },
})
