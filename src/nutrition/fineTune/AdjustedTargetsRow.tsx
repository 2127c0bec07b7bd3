/*
 * Draws one target as a colored dot with its label, then the old value, an arrow and the new value
 * with its unit.
 */
import { StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { BodyText1 } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { Row } from '#/ui/layout/Row'

interface AdjustedTargetsRowProps {
  circleColor: SemanticColor
  label: string
  /**
   * Both values are rounded only for display, each on its own: 149.6 and 150.4 both read 150, so a
   * small change can look like none.
   */
  oldValue: number
  newValue: number
  unitType: string
}

/** What a daily target was, and what it will be. */
export const AdjustedTargetsRow = ({
  circleColor,
  label,
  oldValue,
  newValue,
  unitType,
}: AdjustedTargetsRowProps) => (
  <Row justifyContent="space-between" style={styles.wrapping}>
    <Row>
      <Circle size={12} semanticColor={circleColor} />
      <BodyText1 semanticColor="labelPrimary">{label}</BodyText1>
    </Row>
    <Row style={styles.values}>
      <BodyText1 semanticColor="labelSecondary">{Math.round(oldValue)}</BodyText1>
      <SvgIcon type="arrow-right" size={16} semanticColor="labelSecondary" />
      <BodyText1 semanticColor="labelPrimary">{`${Math.round(newValue)} ${unitType}`}</BodyText1>
    </Row>
  </Row>
)

/**
 * In a narrow row the values wrap below the label, and the automatic margin keeps them at the
 * right edge there.
 */
const styles = StyleSheet.create({
  wrapping: { flexWrap: 'wrap' },
  values: { marginLeft: 'auto' }, // also in a line of their own
})
