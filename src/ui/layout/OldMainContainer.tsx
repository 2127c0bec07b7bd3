import { View, type ViewProps } from 'react-native'
import { useStyledTheme } from '#/theme/styledTheme'

/** The root of the oldest screens. No screen uses it. */
export function OldMainContainer({
  variant = 'primary',
  style,
  ...view
}: ViewProps & { variant?: 'primary' | 'secondary' }) {
  const { oldColors } = useStyledTheme()
  return <View {...view} style={[{ flex: 1, backgroundColor: oldColors[variant] }, style]} />
}
