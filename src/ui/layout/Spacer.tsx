import { View, type StyleProp, type ViewStyle } from 'react-native'
import { distance, type Distance } from './spacingStyle'

interface SpacerProps {
  width?: Distance
  height?: Distance
  style?: StyleProp<ViewStyle>
}

/** An empty place of the given size; without one it takes all the free space. */
export function Spacer({ width, height, style }: SpacerProps) {
  const size: ViewStyle =
    width === undefined && height === undefined
      ? { flex: 1 }
      : {
          width: width === undefined ? undefined : distance(width),
          height: height === undefined ? undefined : distance(height),
        }
  return <View style={[size, style]} />
}
