/*
 * An icon button that leaves the current screen unless the caller supplies its own `onPress`.
 */
import { useNavigation } from '@react-navigation/native'
import type { ViewStyle } from 'react-native'
import { IconButton, type IconButtonProps } from './IconButton'

type BackButtonProps = Partial<IconButtonProps> & { position?: ViewStyle['position'] }

/**
 * Props spread after the defaults replace them, while `style` is merged last and can override
 * `position`.
 */
export function BackButton({ position, style, ...iconButton }: BackButtonProps) {
  const navigation = useNavigation()
  return (
    <IconButton
      variant="inverseSecondary"
      size="normal"
      icon="chevron-left"
      onPress={() => navigation.goBack()}
      {...iconButton}
      style={[{ position }, style]}
    />
  )
}
