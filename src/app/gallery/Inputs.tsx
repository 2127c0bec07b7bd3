/*
 * Shows the text, date, toggle and quantity inputs, in their filled, empty and failing states. A
 * few pieces of state are shared between samples, so typing in one field updates the others bound
 * to the same value. Fields with a fixed value and no change handler are there for their looks.
 */
import { useState } from 'react'
import { BodyText3 } from '#/theme/Text'
import { DateInput } from '#/ui/inputs/DateInput'
import { DefaultToggleItem } from '#/ui/inputs/DefaultToggleItem'
import { Input } from '#/ui/inputs/Input'
import { InputTag } from '#/ui/inputs/InputTag'
import { LargeInput } from '#/ui/inputs/LargeInput'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { QuantityInput } from '#/ui/inputs/QuantityInput'
import { ToggleInput } from '#/ui/inputs/ToggleInput'
import { TwoFieldsInput } from '#/ui/inputs/TwoFieldsInput'
import { Column } from '#/ui/layout/Column'
import { Row } from '#/ui/layout/Row'
import { Sample } from './Sample'

/**
 * The toggle refers to these by position, and each text is also its own key, so the entries must
 * differ.
 */
const units = ['lbs', 'kg']

export function Inputs() {
  // Shared by the Name input and the first two MaterialInputs, which makes it easy to compare how
  // the filled and outlined modes treat the same text.
  const [name, setName] = useState('')
  // Kept as text, not as a number, so that a half-typed "82." survives until the next key. It
  // feeds the Squat input, TwoFieldsInput, the first LargeInput and the Carbs quantity: typing 90
  // in one shows 90 in all four.
  const [weight, setWeight] = useState('82.5')
  // Position 1 in units, so kg is selected at first. Switching it converts nothing: the weight and
  // the kg labels in the other samples stay as they are.
  const [unitIndex, setUnitIndex] = useState(1)
  // Months count from 0, so this is 31 December 2024 in local time. It lies after the Start
  // field's min, which is 1 January 2024. The type allows null for a date that has been cleared.
  const [date, setDate] = useState<Date | null>(new Date(2024, 11, 31))
  return (
    <>
      <Sample of="Input">
        <Column alignItems="stretch" gap="m">
          <Input title="Name" placeholder="First and last" value={name} onChangeText={setName} />
          <Input title="Email" value="ada@example" error="Invalid Email" />
          <Input
            title="Squat"
            value={weight}
            onChangeText={setWeight}
            rightComponent={<BodyText3>kg</BodyText3>}
          />
        </Column>
      </Sample>
      <Sample of="TwoFieldsInput">
        <TwoFieldsInput title="Bodyweight" value={weight} onChangeText={setWeight} secondField="kg" />
      </Sample>
      <Sample of="DateInput">
        <Column alignItems="stretch" gap="m">
          <DateInput title="Start" value={date} min={new Date(2024, 0, 1)} onDateChange={setDate} />
          <DateInput title="Unset" max={new Date(2010, 0, 1)} error="Required" onDateChange={setDate} />
        </Column>
      </Sample>
      <Sample of="ToggleInput">
        <ToggleInput
          title="Units"
          data={units}
          keyExtractor={unit => unit}
          renderItem={({ item, isSelected }) => (
            <DefaultToggleItem isSelected={isSelected}>{item}</DefaultToggleItem>
          )}
          selectedIndex={unitIndex}
          onSelectedIndexChange={setUnitIndex}
        />
      </Sample>
      <Sample of="LargeInput">
        <LargeInput
          title="Your weight"
          value={weight}
          onChangeText={setWeight}
          inputMode="decimal"
          suffix="kg"
          tag="Weigh yourself in the morning"
        />
        <LargeInput value="" placeholder="0" suffix="cm" error="Required" tag="" />
      </Sample>
      <Sample of="InputTag" inRow>
        <InputTag>Advice</InputTag>
        <InputTag semanticColor="primary" fontSize={14} onPress={() => {}}>
          Pressable
        </InputTag>
      </Sample>
      <Sample of="QuantityInput">
        <Row>
          <QuantityInput
            label="Fat"
            labelColor="Purple5"
            value="70"
            rightComponent={<BodyText3>g</BodyText3>}
          />
          <QuantityInput
            label="Carbs"
            value={weight}
            onChangeText={setWeight}
            rightComponent={<BodyText3>g</BodyText3>}
          />
          <QuantityInput value="160" />
        </Row>
      </Sample>
      <Sample of="MaterialInput">
        <Column alignItems="stretch" gap="m">
          <MaterialInput label="Search exercises" value={name} onChangeText={setName} />
          <MaterialInput mode="outlined" label="Outlined" value={name} onChangeText={setName} />
          <MaterialInput label="Weight" value="abc" errorMessage="Must be a valid number" />
        </Column>
      </Sample>
    </>
  )
}
