/*
 * Moves its children to the column's end side; `style` can override it.
 */
import { View, type ViewProps } from 'react-native'

export const AlignRight = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ alignItems: 'flex-end' }, style]} />
)
