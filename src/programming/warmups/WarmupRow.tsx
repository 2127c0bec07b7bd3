/*
 * Shows one warm-up as a row: its number, load, repetitions and plates, a drawing of the bar, and
 * a check box. The row hands all its props to two halves, which another row component can also use
 * on their own. It holds no state; whether it is done and what a press does come from the list.
 */
import { StyleSheet, View } from 'react-native'
import type { WeightUnit } from '#/model/exerciseTypes'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText5 } from '#/theme/Text'
import { RoundCheckBox } from '#/ui/checks/RoundCheckBox'
import { Label } from '#/ui/chips/Label'
import { BarLoad } from './BarLoad'
import type { Warmup } from './WarmupsProvider'

export interface WarmupRowProps extends Warmup {
  /** From 1. */
  setCount: number
  unit: WeightUnit
  /**
   * Only decides whether the collar is drawn: it needs a weight above 0 and at least one plate.
   */
  weightPerCollar: number
  isComplete: boolean
  setComplete: () => void
}

/** "1 x 10 • 2 x 25", in the order of the plates. */
export function describePlates(plates: readonly number[]): string {
  // A Map keeps the order in which plates first appear. A plain object would put whole numbers
  // first, so 10 would come before 2.5. For 10, 25, 25 it holds 10 with 1 and 25 with 2.
  const counts = new Map<number, number>()
  for (const plate of plates) counts.set(plate, (counts.get(plate) ?? 0) + 1)
  return [...counts].map(([plate, count]) => `${count} x ${plate}`).join(' • ')
}

export const WarmupRow = (warmup: WarmupRowProps) => (
  <View style={[styles.row, warmup.isComplete && styles.done]}>
    <WarmupLoad {...warmup} />
    <WarmupCheck {...warmup} />
  </View>
)

/** What to put on the bar, and how often to lift it. */
export function WarmupLoad({ setCount, weight, reps, plates, unit, weightPerCollar }: WarmupRowProps) {
  // The empty bar goes without a unit, as in "bar x 10".
  const load = weight === 'bar' ? weight : `${weight} ${unit}`
  return (
    <View style={[styles.row, styles.texts]}>
      <Label variant="grey" size="small" style={styles.count}>{`W${setCount}`}</Label>
      <View style={styles.texts}>
        <HeaderText5>{`${load} x ${reps}`}</HeaderText5>
        {plates.length > 0 && (
          <BodyText3 semanticColor="onSurfaceVariant">{describePlates(plates)}</BodyText3>
        )}
      </View>
      <BarLoad unit={unit} plates={plates} hasCollar={plates.length > 0 && weightPerCollar > 0} />
    </View>
  )
}

export const WarmupCheck = ({ setCount, isComplete, setComplete }: WarmupRowProps) => (
  <View>
    <RoundCheckBox
      density={2}
      accessibilityLabel={`Warm-up ${setCount}`}
      status={isComplete ? 'checked' : 'unchecked'}
      onPress={setComplete}
    />
  </View>
)

/**
 * The least height of a row, 49, equals the height of the BarLoad drawing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 49 },
  texts: { flex: 1 },
  count: { alignSelf: 'center' },
  done: { opacity: 0.38 },
})
