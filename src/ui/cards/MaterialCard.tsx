/*
 * Provides a themed surface for other content: background, corners, gap, padding and a faint
 * shadow in one View. Props name theme colours and spacing steps, which are looked up at render.
 * The caller's `style` stands last in the array and so overrides what the props have set.
 */
import type { ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { SpacingType } from '#/theme/deviceMetrics'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { paddingStyle, type Paddings } from '../layout/spacingStyle'

export interface MaterialCardProps extends Paddings {
  backgroundColor?: SemanticColor
  /**
   * Replaces the theme's XL radius. The fallback uses `??`, so 0 is kept and gives square corners.
   */
  borderRadius?: number
  gap?: SpacingType
  alignSelf?: ViewStyle['alignSelf']
  alignItems?: ViewStyle['alignItems']
  justifyContent?: ViewStyle['justifyContent']
  noShadow?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<View>
  /** By this the animation facility finds the view that it brings in. */
  nativeID?: string
}

/**
 * The rest object goes whole into `paddingStyle`, so a new prop that is not a padding has to be
 * taken out by name here.
 */
export function MaterialCard({
  backgroundColor = 'bgTertiary',
  borderRadius,
  padding = 'm',
  gap = 'none',
  alignSelf,
  alignItems,
  justifyContent,
  noShadow = false,
  style,
  children,
  ref,
  nativeID,
  ...paddings
}: MaterialCardProps) {
  const { colors, cornerRadius, shadows } = useAppTheme()
  return (
    <View
      ref={ref}
      nativeID={nativeID}
      style={[
        {
          backgroundColor: colors[backgroundColor],
          borderRadius: borderRadius ?? cornerRadius.XL,
          gap: spacing[gap],
          alignSelf,
          alignItems,
          justifyContent,
        },
        paddingStyle({ padding, ...paddings }),
        !noShadow && shadows.containerFaint,
        style,
      ]}
    >
      {children}
    </View>
  )
}

/**
 * The animated wrapper works through `style` and `ref`, so the card must keep passing both to its
 * View.
 */
export const AnimatedMaterialCard = Animated.createAnimatedComponent(MaterialCard)
