/*
 * Wraps its children in a view that fills the free space of its parent. Padding and gap are given
 * by name and looked up in the spacing scale, and the ground colour is looked up in the current
 * theme.
 */
import type { ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SpacingType } from '#/theme/deviceMetrics'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'

interface MaterialContentContainerProps {
  ref?: Ref<View>
  backgroundColor?: SemanticColor
  padding?: SpacingType
  gap?: SpacingType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function MaterialContentContainer({
  ref,
  backgroundColor,
  padding = 'm',
  gap = 'm',
  style,
  children,
}: MaterialContentContainerProps) {
  const { colors } = useAppTheme()
  // Without a `backgroundColor` the lookup is skipped and no ground is set. `style` comes last in
  // the array, so it overrides the values before it.
  return (
    <View
      ref={ref}
      style={[
        {
          flex: 1,
          padding: spacing[padding],
          gap: spacing[gap],
          backgroundColor: backgroundColor && colors[backgroundColor],
        },
        style,
      ]}
    >
      {children}
    </View>
  )
}
