/*
 * Centres its children both ways; the caller's `style` comes last and wins.
 */
import { View, type ViewProps } from 'react-native'

export const Center = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ alignItems: 'center', justifyContent: 'center' }, style]} />
)
