/*
 * Draws records as a table of three columns: a name, the load and the date. The caller decides
 * what the first column says through `getName`, for instance a rank, and whether rows can be
 * pressed. The outer columns share one width, computed from the screen and the system's text size,
 * and the load takes the rest, which keeps heading and rows aligned.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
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
   * Drawn in the order given; sorting is up to the caller.
   */
  rows: readonly RepRecordRow[]
  /** What a row's first column says. */
  getName: (row: RepRecordRow, index: number) => string
  /** Makes each row a button. */
  onPress?: () => void
}

/** Records below each other, each with its load and its day. */
export function RecordTable({ title, rows, getName, onPress }: RecordTableProps) {
  const { fontScale } = useWindowDimensions()
  // Widens the outer columns with the system's text size, within limits: a scale of 0.85 counts as
  // 1, and 2 counts as 1.5. On a screen 400 wide the column is 60, and 90 at most.
  const side = { width: SIDE_WIDTH * Math.min(Math.max(fontScale, 1), LARGEST_SCALE) }
  return (
    <MaterialCard>
      <View style={[styles.row, styles.head]}>
        <BodyText1 style={side}>{title}</BodyText1>
        <BodyText1 style={styles.load}>Load</BodyText1>
        <BodyText1 style={side}>Date</BodyText1>
      </View>
      {rows.map((row, index) => {
        // Built apart from the row so that pressable and plain rows have the same cells.
        const cells = (
          <>
            <BodyText1 style={side}>{getName(row, index)}</BodyText1>
            <View style={styles.load}>
              <BodyText1>{row.load.value}</BodyText1>
              <LabelMediumText style={styles.subdued}>{row.load.description}</LabelMediumText>
            </View>
            <BodyText1 style={side}>{row.date}</BodyText1>
          </>
        )
        // The position serves as key because a row has no id of its own and two may be alike. The
        // line above each row also parts the first one from the heading.
        return (
          <View key={index}>
            <HorizontalLine thickness={1} style={styles.subdued} />
            {onPress ? (
              <Touchable onPress={onPress} style={styles.row}>
                {cells}
              </Touchable>
            ) : (
              <View style={styles.row}>{cells}</View>
            )}
          </View>
        )
      })}
    </MaterialCard>
  )
}

/**
 * Declared below the component that reads it, which works because it is read on rendering, after
 * the module has loaded.
 */
const SIDE_WIDTH = 0.15 * SCREEN_WIDTH
/** Larger texts take two lines in the columns at the sides. */
const LARGEST_SCALE = 1.5

/**
 * `head` has to follow `row` in the style list above to take away its top padding.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.s },
  head: { paddingTop: 0 },
  load: { flex: 1 },
  subdued: { opacity: 0.65 },
})
