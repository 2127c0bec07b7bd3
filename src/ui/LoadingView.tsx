import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { LoadingAnimation } from './LoadingAnimation'

/** Fills its place with the loading animation. It stands at the same height with and without a text. */
export function LoadingView({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.view, { backgroundColor: colors.surface }, style]}>
      <LoadingAnimation />
      <Text textAlign="center" style={styles.text}>
        {text || ' '}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.l },
  text: { marginTop: 16, fontSize: 16 },
})
