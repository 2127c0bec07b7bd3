import { View, type ViewProps } from 'react-native'

/** No screen uses it. */
export const Container = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ flexDirection: 'row' }, style]} />
)
