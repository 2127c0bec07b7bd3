import type { FormikProps } from 'formik'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import type { SplitValues } from './formValues'
import { Input } from './Input'
import { LiftingDays, SelectFrequency, SelectWeekdays } from './rows'

interface SplitFieldsProps {
  form: FormikProps<SplitValues>
  hasDescription?: boolean
  isNameLocked: boolean
  /** The days and sessions belong to a week that is stored. */
  isWeekLocked: boolean
  /** A press on one of those. */
  onLockedPress?: () => void
  onWeekdaysChange?: (values: SplitValues) => void
}

export function SplitFields({
  form: { values, errors, touched, setFieldValue, setFieldTouched },
  hasDescription = false,
  isNameLocked,
  isWeekLocked,
  onLockedPress,
  onWeekdaysChange,
}: SplitFieldsProps) {
  const getError = (name: keyof SplitValues) =>
    touched[name] ? (errors[name] as string | undefined) : undefined
  const text = (name: 'programName' | 'description') => ({
    value: values[name],
    error: getError(name),
    onChangeText: (typed: string) => void setFieldValue(name, typed),
    onBlur: () => void setFieldTouched(name),
  })
  const choice = <Name extends keyof SplitValues>(name: Name) => ({
    value: values[name],
    error: getError(name),
    onChange: (value: SplitValues[Name]) => {
      void setFieldTouched(name, true, false)
      void setFieldValue(name, value)
    },
  })
  const lock = { isLocked: isWeekLocked, onLockedPress }
  const weekdays = choice('trainingDays')
  return (
    <>
      <SettingsGroup>
        <Input {...text('programName')} placeholder="Program Name" editable={!isNameLocked} />
        {hasDescription && <Input {...text('description')} placeholder="Description" />}
      </SettingsGroup>
      <SettingsGroup>
        <LiftingDays {...choice('daysPerWeek')} {...lock} />
        <SelectWeekdays
          {...weekdays}
          daysPerWeek={values.daysPerWeek}
          onChange={trainingDays => {
            weekdays.onChange(trainingDays)
            onWeekdaysChange?.({ ...values, trainingDays })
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
            onDaysMissing={() => void setFieldTouched('daysPerWeek')}
          />
        ))}
      </SettingsGroup>
    </>
  )
}
