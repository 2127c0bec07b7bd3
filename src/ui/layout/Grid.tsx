import { Children, useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { distance, type Distance } from './spacingStyle'

interface GridProps {
  columns?: number
  gap?: Distance
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Equal columns. A child that draws nothing still holds its cell; others are as high as their row. */
export function Grid({ columns = 1, gap = 's', style, children }: GridProps) {
  const [width, setWidth] = useState(0)
  const points = distance(gap)
  const count = Math.floor(columns)
  const cell: ViewStyle | undefined =
    count > 1
      ? {
          flexDirection: 'row', // stretches the child to the height of its row
          width: Math.floor((width - (count - 1) * points) / count),
          flexGrow: 0,
          flexShrink: 0,
        }
      : undefined
  return (
    <View
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={[count > 1 && { flexDirection: 'row', flexWrap: 'wrap' }, { gap: points }, style]}
    >
      {width > 0 && Children.map(children, child => <View style={cell}>{child}</View>)}
    </View>
  )
}
