/*
 * Draws one raised button of the tertiary bar, with an optional icon before its label. Two nested
 * views share the corner radius: the outer one casts the shadow and the inner one clips its
 * content and shows the pressed fill.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { IconVariant } from '#/theme/icons/icons'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { TabLabel } from './TabLabel'

interface TertiaryTabButtonProps {
  state: 'default' | 'pressed'
  icon?: IconSource
  iconVariant?: IconVariant
  children?: ReactNode
}

/**
 * The pressed fill lies over the outer view's own background, so the button keeps a ground of its
 * own even where that fill is translucent.
 */
export function TertiaryTabButton({ state, icon, iconVariant, children }: TertiaryTabButtonProps) {
  const { colors, components } = useAppTheme()
  const { cornerRadius, padding, icon: iconTheme } = components.tabbar.button.tertiary
  return (
    <View style={[styles.raised, { borderRadius: cornerRadius, backgroundColor: colors.bgGroupedSecondary }]}>
      <View
        style={[
          styles.row,
          {
            gap: iconTheme.spacing,
            paddingLeft: icon ? padding.iconSide : padding.horizontal,
            paddingRight: padding.horizontal,
            paddingVertical: padding.vertical,
            borderRadius: cornerRadius,
            backgroundColor: state === 'pressed' ? colors.fillQuaternary : colors.bgGroupedSecondary,
          },
        ]}
      >
        <IconOrElement
          icon={icon}
          variant={iconVariant}
          size={iconTheme.size}
          color={components.button.colors.onText}
        />
        <TabLabel color={colors.labelPrimary}>{children}</TabLabel>
      </View>
    </View>
  )
}

/**
 * The shadow and the clipping stay on separate views because on iOS `overflow: 'hidden'` also cuts
 * off a view's own shadow. `elevation` is what Android draws instead of the offset and radius.
 */
const styles = StyleSheet.create({
  raised: {
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.14,
    shadowRadius: 10,
    elevation: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
