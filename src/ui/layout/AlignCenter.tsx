/*
 * Centres its children across the column, unless the caller's `style` overrides it.
 */
import { View, type ViewProps } from 'react-native'

export const AlignCenter = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ alignItems: 'center' }, style]} />
)
