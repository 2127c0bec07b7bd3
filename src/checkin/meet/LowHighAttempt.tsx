import { View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { LabelMediumText } from '#/theme/Text'
import { describeInOtherUnit } from './attemptTexts'

interface LowHighAttemptProps {
  type?: 'Low' | 'High'
  /** In the unit that is shown. */
  attempt?: number
  units: WeightUnit
}

/** What a press on minus or plus would make of an attempt. */
export const LowHighAttempt = ({ type = 'Low', attempt = 0, units }: LowHighAttemptProps) => (
  <View>
    <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
      {type}
    </LabelMediumText>
    <LabelMediumText textAlign="center">{`${attempt.toFixed(1)}${units}`}</LabelMediumText>
    <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
      {describeInOtherUnit(attempt, units)}
    </LabelMediumText>
  </View>
)
