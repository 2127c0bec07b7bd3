/*
 * Draws one small pill of the secondary tab bar, whose state alone decides the fill and the
 * label's colour. It has three states rather than two flags, so the caller settles what a tab that
 * is both selected and held down looks like.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { TabLabel } from './TabLabel'

interface SecondaryTabButtonProps {
  state: 'selected' | 'unselected' | 'pressed'
  children?: ReactNode
}

export function SecondaryTabButton({ state, children }: SecondaryTabButtonProps) {
  const { colors, components } = useAppTheme()
  const { cornerRadius, padding } = components.tabbar.button.secondary
  // Keyed by every value of `state`, so a state added to the type without a fill here fails to
  // compile at `fills[state]`.
  const fills = {
    selected: colors.inverseTintHeavy,
    unselected: components.button.colors.text,
    pressed: colors.fillQuaternary,
  }
  return (
    <View
      style={[
        styles.row,
        {
          paddingHorizontal: padding.horizontal,
          paddingVertical: padding.vertical,
          borderRadius: cornerRadius,
          backgroundColor: fills[state],
        },
      ]}
    >
      <TabLabel color={state === 'selected' ? colors.tintSolid : colors.labelPrimary}>{children}</TabLabel>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
