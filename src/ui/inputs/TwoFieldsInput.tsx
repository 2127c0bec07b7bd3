import { spacing } from '#/theme/spacing'
import { ButtonMediumText } from '#/theme/Text'
import { Input, type InputProps } from './Input'

/** A text field with a second box beside it, for a unit. */
export const TwoFieldsInput = ({ secondField, ...input }: InputProps & { secondField?: string }) => (
  <Input
    hideBorder
    secondContent={
      <ButtonMediumText style={{ paddingHorizontal: spacing.m }}>{secondField}</ButtonMediumText>
    }
    {...input}
  />
)
