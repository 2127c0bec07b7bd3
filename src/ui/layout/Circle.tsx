/*
 * Draws a round view of the given diameter with its children centred. Without `semanticColor` it
 * has no fill of its own.
 */
import type { ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'

export interface CircleProps {
  size: number
  semanticColor?: SemanticColor
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<View>
}

export function Circle({ size, semanticColor, style, children, ref }: CircleProps) {
  const { colors } = useAppTheme()
  // Half the size would do as radius; a larger one is cut down to that, so 40 by 40 with a radius
  // of 40 is still a circle.
  return (
    <View
      ref={ref}
      style={[
        { width: size, height: size, borderRadius: size, alignItems: 'center', justifyContent: 'center' },
        semanticColor && { backgroundColor: colors[semanticColor] },
        style,
      ]}
    >
      {children}
    </View>
  )
}
