import { masterScreens } from '#/onboarding/masterScreens'
import { passwordSchema, usePasswordChange } from '#/settings/account/usePasswordChange'
import { FlowState } from '#/state/slices/flowState'
import { LegacyStack, type StepProps } from '../flow/LegacyStack'
import { AccountForm } from './AccountForm'

const screens = { PasswordSettings }

export default function PasswordSettingsStack() {
  return <LegacyStack steps={masterScreens[FlowState.PasswordSettings]!} screens={screens} />
}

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
      schema={passwordSchema}
      submitLabel="CHANGE PASSWORD"
      onSubmit={changePassword}
    />
  )
}
