import { Text } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { BodyText3 } from '#/theme/Text'

/** How such a line looks: its numbers are no lifter's. No screen uses it. */
export function Statistics() {
  const { colors } = useAppTheme()
  const number = { color: colors.secondary }
  return (
    <BodyText3 numberOfLines={1} textAlign="center">
      <Text style={number}>74 </Text>Logged Sessions · <Text style={number}>108 </Text>Day Nutrition Streak
    </BodyText3>
  )
}
