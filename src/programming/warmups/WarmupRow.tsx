import { StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText5, LabelMediumText } from '#/theme/Text'
import { RoundCheckBox } from '#/ui/checks/RoundCheckBox'
import { BarLoad } from './BarLoad'
import type { Warmup } from './WarmupsProvider'

interface WarmupRowProps extends Warmup {
  /** From 1. */
  setCount: number
  unit: WeightUnit
  weightPerCollar: number
  isComplete: boolean
  setComplete: () => void
}

/** "1 x 10 • 2 x 25", in the order of the plates. */
export function describePlates(plates: readonly number[]): string {
  const counts = new Map<number, number>()
  for (const plate of plates) counts.set(plate, (counts.get(plate) ?? 0) + 1)
  return [...counts].map(([plate, count]) => `${count} x ${plate}`).join(' • ')
}

export function WarmupRow({
  setCount,
  weight,
  reps,
  plates,
  unit,
  weightPerCollar,
  isComplete,
  setComplete,
}: WarmupRowProps) {
  const load = weight === 'bar' ? weight : `${weight} ${unit}`
  return (
    <View style={[styles.row, isComplete && styles.done]}>
      <WarmupSetCount count={setCount} />
      <View style={styles.texts}>
        <HeaderText5>{`${load} x ${reps}`}</HeaderText5>
        {plates.length > 0 && (
          <BodyText3 semanticColor="onSurfaceVariant">{describePlates(plates)}</BodyText3>
        )}
      </View>
      <BarLoad unit={unit} plates={plates} hasCollar={plates.length > 0 && weightPerCollar > 0} />
      <View>
        <RoundCheckBox
          density={2}
          accessibilityLabel={`Warm-up ${setCount}`}
          status={isComplete ? 'checked' : 'unchecked'}
          onPress={setComplete}
        />
      </View>
    </View>
  )
}

const WarmupSetCount = ({ count }: { count: number }) => (
  <LabelMediumText semanticColor="onSurfaceVariant">{`W${count}`}</LabelMediumText>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  texts: { flex: 1 },
  done: { opacity: 0.38 },
})
