/*
 * The same title at font size 50, which the caller's style can still override.
 */
import { FormTitle, type FormTitleProps } from './FormTitle'

export const LargeFormTitle = ({ style, ...props }: FormTitleProps) => (
  <FormTitle {...props} style={[{ fontSize: 50 }, style]} />
)
