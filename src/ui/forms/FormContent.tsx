import type { Ref } from 'react'
import { View, type ViewProps } from 'react-native'
import { spacing } from '#/theme/spacing'

/** The fields of a form one below the other; takes the free height. */
export const FormContent = ({ style, ...view }: ViewProps & { ref?: Ref<View> }) => (
  <View {...view} style={[{ flexGrow: 1, rowGap: spacing.m }, style]} />
)
