/*
 * Draws one round of a combo as labelled lines, with a dashed line behind them when there are at
 * least two. The letter follows the lift's position in the group and not the line's place in the
 * round, so positions 0 and 2 in the first round read "1a" and "1c".
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText, LabelSmallText } from '#/theme/Text'
import { DashedLine } from '#/ui/layout/DashedLine'
import { Row } from '#/ui/layout/Row'
import type { ComboLine } from './comboRows'

/**
 * Label and connector share these sizes. At 16 high and 20 wide, the connector is inset by 10 at
 * the left and by 8 at top and bottom, half a label each way.
 */
const COMBO_LABEL_HEIGHT = 16
const COMBO_LABEL_WIDTH = 1.25 * COMBO_LABEL_HEIGHT

/** One set of every lift of a group, joined by a dashed line. */
export const ComboRound = ({ comboIndex, lines }: { comboIndex: number; lines: readonly ComboLine[] }) => (
  <View style={styles.round}>
    {lines.length > 1 && <DashedLine style={styles.connector} />}
    {lines.map(({ position, text }) => (
      <Row key={position}>
        <ComboLabel comboIndex={comboIndex} index={position} />
        <LabelLargeText style={styles.text}>{text}</LabelLargeText>
      </Row>
    ))}
  </View>
)

/** "1a", "1b", "2a" */
function ComboLabel({ comboIndex, index }: { comboIndex: number; index: number }) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View style={[styles.label, { borderRadius: cornerRadius.XXS, backgroundColor: colors.surfaceDim }]}>
      <LabelSmallText>{comboIndex + 1 + String.fromCharCode('a'.charCodeAt(0) + index)}</LabelSmallText>
    </View>
  )
}

const styles = StyleSheet.create({
  round: { gap: spacing.s },
  text: { flex: 1 },
  label: {
    minWidth: COMBO_LABEL_WIDTH,
    minHeight: COMBO_LABEL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  connector: {
    left: COMBO_LABEL_WIDTH / 2,
    top: COMBO_LABEL_HEIGHT / 2,
    bottom: COMBO_LABEL_HEIGHT / 2,
  },
})
