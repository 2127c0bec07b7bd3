/*
 * Lists the lifter's profile as rows that are pressed or typed in. The values and the functions
 * that change them come from useProfileEdits, so this screen keeps no copy of the profile. A
 * change goes through one of those functions and shows up once the hook returns the new value. The
 * screen's own state is only which dialog is open.
 */
import { useState } from 'react'
import { dateToDate, formatLongTwoDigitDay, getCalendarDay } from '#/model/dates'
import { isStandard } from '#/model/units'
import { masterScreens } from '#/onboarding/masterScreens'
import { getBirthdayLimits, getUsualBirthday } from '#/onboarding/questions/body/birthday'
import { FlowState } from '#/state/slices/flowState'
import { appTheme } from '#/theme/formTheme'
import { GradientTitleHeader } from '#/ui/headers/GradientTitleHeader'
import { FormWrapper } from '#/ui/legacy/form/fields'
import { DatePicker } from '#/ui/platform/DatePicker'
import { LegacyStack, type StepProps } from '../flow/LegacyStack'
import { DeleteAccountModal } from './DeleteAccountModal'
import { ProfileSettingsRow, TypedRow } from './ProfileRows'
import { useProfileEdits } from './useProfileEdits'

/**
 * LegacyStack looks the screen up by this key, so it has to stay the step's name in masterScreens.
 */
const screens = { ProfileSettings }

export default function ProfileSettingsStack() {
  return <LegacyStack steps={masterScreens[FlowState.ProfileSettings]!} screens={screens} />
}

function ProfileSettings({ header, footer }: StepProps) {
  const edits = useProfileEdits()
  const { unitsIndex, prefersNotToSay } = edits
  // The modal is mounted only while this is true, so it starts afresh each time it is opened.
  const [isDeleting, setDeleting] = useState(false)
  // The units decide more than the suffixes. They are also part of the keys of the height and
  // bodyweight rows, so that a switch mounts both anew and drops half-typed text. Otherwise a
  // "180" typed as pounds could be saved as kilograms.
  const isInPounds = isStandard(unitsIndex)
  // Shown only if prefersNotToSay is false. If it is true, the row gets no onPress and so cannot
  // be pressed.
  const gender = edits.genderIndex === 0 ? 'Male' : 'Female'
  return (
    <FormWrapper
      header={
        <>
          {header}
          <GradientTitleHeader
            title="Profile"
            subheading="Edit your profile below, please note that this will have no effect unless you create a new program."
          />
        </>
      }
    >
      <ProfileSettingsRow
        title="Units"
        value={isInPounds ? 'Standard (pounds/inches)' : 'Metric (kilograms, centimeters)'}
        onPress={edits.switchUnits}
      />
      <TypedRow title="Name" stored={edits.name} onSave={edits.saveName} />
      <TypedRow
        key={`height ${unitsIndex}`}
        title="Height"
        suffix={isInPounds ? 'in' : 'cm'}
        keyboard="decimal-pad"
        stored={edits.height}
        onSave={edits.saveHeight}
      />
      <TypedRow
        key={`bodyweight ${unitsIndex}`}
        title="Bodyweight"
        suffix={isInPounds ? 'lb' : 'kg'}
        keyboard="decimal-pad"
        stored={edits.bodyweight}
        onSave={edits.saveBodyweight}
      />
      <ProfileSettingsRow
        title="Gender"
        value={prefersNotToSay ? 'Prefer Not To Say' : gender}
        onPress={prefersNotToSay ? undefined : edits.switchGender}
      />
      <BirthdayRow stored={edits.birthday} onSave={edits.saveBirthday} />
      <ProfileSettingsRow
        title="Delete Account"
        titleColor={appTheme['color-danger-500']}
        onPress={() => setDeleting(true)}
      />
      {footer}
      {isDeleting && <DeleteAccountModal onClose={() => setDeleting(false)} />}
    </FormWrapper>
  )
}

/**
 * Unlike the typed rows, this one saves as soon as the picker is confirmed and does not learn
 * whether that worked. It holds no picked date of its own: the row goes on showing the stored one
 * until a new one comes in.
 */
function BirthdayRow({ stored, onSave }: { stored: unknown; onSave: (birthday: Date) => void }) {
  const [isPicking, setPicking] = useState(false)
  const { earliest, latest } = getBirthdayLimits()
  // Without a stored birthday the row has no value, and the picker opens at the usual birthday
  // instead.
  const birthday = stored ? dateToDate(stored) : undefined
  return (
    <>
      <ProfileSettingsRow
        title="Birthday"
        value={birthday && formatLongTwoDigitDay(getCalendarDay(birthday))}
        onPress={() => setPicking(true)}
      />
      <DatePicker
        isVisible={isPicking}
        value={birthday ?? getUsualBirthday()}
        minimumDate={earliest}
        maximumDate={latest}
        onConfirm={picked => {
          // Closes the picker before the save begins, so it does not stay open while the change is
          // stored.
          setPicking(false)
          onSave(picked)
        }}
        onCancel={() => setPicking(false)}
      />
    </>
  )
}
