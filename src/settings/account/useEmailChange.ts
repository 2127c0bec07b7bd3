import { useState } from 'react'
import { object, string } from 'yup'
import { updateEmail } from '#/program/account/changeAccount'
import { isErrorMessage } from '#/state/errors'
import {
  dismissNotification,
  showErrorNotification,
  showSuccessNotification,
} from '#/state/slices/notifications'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { INVALID_EMAIL, REQUIRED } from '#/ui/forms/validationMessages'
import { passwordRule } from './passwordRule'

export const emailSchema = object({
  newEmail: string().trim().required(REQUIRED).email(INVALID_EMAIL),
  password: passwordRule,
})

/** For a form that changes the address to sign in with. */
export function useEmailChange() {
  const dispatch = useAppDispatch()
  const email = useTypedSelector(state => state.firebase.auth.email)
  /** The address that a mail has gone to. */
  const [unconfirmed, setUnconfirmed] = useState<string>()

  async function changeEmail({ newEmail, password }: { newEmail: string; password: string }) {
    dispatch(dismissNotification()) // what went wrong the last time no longer counts
    const address = newEmail.trim()
    const result = await dispatch(updateEmail({ newEmail: address, currentPassword: password }))
    if (isErrorMessage(result)) {
      dispatch(showErrorNotification({ description: result.message }))
      return
    }
    setUnconfirmed(result === 'verify' ? address : undefined)
    if (!result) dispatch(showSuccessNotification({ description: 'Your email has been updated' }))
  }
  return {
    email,
    /** What they have to do before the new address counts. */
    confirmation: unconfirmed
      ? `We have sent a link to ${unconfirmed}. Until you open it, you sign in with ${email}.`
      : undefined,
    changeEmail,
  }
}
