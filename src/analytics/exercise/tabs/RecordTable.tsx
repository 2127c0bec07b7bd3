/*
 * Lists rep records in three columns: a name chosen by the caller, the load with a description
 * under it, and the date. It neither sorts nor formats; rows appear in the given order with their
 * texts as they are.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { SCREEN_WIDTH } from '#/ui/screenSize'
import type { RepRecordRow } from './repRecords'

interface RecordTableProps {
  /** Of the first column. */
  title: string
  /**
   * Rows are keyed by their position, so they need no id. Without rows only the header shows.
   */
  rows: readonly RepRecordRow[]
  /** What a row's first column says. */
  getName: (row: RepRecordRow, index: number) => string
  /** Makes each row a button. */
  onPress?: () => void
}

/** Records below each other, each with its load and its day. */
export const RecordTable = ({ title, rows, getName, onPress }: RecordTableProps) => (
  <MaterialCard>
    <View style={[styles.row, styles.head]}>
      <BodyText1 style={styles.side}>{title}</BodyText1>
      <BodyText1 style={styles.load}>Load</BodyText1>
      <BodyText1 style={styles.side}>Date</BodyText1>
    </View>
    {rows.map((row, index) => (
      <View key={index}>
        <HorizontalLine thickness={1} style={styles.subdued} />
        <Touchable disabled={!onPress} onPress={onPress} style={styles.row}>
          <BodyText1 style={styles.side}>{getName(row, index)}</BodyText1>
          <View style={styles.load}>
            <BodyText1 numberOfLines={1}>{row.load.value}</BodyText1>
            <LabelMediumText numberOfLines={1} style={styles.subdued}>
              {row.load.description}
            </LabelMediumText>
          </View>
          <BodyText1 style={styles.side}>{row.date}</BodyText1>
        </Touchable>
      </View>
    ))}
  </MaterialCard>
)

/**
 * Both outer columns take 15% of the screen's width, 60 each on a screen 400 wide, and the load
 * gets what is left. Header and rows share these widths, so a change to `side` or `load` moves
 * both. `head` removes the top padding that `row` would add inside the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.s },
  head: { paddingTop: 0 },
  side: { width: 0.15 * SCREEN_WIDTH },
  load: { flex: 1 },
  subdued: { opacity: 0.65 },
})
