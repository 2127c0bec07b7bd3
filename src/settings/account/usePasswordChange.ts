import { object, ref, string } from 'yup'
import { updatePassword } from '#/program/account/changeAccount'
import {
  dismissNotification,
  showErrorNotification,
  showSuccessNotification,
} from '#/state/slices/notifications'
import { useAppDispatch } from '#/state/store'
import { PASSWORDS_MUST_MATCH, REQUIRED } from '#/ui/forms/validationMessages'
import { passwordRule } from './passwordRule'

export const passwordSchema = object({
  currentPassword: passwordRule,
  newPassword: passwordRule,
  confirmPassword: string()
    .required(REQUIRED)
    .oneOf([ref('newPassword')], PASSWORDS_MUST_MATCH),
})

/** For a form that changes the password. */
export function usePasswordChange() {
  const dispatch = useAppDispatch()
  return async (values: { currentPassword: string; newPassword: string }) => {
    dispatch(dismissNotification()) // what went wrong the last time no longer counts
    const failure = await dispatch(updatePassword(values))
    dispatch(
      failure
        ? showErrorNotification({ description: failure.message })
        : showSuccessNotification({ description: 'Your password has been updated' }),
    )
  }
}
