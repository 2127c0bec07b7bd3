/*
 * Shows one drill with a check at its end. Pressing the texts or the info icon opens the
 * exercise's own screen, while the check alone reports to the parent, which owns isChecked.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeadlineText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { RoundCheckBox } from '#/ui/checks/RoundCheckBox'
import type { WarmupDrill } from './generalWarmupRoutines'

interface GeneralWarmupRowProps {
  /**
   * Its exerciseShortcode is what the settings screen receives as exerciseID.
   */
  item: WarmupDrill
  isChecked: boolean
  onPress: () => void
}

export function GeneralWarmupRow({ item, isChecked, onPress }: GeneralWarmupRowProps) {
  // Shared by the texts and the icon, so both lead to the same place. The icon is the one with a
  // label, as the texts are hidden from screen readers.
  const explain = () => openScreen('ExerciseSettingsScreen', { exerciseID: item.exerciseShortcode })
  return (
    <View style={styles.row}>
      <View style={[styles.drill, isChecked && styles.done]}>
        {/* For a thumb all of this is one button; a screen reader needs it only once. */}
        <Pressable accessible={false} tabIndex={-1} onPress={explain} style={styles.texts}>
          <HeadlineText>{item.exercise}</HeadlineText>
          <BodyText3 semanticColor="onSurfaceVariant">1 x {item.notes}</BodyText3>
        </Pressable>
        <IconButton
          variant="text"
          size="small"
          icon="info"
          semanticIconColor="onSurfaceVariant"
          accessibilityLabel={`About ${item.exercise}`}
          onPress={explain}
        />
      </View>
      <View>
        <RoundCheckBox
          accessibilityLabel={item.exercise}
          status={isChecked ? 'checked' : 'unchecked'}
          onPress={onPress}
        />
      </View>
    </View>
  )
}

/**
 * `done` fades the drill but not the check beside it, which stays at full strength because it can
 * still be pressed to undo.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  drill: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: spacing.xs, paddingVertical: spacing.s },
  done: { opacity: 0.38 },
})
