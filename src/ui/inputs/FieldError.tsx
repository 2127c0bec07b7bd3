import { FieldErrorText } from '../forms/errorsInSight'
import { Spacer } from '../layout/Spacer'

/** The line under a field that says what is wrong with its value; nothing while there is nothing to say. */
export const FieldError = ({ children }: { children?: string }) =>
  children ? (
    <>
      <Spacer height="xs" />
      <FieldErrorText>{children}</FieldErrorText>
    </>
  ) : null
