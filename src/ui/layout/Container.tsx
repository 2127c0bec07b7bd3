import { View, type ViewProps } from 'react-native'

export const Container = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ flexDirection: 'row' }, style]} />
)
