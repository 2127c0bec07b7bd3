import { View, type ViewProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'

/** A heading with what belongs to it. */
export const Section = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ gap: spacing.m }, style]} />
)

/** The body of every analytics sheet. */
export const Content = ({ style, ...props }: ViewProps) => {
  const { colors } = useAppTheme()
  return <View {...props} style={[{ backgroundColor: colors.surface }, style]} />
}

/** A sheet's sections. */
export const RegularContent = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[{ padding: spacing.m, gap: spacing.m }, style]} />
)

/** The top of a sheet, with its value and its chart. */
export const HighlightedContent = ({ style, ...props }: ViewProps) => {
  const { colors } = useAppTheme()
  return <RegularContent {...props} style={[{ backgroundColor: colors.surfaceContainerHighest }, style]} />
}

/** In the place of a chart without points. */
export const EmptyChartData = ({ style, ...props }: ViewProps) => (
  <View
    {...props}
    style={[{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.m }, style]}
  >
    <BodyText1 semanticColor="primary" textAlign="center">
      Log workouts to generate data.
    </BodyText1>
  </View>
)
