/*
 * Lays out the fields of the split form and connects each to Formik: texts through a local helper,
 * the other choices through createFieldAccess. Changing the number of days reaches the frequency
 * rows too, as they get daysPerWeek to work out their options. A change of weekdays is also
 * reported to the parent, which may store it outside the form's submit.
 */
import type { FormikProps } from 'formik'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { createFieldAccess } from './fieldAccess'
import type { SplitValues } from './formValues'
import { Input } from './Input'
import { LiftingDays, SelectFrequency, SelectWeekdays } from './rows'

interface SplitFieldsProps {
  form: FormikProps<SplitValues>
  /**
   * Covers the name alone; the description can be edited in either case.
   */
  isNameLocked: boolean
  /** The days and sessions belong to a week that is stored. */
  isWeekLocked: boolean
  /** A press on one of those. */
  onLockedPress?: () => void
  onWeekdaysChange: (values: SplitValues) => void
}

export function SplitFields({
  form,
  isNameLocked,
  isWeekLocked,
  onLockedPress,
  onWeekdaysChange,
}: SplitFieldsProps) {
  const { values, setFieldValue, setFieldTouched } = form
  const { getError, choice } = createFieldAccess(form)
  // Bundles what Input needs for a field. Leaving the field marks it as touched in Formik.
  const text = (name: 'programName' | 'description') => ({
    value: values[name],
    error: getError(name),
    onChangeText: (typed: string) => void setFieldValue(name, typed),
    onBlur: () => void setFieldTouched(name),
  })
  // Given to the days row and the frequency rows but not to the weekdays, which stay open to
  // change even when the week is locked.
  const lock = { isLocked: isWeekLocked, onLockedPress }
  const weekdays = choice('trainingDays')
  return (
    <>
      <SettingsGroup>
        <Input {...text('programName')} placeholder="Program Name" editable={!isNameLocked} />
        <Input {...text('description')} placeholder="Description" />
      </SettingsGroup>
      <SettingsGroup>
        <LiftingDays {...choice('daysPerWeek')} {...lock} />
        <SelectWeekdays
          {...weekdays}
          daysPerWeek={values.daysPerWeek}
          onChange={trainingDays => {
            // The form is updated first and the parent told after. The values here still belong to
            // the render before the change, so the new days are merged in by hand; passing the
            // values alone would report the old ones.
            weekdays.onChange(trainingDays)
            onWeekdaysChange({ ...values, trainingDays })
          }}
        />
      </SettingsGroup>
      <SettingsGroup>
        {(['squat', 'bench', 'deadlift'] as const).map(movement => (
          <SelectFrequency
            key={movement}
            {...choice(`${movement}Frequency`)}
            {...lock}
            movement={movement}
            daysPerWeek={values.daysPerWeek}
          />
        ))}
      </SettingsGroup>
    </>
  )
}
