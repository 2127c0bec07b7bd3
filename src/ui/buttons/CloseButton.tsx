/*
 * A cross that goes back unless told otherwise.
 */
import { useNavigation } from '@react-navigation/native'
import type { SemanticColor } from '#/theme/schemes'
import { IconButton, type IconButtonProps } from './IconButton'

interface CloseButtonProps extends Partial<
  Pick<IconButtonProps, 'variant' | 'size' | 'onPress' | 'noMargin' | 'style' | 'containerStyle'>
> {
  backgroundColor?: SemanticColor
  iconColor?: SemanticColor
}

export function CloseButton({
  variant,
  size = 'medium',
  backgroundColor,
  iconColor,
  onPress,
  ...look
}: CloseButtonProps) {
  const navigation = useNavigation()
  // The muted icon colour belongs to the default look only: once a variant is named, undefined is
  // passed and the variant's own content colour applies. `??` also keeps `goBack` when `onPress`
  // is passed as undefined.
  return (
    <IconButton
      variant={variant ?? 'secondary'}
      size={size}
      icon="cross"
      semanticBackgroundColor={backgroundColor}
      semanticIconColor={iconColor ?? (variant ? undefined : 'labelSecondary')}
      onPress={onPress ?? (() => navigation.goBack())}
      {...look}
    />
  )
}
