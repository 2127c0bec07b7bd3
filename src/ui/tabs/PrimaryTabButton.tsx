/*
 * Draws one pill of the primary tab bar from the state it is given; it holds no state and handles
 * no press, which is left to the row around it. The theme supplies the measures and colours, and
 * the state picks between two opposite colour pairs.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconVariant } from '#/theme/icons/icons'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { TabLabel } from './TabLabel'

interface PrimaryTabButtonProps {
  state: 'selected' | 'unselected'
  icon?: IconSource
  iconVariant?: IconVariant
  children?: ReactNode
}

export function PrimaryTabButton({ state, icon, iconVariant, children }: PrimaryTabButtonProps) {
  const { colors, components, shadows } = useAppTheme()
  // `shadow` is a key into the theme's `shadows`, not a style itself.
  const { cornerRadius, padding, icon: iconTheme, shadow } = components.tabbar.button.primary
  const isSelected = state === 'selected'
  const color = isSelected ? colors.bgGroupedSecondary : colors.inverseTintSolid
  // Shared by the outer view, which casts the shadow, and the inner one, which holds the padding,
  // so that their corners and fill can't drift apart.
  const surface = {
    borderRadius: cornerRadius,
    backgroundColor: isSelected ? colors.inverseTintSolid : colors.bgTertiary,
  }
  return (
    <View style={[surface, shadows[shadow]]}>
      <View
        style={[
          styles.row,
          surface,
          {
            gap: iconTheme.spacing,
            paddingLeft: icon ? padding.iconSide : padding.horizontal,
            paddingRight: padding.horizontal,
            paddingVertical: padding.vertical,
          },
        ]}
      >
        <IconOrElement icon={icon} variant={iconVariant} size={iconTheme.size} color={color} />
        <TabLabel color={color}>{children}</TabLabel>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})
