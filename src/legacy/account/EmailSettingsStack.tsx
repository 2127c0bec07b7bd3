/*
 * Shows the form for a new email address as a legacy stack. LegacyStack picks the step from
 * masterScreens, and the step gives AccountForm the schema and the function that changes the
 * email. Whatever confirmation useEmailChange returns is shown inside the same form as an alert.
 */
import { masterScreens } from '#/onboarding/masterScreens'
import { emailSchema, useEmailChange } from '#/settings/account/useEmailChange'
import { FlowState } from '#/state/slices/flowState'
import { FormText } from '#/ui/legacy/form/kit'
import { LegacyStack, type StepProps } from '../flow/LegacyStack'
import { AccountForm } from './AccountForm'

/**
 * The key must equal the step's name in masterScreens, as LegacyStack leaves out steps without a
 * screen.
 */
const screens = { EmailSettings }

export default function EmailSettingsStack() {
  return <LegacyStack steps={masterScreens[FlowState.EmailSettings]!} screens={screens} />
}

function EmailSettings({ header, footer }: StepProps) {
  const { email, confirmation, changeEmail } = useEmailChange()
  return (
    <AccountForm
      {...{ header, footer }}
      title="Change your email"
      fields={[
        {
          name: 'newEmail',
          label: 'New Email',
          placeholder: email ?? undefined,
          inputMode: 'email',
          autoComplete: 'email',
        },
        { name: 'password', label: 'Password', placeholder: 'Enter password', isPassword: true },
      ]}
      schema={emailSchema}
      submitLabel="CHANGE EMAIL"
      onSubmit={changeEmail}
    >
      {confirmation && (
        <FormText role="alert" style={{ marginBottom: 15 }}>
          {confirmation}
        </FormText>
      )}
    </AccountForm>
  )
}
