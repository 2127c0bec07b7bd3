import { View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { BodyText2, LabelMediumText } from '#/theme/Text'
import { describeInOtherUnit } from './attemptTexts'

interface LowHighAttemptProps {
  type?: 'Low' | 'High'
  /** In the unit that is shown. */
  attempt?: number
  units: WeightUnit
}

/** What a press on minus or plus would make of an attempt. */
export const LowHighAttempt = ({ type = 'Low', attempt = 0, units }: LowHighAttemptProps) => (
  <View style={{ flexShrink: 1, alignItems: type === 'Low' ? 'flex-start' : 'flex-end' }}>
    <LabelMediumText semanticColor="onSurfaceVariant">{type}</LabelMediumText>
    <BodyText2>{`${attempt.toFixed(1)}${units}`}</BodyText2>
    <LabelMediumText semanticColor="onSurfaceVariant">{describeInOtherUnit(attempt, units)}</LabelMediumText>
  </View>
)
