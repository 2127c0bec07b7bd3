/*
 * Shows chips, tags, labels and list pieces in their variants, mostly by mapping over lists of
 * states, sizes and hues. Two bits of state make some of them respond: which lift the filter menu
 * has selected, and one flag that the animated chips and the tags flip.
 */
import { useState } from 'react'
import { AnimatedFilterChip } from '#/ui/chips/AnimatedFilterChip'
import { Chip } from '#/ui/chips/Chip'
import { FilterChip } from '#/ui/chips/FilterChip'
import { FilterChipMenu } from '#/ui/chips/FilterChipMenu'
import { Label, labelHues } from '#/ui/chips/Label'
import { Tag } from '#/ui/chips/Tag'
import { DragHandle } from '#/ui/lists/DragHandle'
import { ListItem } from '#/ui/lists/ListItem'
import { Sample } from './Sample'

/**
 * Given to the chips as fixed states, so "pressed" can be looked at without holding a finger on
 * it. Only "disabled" sets the disabled prop as well.
 */
const states = ['unselected', 'pressed', 'selected', 'disabled'] as const
/**
 * The menu reports a position in this list, not a name, so reordering it changes what is selected
 * at first.
 */
const lifts = ['All', 'Squat', 'Bench', 'Deadlift', 'Overhead', 'Accessories']

/**
 * Mapping over the tag sizes gives an array of three tags for each, so every tag carries its own
 * key, made of size and role. Labels take turns in having an icon: index 0 has none, 1 has the
 * lightning, 2 has none. That shows both forms without a second row.
 */
export function Chips() {
  // Begins at "Squat", index 1, so that the menu shows a choice other than its first item.
  const [liftIndex, setLiftIndex] = useState(1)
  // The two animated chips read this in opposite ways, so each press runs one into its checked
  // look and the other out of it. The tags that can be pressed flip it too, but their own look is
  // fixed: pressing one moves the animated chips.
  const [isChecked, setChecked] = useState(true)
  const toggle = () => setChecked(!isChecked)
  return (
    <>
      {(['normal', 'outlined', 'tintMedium'] as const).map(variant => (
        <Sample key={variant} of={`Chip, ${variant}`} inRow>
          {states.map(state => (
            <Chip
              key={state}
              variant={variant}
              state={state}
              disabled={state === 'disabled'}
              onPress={() => {}}
            >
              {state}
            </Chip>
          ))}
          <Chip
            variant={variant}
            state="selected"
            leftIcon="dumbbell"
            rightIcon="cross-circle"
            rightIconVariant="filled"
          >
            icons
          </Chip>
        </Sample>
      ))}
      <Sample of="FilterChip, FilterChipMenu" inRow>
        <FilterChip>Filter</FilterChip>
        <FilterChipMenu menuItems={lifts} selectedIndex={liftIndex} onSelectedIndexChange={setLiftIndex} />
      </Sample>
      <Sample of="AnimatedFilterChip" inRow>
        <AnimatedFilterChip status={isChecked ? 'checked' : 'unchecked'} onPress={toggle}>
          Squat
        </AnimatedFilterChip>
        <AnimatedFilterChip
          status={isChecked ? 'unchecked' : 'checked'}
          checkedIcon="dumbbell"
          onPress={toggle}
        >
          Bench
        </AnimatedFilterChip>
      </Sample>
      <Sample of="Tag, default and inline" inRow>
        {(['default', 'inline'] as const).map(size => [
          <Tag key={`${size} on`} state="toggleOn" size={size} icon="check" onPress={toggle}>
            On
          </Tag>,
          <Tag key={`${size} off`} state="toggleOff" size={size} onPress={toggle}>
            Off
          </Tag>,
          <Tag
            key={`${size} own`}
            state="toggleOn"
            size={size}
            backgroundColor="blue300"
            textColor="black"
            disabled
          >
            Disabled
          </Tag>,
        ])}
      </Sample>
      {(['regular', 'small'] as const).map(size => (
        <Sample key={size} of={`Label, ${size}`} inRow>
          {labelHues.map((hue, index) => (
            <Label
              key={hue}
              variant={hue}
              size={size}
              icon={index % 2 ? 'lightning' : undefined}
              iconVariant="filled"
            >
              {hue}
            </Label>
          ))}
        </Sample>
      ))}
      <Sample of="ListItem, DragHandle">
        <ListItem onPress={() => {}}>I am on holiday</ListItem>
        <DragHandle color="labelPrimary" />
      </Sample>
    </>
  )
}
