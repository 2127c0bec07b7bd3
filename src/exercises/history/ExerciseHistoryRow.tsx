/*
 * Draws one history entry as a pressable row: an icon, title and block, time and assessment, then
 * the estimated max and the notes where there are any. Entries come in more than one shape, so the
 * fields that only some have are looked up with `in` before they are read. The texts come from
 * describeEntry, which needs the block name that the hook finds first.
 */
import { StyleSheet, View } from 'react-native'
import { dateToDate } from '#/model/dates'
import type { ExerciseHistoryEntry } from '#/model/exerciseTypes'
import { useBlockType } from '#/program/week/useBlockType'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3, FootnoteText, LabelMediumText, OverlineText } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { Row } from '#/ui/layout/Row'
import { describeEntry, formatTime, iconOf } from './historyEntries'

interface ExerciseHistoryRowProps {
  entry: ExerciseHistoryEntry
  onPress: () => void
}

/** A workout with an exercise, or a max of it. */
export function ExerciseHistoryRow({ entry, onPress }: ExerciseHistoryRowProps) {
  const { colors } = useAppTheme()
  // A hook can't be called conditionally, so it also runs for entries without a block type, with
  // undefined.
  const { blockName } = useBlockType({ blockType: 'blockType' in entry ? entry.blockType : undefined })
  const { title, block, assessment, estimatedMax } = describeEntry(entry, blockName)
  // Becomes false for an entry without the field, and React draws false as nothing.
  const userNotes = 'userNotes' in entry && entry.userNotes
  return (
    <MaterialTouchable onPress={onPress} rippleColor={rgba(colors.onSurface, 0.12)} style={styles.row}>
      <Row gap="m" alignItems="flex-start">
        <SvgIcon {...iconOf(assessment)} size={24} />
        <View style={styles.lines}>
          <View style={styles.line}>
            <BodyText2>{title}</BodyText2>
            <FootnoteText style={styles.atEnd}>{block}</FootnoteText>
          </View>
          <View style={styles.line}>
            <LabelMediumText>{formatTime(dateToDate(entry.date))}</LabelMediumText>
            <OverlineText>{assessment.toUpperCase()}</OverlineText>
          </View>
          {estimatedMax && (
            <View style={styles.line}>
              <OverlineText>ESTIMATED MAX</OverlineText>
              <LabelMediumText>{estimatedMax}</LabelMediumText>
            </View>
          )}
          {userNotes && <BodyText3 semanticColor="onSurfaceVariant">{userNotes}</BodyText3>}
        </View>
      </Row>
    </MaterialTouchable>
  )
}

/**
 * The lines take the width that the icon leaves, so a long title wraps inside the row. The auto
 * margin keeps the block at the right even on a line of its own, where space-between would put a
 * lone item at the start.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: spacing.sm, paddingHorizontal: spacing.m },
  lines: { flex: 1, gap: spacing.xs },
  // In large text what stands at the end goes below.
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.s },
  atEnd: { marginLeft: 'auto' },
})
