/*
 * Draws the progress count on the left and the button that leads on at the right.
 */
import { StyleSheet } from 'react-native'
import { LabelLargeText } from '#/theme/Text'
import { Touchable } from '../buttons/Touchable'
import { DEFAULT_HIT_SLOP } from '../hitSlop'
import { Row } from '../layout/Row'

interface OnboardingCalloutFooterProps {
  /**
   * Shown exactly as passed, so the first step has to be 1 to read as 1/5.
   */
  current: number
  total: number
  nextLabel: string
  /**
   * Without it the label still shows, but `Touchable` gives it no button role.
   */
  onNextPress?: () => void
}

export const OnboardingCalloutFooter = ({
  current,
  total,
  nextLabel,
  onNextPress,
}: OnboardingCalloutFooterProps) => (
  <Row justifyContent="space-between">
    <LabelLargeText semanticColor="onPrimaryFixed" style={styles.count}>
      {current}/{total}
    </LabelLargeText>
    <Touchable hitSlop={DEFAULT_HIT_SLOP} onPress={onNextPress} style={styles.next}>
      <LabelLargeText semanticColor="onPrimary">{nextLabel}</LabelLargeText>
    </Touchable>
  </Row>
)

const styles = StyleSheet.create({
  count: { opacity: 0.65 },
  next: { padding: 10 },
})
