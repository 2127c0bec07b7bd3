import type { ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'

interface CardProps {
  backgroundColor?: SemanticColor
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<View>
  /** By this the animation facility finds the view that it brings in. */
  nativeID?: string
}

/** A plain card that clips its content. */
export function Card({ backgroundColor = 'bgTertiary', style, children, ref, nativeID }: CardProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      ref={ref}
      nativeID={nativeID}
      style={[
        {
          backgroundColor: colors[backgroundColor],
          padding: spacing.sm,
          gap: spacing.m,
          borderRadius: cornerRadius.L,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      {children}
    </View>
  )
}

/** No screen uses it. */
export const AnimatedCard = Animated.createAnimatedComponent(Card)
