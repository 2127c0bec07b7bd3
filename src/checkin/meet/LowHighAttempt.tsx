import { View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { LabelMediumText } from '#/theme/Text'
import { WholeWords } from '#/ui/selection/WholeWords'
import { describeInOtherUnit } from './attemptTexts'

interface LowHighAttemptProps {
  type?: 'Low' | 'High'
  /** In the unit that is shown. */
  attempt?: number
  units: WeightUnit
}

/** What a press on minus or plus would make of an attempt. */
export function LowHighAttempt({ type = 'Low', attempt = 0, units }: LowHighAttemptProps) {
  const textAlign = type === 'Low' ? 'left' : 'right'
  const small = { textAlign, semanticColor: 'onSurfaceVariant' } as const
  return (
    <View style={{ flex: 1 }}>
      <LabelMediumText {...small}>{type}</LabelMediumText>
      <WholeWords variant="Body2" textAlign={textAlign}>{`${attempt.toFixed(1)}${units}`}</WholeWords>
      <LabelMediumText {...small}>{describeInOtherUnit(attempt, units)}</LabelMediumText>
    </View>
  )
}
