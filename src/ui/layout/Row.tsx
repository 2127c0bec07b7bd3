/*
 * Lays out children horizontally and turns spacing keys into points. The layout props and the
 * paddings form the first two style entries and the caller's style the third, so a value in style
 * beats the same one given as a prop. The ref goes straight to the View, so a holder of it gets
 * the native view and not a wrapper.
 */
import type { ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'
import { paddingStyle, type Paddings } from './spacingStyle'

/**
 * What Row doesn't take out by name ends up in paddings, from which paddingStyle picks the keys it
 * knows. A new prop must therefore be destructured in Row, or it is dropped without an error.
 */
export interface RowProps extends Paddings<'padding' | 'paddingHorizontal' | 'paddingVertical'> {
  alignItems?: ViewStyle['alignItems']
  alignSelf?: ViewStyle['alignSelf']
  justifyContent?: ViewStyle['justifyContent']
  gap?: SpacingType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<View>
  /** By this the animation facility finds the view that it brings in. */
  nativeID?: string
}

/** Children side by side. */
export function Row({
  alignItems = 'center',
  alignSelf,
  justifyContent,
  gap = 's',
  style,
  children,
  ref,
  nativeID,
  ...paddings
}: RowProps) {
  return (
    <View
      ref={ref}
      nativeID={nativeID}
      style={[
        { flexDirection: 'row', alignItems, alignSelf, justifyContent, gap: spacing[gap] },
        paddingStyle(paddings),
        style,
      ]}
    >
      {children}
    </View>
  )
}

export const AnimatedRow = Animated.createAnimatedComponent(Row)
