/*
 * Draws an exercise's name with a plus button to choose it and, if its settings can be shown, an
 * info button. The name and the info button do the same thing, so both depend on `onShowSettings`.
 * The row keeps no state and leaves it to its parent what choosing leads to.
 */
import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Touchable } from '#/ui/buttons/Touchable'
import { Row } from '#/ui/layout/Row'

interface ExerciseSwapRowProps {
  exerciseName: string
  /** Without it the name is plain text. */
  onShowSettings?: () => void
  onChoose: () => void
}

/** An exercise that could take the place of the present one. */
export const ExerciseSwapRow = ({ exerciseName, onShowSettings, onChoose }: ExerciseSwapRowProps) => (
  <Row justifyContent="space-between" style={styles.row}>
    <Touchable disabled={!onShowSettings} onPress={onShowSettings} style={styles.name}>
      <BodyText1 numberOfLines={1}>{exerciseName}</BodyText1>
    </Touchable>
    {onShowSettings && (
      <IconButton
        variant="text"
        size="large"
        icon="info"
        noMargin
        accessibilityLabel={`About ${exerciseName}`}
        onPress={onShowSettings}
      />
    )}
    <IconButton
      variant="text"
      size="large"
      icon="plus"
      noMargin
      accessibilityLabel={`Choose ${exerciseName}`}
      onPress={onChoose}
    />
  </Row>
)

/**
 * The name takes the width that the buttons leave, so they stay at the right edge and a long name
 * is cut to one line. The minimum height keeps it easy to press.
 */
const styles = StyleSheet.create({
  row: { paddingLeft: spacing.m },
  name: { flex: 1, minHeight: 48, justifyContent: 'center' },
})
