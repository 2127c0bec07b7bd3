/*
 * Shows its children and a chevron in one touchable pill. It doesn't know whether a menu is open:
 * the caller's onPress has to open it, and aria-haspopup merely announces it to assistive
 * technology.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { Touchable } from '#/ui/buttons/Touchable'
import { DEFAULT_HIT_SLOP_VALUE, hitSlop } from '#/ui/hitSlop'

interface DropdownProps {
  onPress: () => void
  accessibilityLabel?: string
  children?: ReactNode
}

/** A pill that opens a menu. */
export function Dropdown({ onPress, accessibilityLabel, children }: DropdownProps) {
  const { colors } = useAppTheme()
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      aria-haspopup="menu"
      hitSlop={hitSlop(2 * DEFAULT_HIT_SLOP_VALUE)}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: colors.primary }]}
    >
      {children}
      <SvgIcon type="chevron-down" size={18} strokeWidth={2} semanticColor="onPrimary" />
    </Touchable>
  )
}

/**
 * The radius is far more than half the pill's height, so its ends stay fully round when the text
 * grows.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    borderRadius: 100,
  },
})
