/*
 * Draws the time of a weighing beside a number field with its unit. The row keeps no text of its
 * own: the parent passes it in, and changes go back through onEdit once the local decimal
 * separator has become a dot and the sanitizer has handled the result. Focus reports the unchanged
 * text too, so the parent can mark the row as current before anything is typed.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import { getShownUnit } from '#/model/shownWeight'
import { onSanitizeAsNumber } from '#/state/sanitizeNumber'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2, LabelMediumText } from '#/theme/Text'
import { QuantityInput } from '#/ui/inputs/QuantityInput'
import { formatWeighingTime } from './weightText'

/**
 * The field's width at normal text size. It is multiplied by the font scale, so at 1.5 the field
 * starts from 165 and the digits still have room.
 */
const FIELD_WIDTH = 110

interface WeighingRowProps {
  timestamp: number
  /**
   * Already in the unit of unitsIndex; the row converts nothing.
   */
  text: string
  unitsIndex: number
  isCurrent: boolean
  readOnly: boolean
  /** When the field gets the focus, and with each change. */
  onEdit: (text: string) => void
}

/** A weighing whose weight can be typed over. */
export function WeighingRow({ timestamp, text, unitsIndex, isCurrent, readOnly, onEdit }: WeighingRowProps) {
  const { colors, cornerRadius } = useAppTheme()
  const { fontScale } = useWindowDimensions()
  const time = formatWeighingTime(timestamp)
  return (
    <View
      style={[
        styles.row,
        {
          borderRadius: cornerRadius.L,
          backgroundColor: colors.surfaceContainerHighest,
          borderColor: isCurrent ? colors.primary : 'transparent',
        },
      ]}
    >
      <BodyText2 style={styles.time}>{time}</BodyText2>
      <QuantityInput
        accessibilityLabel={`Weight on ${time}`}
        keyboardType="decimal-pad"
        readOnly={readOnly}
        value={text}
        onFocus={() => onEdit(text)}
        onChangeText={typed => onSanitizeAsNumber(replaceLocalDecimalWithDot(typed), onEdit)}
        containerStyle={{ flexGrow: 0, flexBasis: FIELD_WIDTH * fontScale }}
        rightComponent={
          <LabelMediumText semanticColor="onSurfaceVariant">{getShownUnit(unitsIndex)}</LabelMediumText>
        }
      />
    </View>
  )
}

/**
 * The border is 2 wide on every row and merely transparent when the row isn't current, so
 * selecting one doesn't shift the layout.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap', // in large text
    alignItems: 'center',
    alignContent: 'center',
    gap: spacing.s,
    minHeight: 56,
    marginBottom: spacing.s,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.xs,
    paddingBottom: spacing.s,
    borderWidth: 2,
  },
  // Level with the number, which has a gap above its box.
  time: { flexGrow: 1, flexShrink: 1, paddingTop: spacing.xs },
})
