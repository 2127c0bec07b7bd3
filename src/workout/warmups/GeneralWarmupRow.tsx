import { Pressable, StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeadlineText } from '#/theme/Text'
import { RoundCheckBox } from '#/ui/checks/RoundCheckBox'
import type { WarmupDrill } from './generalWarmupRoutines'

interface GeneralWarmupRowProps {
  item: WarmupDrill
  isChecked: boolean
  onPress: () => void
}

export const GeneralWarmupRow = ({ item, isChecked, onPress }: GeneralWarmupRowProps) => (
  <View style={styles.row}>
    {/* For a thumb the whole row is the check box; a screen reader needs it only once. */}
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.drill, isChecked && styles.done]}
    >
      <HeadlineText>{item.exercise}</HeadlineText>
      <BodyText3 semanticColor="onSurfaceVariant">1 x {item.notes}</BodyText3>
    </Pressable>
    <RoundCheckBox
      accessibilityLabel={item.exercise}
      status={isChecked ? 'checked' : 'unchecked'}
      onPress={onPress}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  drill: { flex: 1, gap: spacing.xs, paddingVertical: spacing.s },
  done: { opacity: 0.38 },
})
