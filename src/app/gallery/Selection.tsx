/*
 * Shows the components for choosing one or several items from a list. A choice is kept as a
 * position in an array, except for the weekdays, which carry their own flags. Samples that share a
 * choice move together, so the same selection can be compared in two styles. How an item looks is
 * left to the render function passed in.
 */
import { useState } from 'react'
import { Spacer } from '#/ui/layout/Spacer'
import { MultiSelect } from '#/ui/selection/MultiSelect'
import { Picker } from '#/ui/selection/Picker'
import { PickerTextItem } from '#/ui/selection/PickerTextItem'
import { RadioButtons } from '#/ui/selection/RadioButtons'
import { RoundedEdgeView } from '#/ui/selection/RoundedEdgeView'
import { SegmentedButtons } from '#/ui/selection/SegmentedButtons'
import { SelectableList } from '#/ui/selection/SelectableList'
import { SelectItem } from '#/ui/selection/SelectItem'
import { SingleSelect } from '#/ui/selection/SingleSelect'
import { Sample } from './Sample'

const goals = ['Strength', 'Hypertrophy', 'Powerbuilding']
const periods = ['Day', 'Week', 'Month', 'Year']
const filters = ['All', 'Breakfast', 'Lunch', 'Dinner', 'Snacks', 'Drinks']
/**
 * Runs from 140 cm at position 0 to 219 cm at position 79.
 */
const heights = Array.from({ length: 80 }, (_, index) => `${140 + index} cm`)
const weekdays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday']
/**
 * The text serves as the key, so no list that uses this may hold the same text twice.
 */
const keyExtractor = (item: string) => item

/**
 * Names its two results after the props of the selection components, so that {...goal} passes both
 * the value and its setter. Renaming either one breaks the spreads.
 */
function useChoice(first: number) {
  const [selectedIndex, onSelectedIndexChange] = useState(first)
  return { selectedIndex, onSelectedIndexChange }
}

export function Selection() {
  // Shared by both SingleSelects; the second also lets the chosen goal be withdrawn, which shows
  // in the first as well.
  const goal = useChoice(0)
  // Shared by the RadioButtons and both SegmentedButtons. The radio buttons get the position but
  // no handler, so they follow what is chosen in the segments.
  const period = useChoice(0)
  // SelectableList is given only the setter. Its render function compares each index with this
  // position to mark the chosen item, at first Breakfast.
  const filter = useChoice(1)
  // Position 36 is 176 cm, as the heights start at 140.
  const height = useChoice(36)
  // Each day carries its own flag, since several can be selected at once. Tuesday, at position 1,
  // starts selected.
  const [days, setDays] = useState(weekdays.map((name, index) => ({ name, isSelected: index === 1 })))
  // Copies the one day that changes and leaves the other objects as they were; the array itself is
  // new, which React needs to notice the change. For example, (3, true) selects Thursday and keeps
  // Tuesday.
  const selectDay = (index: number, isSelected: boolean) =>
    setDays(days.map((day, at) => (at === index ? { ...day, isSelected } : day)))
  // The thin SegmentedButtons pick a colour by position: Day at 0 and Month at 2 get bgTertiary,
  // Week and Year get primary.
  return (
    <>
      <Sample of="SingleSelect">
        <SingleSelect
          {...goal}
          data={goals}
          keyExtractor={keyExtractor}
          renderItem={({ item, isSelected }) => (
            <SelectItem isSelected={isSelected} leftComponent="dumbbell">
              {item}
            </SelectItem>
          )}
        />
      </Sample>
      <Sample of="SingleSelect, 2 columns, can be withdrawn">
        <SingleSelect
          {...goal}
          columns={2}
          allowsDeselect
          data={goals}
          keyExtractor={keyExtractor}
          renderItem={({ item, isSelected }) => <SelectItem isSelected={isSelected}>{item}</SelectItem>}
        />
      </Sample>
      <Sample of="MultiSelect">
        <MultiSelect
          columns={2}
          data={days}
          keyExtractor={day => day.name}
          renderItem={({ item }) => <SelectItem isSelected={item.isSelected}>{item.name}</SelectItem>}
          onSelectedIndexChange={selectDay}
        />
      </Sample>
      <Sample of="RadioButtons">
        <RadioButtons
          isHorizontal
          data={periods}
          keyExtractor={keyExtractor}
          selectedIndex={period.selectedIndex}
          renderItem={({ item, isSelected }) => (
            <RoundedEdgeView isSelected={isSelected}>{item}</RoundedEdgeView>
          )}
        />
      </Sample>
      <Sample of="SelectableList">
        <SelectableList
          horizontal
          data={filters}
          keyExtractor={keyExtractor}
          ItemSeparatorComponent={() => <Spacer width="s" />}
          renderItem={({ item, index }) => (
            <RoundedEdgeView isSelected={index === filter.selectedIndex}>{item}</RoundedEdgeView>
          )}
          onSelectedIndexChange={filter.onSelectedIndexChange}
        />
      </Sample>
      <Sample of="SegmentedButtons, default and thin" style={{ gap: 8 }}>
        <SegmentedButtons {...period} data={periods} />
        <SegmentedButtons
          {...period}
          data={periods}
          variant="thin"
          selectionColor={index => (index % 2 ? 'primary' : 'bgTertiary')}
        />
      </Sample>
      <Sample of="Picker">
        <Picker
          accessibilityLabel="Height"
          {...height}
          data={heights}
          keyExtractor={keyExtractor}
          renderItem={({ item, isSelected }) => (
            <PickerTextItem isSelected={isSelected}>{item}</PickerTextItem>
          )}
        />
      </Sample>
    </>
  )
}
