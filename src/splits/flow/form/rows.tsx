/*
 * Draws the form's rows for lifting days, weekdays and lift frequencies. A row is the anchor of a
 * bottom sheet: the sheet hands it an open function, a press on the row calls that, and the choice
 * comes back through onChange. A locked row calls onLockedPress instead, so its press doesn't open
 * the sheet. The rows keep no state of their own; value and error come in from the form.
 */
import { sortTrainingDays } from '#/model/trainingDays'
import type { CompetitionLift, TrainingDays } from '#/model/types'
import { countTrainingDays } from '#/programming/blockPreferences/dayRules'
import type { SemanticColor } from '#/theme/schemes'
import { LabelSmallText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { FormRow } from './FormRow'
import { FrequencyBottomSheet } from './FrequencyBottomSheet'
import { LiftingDaysBottomSheet } from './LiftingDaysBottomSheet'
import { SelectWeekdaysBottomSheet } from './SelectWeekdaysBottomSheet'

/**
 * Has the same shape as the result of choice in createFieldAccess, so a field's props can be
 * spread into a row.
 */
interface ChoiceRowProps<Value> {
  value: Value
  error?: string
  onChange: (value: Value) => void
}

interface LockableRowProps extends ChoiceRowProps<number> {
  /** Its value can't be changed. */
  isLocked: boolean
  /** A press on the locked row. */
  onLockedPress?: () => void
}

/**
 * A value of 0 means no choice yet and is passed on as undefined, not as '0'.
 */
export const LiftingDays = ({ value, error, onChange, isLocked, onLockedPress }: LockableRowProps) => (
  <LiftingDaysBottomSheet
    daysPerWeek={value}
    onChange={onChange}
    anchor={open => (
      <FormRow
        leftComponent="calendar-dates"
        label="Lifting Days"
        value={value ? String(value) : undefined}
        error={error}
        onPress={isLocked ? onLockedPress : open}
      />
    )}
  />
)

/**
 * Has no lock, unlike the other rows: weekdays can still be moved when the number of days is
 * fixed.
 */
interface SelectWeekdaysProps extends ChoiceRowProps<TrainingDays> {
  daysPerWeek: number
}

/**
 * With two of four days chosen, the caption reads '2/4 Days selected' and the value lists the two
 * names in the order of sortTrainingDays.
 */
export const SelectWeekdays = ({ value, error, onChange, daysPerWeek }: SelectWeekdaysProps) => (
  <SelectWeekdaysBottomSheet
    daysPerWeek={daysPerWeek}
    trainingDays={value}
    onChange={onChange}
    anchor={open => (
      <FormRow
        leftComponent="elements"
        label="Select Weekdays"
        caption={`${countTrainingDays(value)}/${daysPerWeek} Days selected`}
        value={sortTrainingDays(value)
          .map(([day]) => capitalizeFirstLetter(day))
          .join(', ')}
        error={error}
        onPress={open}
      />
    )}
  />
)

/**
 * The Record type makes a lift without an entry a type error, so the lookup in SelectFrequency
 * needs no fallback.
 */
const MARKS: Readonly<Record<CompetitionLift, [code: string, fill: SemanticColor, text: SemanticColor]>> = {
  squat: ['SQ', 'squatContainer', 'onSquatContainer'],
  bench: ['BN', 'benchContainer', 'onBenchContainer'],
  deadlift: ['DL', 'deadliftContainer', 'onDeadliftContainer'],
}

interface SelectFrequencyProps extends LockableRowProps {
  movement: CompetitionLift
  daysPerWeek: number
}

export function SelectFrequency({
  movement,
  value,
  error,
  onChange,
  isLocked,
  onLockedPress,
  daysPerWeek,
}: SelectFrequencyProps) {
  const [code, fill, text] = MARKS[movement]
  const label = `${capitalizeFirstLetter(movement)} Frequency`
  return (
    <FrequencyBottomSheet
      movement={movement}
      daysPerWeek={daysPerWeek}
      frequency={value}
      onChange={onChange}
      anchor={open => (
        <FormRow
          leftComponent={
            <Circle size={24} semanticColor={fill}>
              <LabelSmallText semanticColor={text} maxFontSizeMultiplier={1.2}>
                {code}
              </LabelSmallText>
            </Circle>
          }
          label={label}
          value={value ? `${value}x/week` : undefined}
          valueCaption={label}
          error={error}
          onPress={isLocked ? onLockedPress : open}
        />
      )}
    />
  )
}
