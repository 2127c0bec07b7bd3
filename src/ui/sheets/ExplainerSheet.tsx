import { BodyText1 } from '#/theme/Text'
import { ModalBottomSheet, type ModalBottomSheetProps } from './ModalBottomSheet'

/** A sheet for an explanation, given as a text or ready to be shown. */
export const ExplainerSheet = ({ children, ...sheet }: ModalBottomSheetProps) => (
  <ModalBottomSheet {...sheet}>
    {typeof children === 'string' ? <BodyText1 semanticColor="labelPrimary">{children}</BodyText1> : children}
  </ModalBottomSheet>
)
