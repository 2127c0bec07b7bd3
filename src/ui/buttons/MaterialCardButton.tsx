/*
 * Draws a square icon tile with a caption underneath. Only the tile takes presses; the caption is
 * a sibling outside the touchable.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { MaterialTouchable } from './MaterialTouchable'

interface MaterialCardButtonProps {
  icon: IconName
  strokeWidth?: number
  /**
   * Used twice: as the visible caption and as the accessibility label of the tile, which holds
   * nothing but an icon.
   */
  label: string
  onPress: () => void
}

/** A tile with an icon, its label below. */
export function MaterialCardButton({ icon, strokeWidth, label, onPress }: MaterialCardButtonProps) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.column}>
      <View style={[styles.tile, { backgroundColor: colors.surfaceContainerHigh }]}>
        <MaterialTouchable accessibilityLabel={label} onPress={onPress} style={styles.surface}>
          <SvgIcon type={icon} size={31.5} semanticColor="primary" strokeWidth={strokeWidth} />
        </MaterialTouchable>
      </View>
      <Text semanticColor="onSurfaceVariant" style={styles.label}>
        {label}
      </Text>
    </View>
  )
}

/**
 * The tile's `overflow: 'hidden'` keeps the ripple inside the rounded corners, and `flex: 1` on
 * the surface makes the whole 64 by 64 square pressable, not just the 31.5 icon in its middle.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.xs },
  tile: { width: 64, height: 64, borderRadius: 12, overflow: 'hidden' },
  surface: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: SFCompactText.Regular400, fontSize: 10.5, letterSpacing: 0.2 },
})
