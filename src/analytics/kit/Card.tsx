/*
 * Wraps a MaterialCard in a frame that carries the shadow, and puts a Touchable between the two
 * when there is an onPress. The style goes to the card and, if there is one, to the Touchable as
 * well, but not to the frame.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { Touchable } from '#/ui/buttons/Touchable'
import { MaterialCard, type MaterialCardProps } from '#/ui/cards/MaterialCard'

const RADIUS = 18

interface CardProps extends Omit<MaterialCardProps, 'ref'> {
  backgroundColor?: SemanticColor
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  accessibilityLabel?: string
}

/** The frame of the analytics cards. Cards in a grid's row are equally high, others as high as their content. */
export function Card({
  backgroundColor = 'surfaceContainerHighest',
  borderRadius = RADIUS,
  gap = 's',
  style,
  onPress,
  accessibilityLabel,
  ...card
}: CardProps) {
  const { colors, shadows } = useAppTheme()
  // The card's own shadow is off because the frame draws it: this view clips its overflow, which
  // can cut off a shadow on iOS. Growing lets it fill a frame that is stretched to its row's
  // height.
  const content = (
    <MaterialCard
      backgroundColor={backgroundColor}
      borderRadius={borderRadius}
      gap={gap}
      noShadow
      style={[{ flexGrow: 1, overflow: 'hidden' }, style]}
      {...card}
    />
  )
  return (
    <View
      style={[
        {
          width: '100%',
          borderRadius: RADIUS,
          backgroundColor: colors.surfaceContainerHighest,
          elevation: 1,
        },
        shadows.containerFaint,
      ]}
    >
      {onPress ? (
        <Touchable accessibilityLabel={accessibilityLabel} onPress={onPress} style={[{ flexGrow: 1 }, style]}>
          {content}
        </Touchable>
      ) : (
        content
      )}
    </View>
  )
}
