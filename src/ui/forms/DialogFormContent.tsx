import { View, type ViewProps } from 'react-native'
import { spacing } from '#/theme/spacing'

/** The fields of a form that is as high as they are. No screen uses it. */
export const DialogFormContent = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ rowGap: spacing.m }, style]} />
)
