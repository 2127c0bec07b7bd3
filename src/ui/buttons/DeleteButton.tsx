/*
 * A bare trash icon in the error colour; it asks for no confirmation, so that is up to `onPress`.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { TransparentButton } from './TransparentButton'

export const DeleteButton = ({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) => (
  <TransparentButton accessibilityLabel="Delete" onPress={onPress} style={style}>
    <SvgIcon type="trash" semanticColor="error" />
  </TransparentButton>
)
