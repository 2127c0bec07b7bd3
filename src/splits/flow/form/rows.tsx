import { useRef } from 'react'
import type { CompetitionLift, TrainingDays } from '#/model/types'
import { countTrainingDays, getDaysText } from '#/programming/blockPreferences/dayRules'
import type { SemanticColor } from '#/theme/schemes'
import { LabelSmallText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { FormRow } from './FormRow'
import { FrequencyBottomSheet } from './FrequencyBottomSheet'
import { LiftingDaysBottomSheet } from './LiftingDaysBottomSheet'
import { SelectWeekdaysBottomSheet } from './SelectWeekdaysBottomSheet'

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

export function LiftingDays({ value, error, onChange, isLocked, onLockedPress }: LockableRowProps) {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <FormRow
        leftComponent="calendar-dates"
        label="Lifting Days"
        value={value ? String(value) : undefined}
        error={error}
        onPress={isLocked ? onLockedPress : () => sheet.current?.expand()}
      />
      <LiftingDaysBottomSheet
        ref={sheet}
        daysPerWeek={value}
        onChange={daysPerWeek => {
          onChange(daysPerWeek)
          sheet.current?.close()
        }}
      />
    </>
  )
}

export function SelectWeekdays({
  value,
  error,
  onChange,
  daysPerWeek,
}: ChoiceRowProps<TrainingDays> & { daysPerWeek: number }) {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <FormRow
        leftComponent="elements"
        label="Select Weekdays"
        caption={`${countTrainingDays(value)}/${daysPerWeek} Days selected`}
        value={getDaysText(value)}
        error={error}
        onPress={() => sheet.current?.expand()}
      />
      <SelectWeekdaysBottomSheet
        ref={sheet}
        daysPerWeek={daysPerWeek}
        trainingDays={value}
        onChange={onChange}
      />
    </>
  )
}

const MARKS: Readonly<Record<CompetitionLift, [code: string, fill: SemanticColor, text: SemanticColor]>> = {
  squat: ['SQ', 'squatContainer', 'onSquatContainer'],
  bench: ['BN', 'benchContainer', 'onBenchContainer'],
  deadlift: ['DL', 'deadliftContainer', 'onDeadliftContainer'],
}

interface SelectFrequencyProps extends LockableRowProps {
  movement: CompetitionLift
  daysPerWeek: number
  /** There is nothing to choose from before the days are chosen. */
  onDaysMissing: () => void
}

export function SelectFrequency({
  movement,
  value,
  error,
  onChange,
  isLocked,
  onLockedPress,
  daysPerWeek,
  onDaysMissing,
}: SelectFrequencyProps) {
  const sheet = useRef<SheetHandle>(null)
  const [code, fill, text] = MARKS[movement]
  const label = `${capitalizeFirstLetter(movement)} Frequency`
  const choose = () => (daysPerWeek || movement === 'deadlift' ? sheet.current?.expand() : onDaysMissing())
  return (
    <>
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
        error={error}
        onPress={isLocked ? onLockedPress : choose}
      />
      <FrequencyBottomSheet
        ref={sheet}
        movement={movement}
        daysPerWeek={daysPerWeek}
        frequency={value}
        onChange={frequency => {
          onChange(frequency)
          sheet.current?.close()
        }}
      />
    </>
  )
}
