/*
 * Shows the form for a new password as a legacy stack of the steps that have a screen here. The
 * step itself keeps no state: AccountForm gets the fields, the schema and the function from
 * usePasswordChange.
 */
import { ref, string } from 'yup'
import { masterScreens } from '#/onboarding/masterScreens'
import { passwordSchema, usePasswordChange } from '#/settings/account/usePasswordChange'
import { FlowState } from '#/state/slices/flowState'
import { PASSWORDS_MUST_MATCH } from '#/ui/forms/validationMessages'
import { LegacyStack, type StepProps } from '../flow/LegacyStack'
import { AccountForm } from './AccountForm'

const screens = { PasswordSettings }

export default function PasswordSettingsStack() {
  return <LegacyStack steps={masterScreens[FlowState.PasswordSettings]!} screens={screens} />
}

/**
 * Adds the repeated password, which only this form asks for, to the shared rules. The ref reads
 * newPassword when the form is validated, so "abcd" repeated as "abce" gives PASSWORDS_MUST_MATCH.
 */
const schema = passwordSchema.shape({
  confirmPassword: string()
    .required('Password confirm is required')
    .oneOf([ref('newPassword')], PASSWORDS_MUST_MATCH),
})

/**
 * Stands outside the component, so each render hands on the same array.
 */
const fields = [
  {
    name: 'currentPassword',
    label: 'Current Password',
    placeholder: 'Enter current password',
    isPassword: true,
  },
  { name: 'newPassword', label: 'New Password', placeholder: 'Enter new password', isPassword: true },
  {
    name: 'confirmPassword',
    label: 'Confirm Password',
    placeholder: 'Enter password again',
    isPassword: true,
  },
] as const

function PasswordSettings({ header, footer }: StepProps) {
  const changePassword = usePasswordChange()
  return (
    <AccountForm
      {...{ header, footer }}
      title="Change your password"
      fields={fields}
      schema={schema}
      submitLabel="CHANGE PASSWORD"
      onSubmit={changePassword}
    />
  )
}
