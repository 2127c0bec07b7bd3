/*
 * A dismissible hint that draws a sample chip beside a sentence on what its dots mean. It keeps no
 * state: the cross only calls `onClose`, so the parent decides whether the box stays mounted.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { IconButton } from '../buttons/IconButton'
import { Chip } from './Chip'

export function ExplainerBox({ onClose }: { onClose: () => void }) {
  const { colors, cornerRadius } = useAppTheme()
  // The sample chip passes no `selectedIndex`, so it keeps its full colour. Its size comes in
  // through `style`, which the chip applies last, so 16 replaces the usual bar height of 20.
  return (
    <View style={[styles.box, { borderRadius: cornerRadius.S, backgroundColor: colors.fillQuaternary }]}>
      <Chip
        movementCode="BN"
        color="benchData"
        textColor="white"
        numberOfExercises={2}
        style={{ width: 36, height: 16 }}
      />
      <LabelMediumText semanticColor="labelSecondary" style={styles.text}>
        Dot count represents number of exercises in this container
      </LabelMediumText>
      <IconButton
        noMargin
        variant="primary"
        size="tiny"
        icon="cross"
        accessibilityLabel="Dismiss"
        semanticBackgroundColor="gray1"
        onPress={onClose}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm, padding: spacing.s },
  text: { flex: 1 },
})
