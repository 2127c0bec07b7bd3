/*
 * Two menu rows let the lifter set the loads that belong to the bar itself, the bar and one
 * collar. Both read the exercise's record, fill a gap with a default, and hand the number to
 * NumericValueRow together with a validation schema for the record's unit. A saved number goes
 * back through useChange as a change of one field.
 */
import { defaultBarWeight, defaultWeightPerCollar } from '#/engine/warmups/warmupDefaults'
import { validationSchema } from './barWeightRule'
import { useChange, type ExerciseProps } from './exerciseRecord'
import { NumericValueRow } from './NumericValueRow'

/** What the empty bar weighs. */
export function BarWeight({ exercise }: ExerciseProps) {
  const change = useChange(exercise)
  const { units = 'kg', barWeight } = exercise
  // The default depends on the unit, so it has to be worked out after units is known. It fills in
  // for a missing bar weight, while a stored 0 is still shown as 0.
  const defaultValue = defaultBarWeight(units)
  return (
    <NumericValueRow
      label="Bar Weight"
      header={{
        title: 'Update bar weight',
        subtitle: 'This affects warmup calculations and displayed bar loads',
      }}
      textInput={{
        label: 'Bar Weight',
        value: barWeight ?? defaultValue,
        defaultValue,
        affix: units,
        customValidation: validationSchema(units),
      }}
      saveButton={{ text: 'Save Bar Weight', onSave: value => change({ barWeight: value }) }}
    />
  )
}

/** What one of the two collars weighs that hold the plates. */
export function WeightPerCollar({ exercise }: ExerciseProps) {
  const change = useChange(exercise)
  // Unlike the bar's, this default is one number for both units.
  const { units = 'kg', weightPerCollar = defaultWeightPerCollar } = exercise
  return (
    <NumericValueRow
      label="Weight Per Collar"
      header={{
        title: 'Enter the weight of one collar',
        subtitle: 'This affects displayed plate math bar loads',
      }}
      textInput={{
        label: 'Weight of One Collar',
        value: weightPerCollar,
        defaultValue: defaultWeightPerCollar,
        affix: units,
        customValidation: validationSchema(units),
      }}
      saveButton={{
        text: 'Save Weight of One Collar',
        onSave: value => change({ weightPerCollar: value }),
      }}
    />
  )
}
