/*
 * Collects a training day, type, style and priority, and turns them into an edit that adds a
 * container to a stored split. The sections open one after the other: style needs a type, and
 * priority needs a style. Each choice is the index of a tag, and both the tags that are disabled
 * and the lift that results are worked out again from the choices on every render. Closing the
 * sheet clears the choices, so it opens empty the next time.
 */
import { useState, type Ref } from 'react'
import { getNextAvailableContainer } from '#/engine/split/containers'
import type { SlotKey, TrainingStructure } from '#/model/slotTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { editMicrocycle } from '#/program/week/trainingSplits'
import {
  findDisabledChoices,
  MOVEMENTS,
  NO_CHOICES,
  PRIORITIES,
  STYLES,
  toNewLift,
  TYPES,
} from '#/programming/weekEditor/addExercise/addChoices'
import { AddExerciseSheet, Section } from '#/programming/weekEditor/addExercise/AddExerciseSheet'
import { TagList } from '#/programming/weekEditor/addExercise/TagList'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { addContainer } from './edits'

interface AddExerciseBottomSheetProps {
  ref?: Ref<SheetHandle>
  programName: string
  trainingDays: TrainingDays
  structure: TrainingStructure
  /**
   * Called after an exercise is added as well as on cancel, so it should do no more than close the
   * sheet.
   */
  onCancelPress: () => void
}

/** The volume of a block gives the sets. */
const NOTHING = { ...NO_CHOICES, sets: 0, day: -1 }

/** Describes an exercise by its kind, and puts it into a container of its own at the end of a day. */
export function AddExerciseBottomSheet({
  ref,
  programName,
  trainingDays,
  structure,
  onCancelPress,
}: AddExerciseBottomSheetProps) {
  // An index of -1 means that nothing is chosen, as 0 is already the first tag.
  const [choices, setChoices] = useState(NOTHING)
  const { day, type, style, priority } = choices
  const disabled = findDisabledChoices(choices, structure)
  // The indices of movements for which the structure has no free container left. They are used to
  // disable tags of TYPES, so this relies on MOVEMENTS and TYPES having the same order.
  const withoutContainer = [...MOVEMENTS.keys()].filter(
    index => !getNextAvailableContainer(MOVEMENTS[index]!, structure),
  )
  const newLift = toNewLift(choices)
  // The day is tested apart from the lift: 0 is the first training day and counts as chosen, while
  // -1 does not.
  const isReady = newLift !== undefined && day >= 0

  // Merges into the present choices. A new style also clears the priority, and a new type does not
  // come through here: it starts again from NOTHING and keeps the day, so no style or priority is
  // left over that the new type may not allow.
  const choose = (chosen: Partial<typeof choices>) => setChoices({ ...choices, ...chosen })
  function add() {
    // Besides stopping an early press, this tells TypeScript that newLift is defined below.
    if (!isReady) return
    // A slot key is the movement followed by the type: 'SQ' and 1 would give 'SQ1'.
    const slot = `${newLift.movement}${newLift.type}` as SlotKey
    // The day is a position among the sorted training days, not a weekday number. With Monday,
    // Tuesday, Thursday and Friday, Thursday is 2.
    void editMicrocycle(programName, addContainer(day, newLift.movement, slot))
    onCancelPress()
  }
  return (
    <AddExerciseSheet
      ref={ref}
      isReady={isReady}
      onDonePress={add}
      onCancelPress={onCancelPress}
      onClose={() => setChoices(NOTHING)}
    >
      <Section title="Training Day">
        <TagList
          name="Training Day"
          data={sortTrainingDays(trainingDays).map(([weekday]) => capitalizeFirstLetter(weekday))}
          selectedIndex={day}
          onSelectedIndexChange={index => choose({ day: index })}
        />
      </Section>
      <Section title="Type">
        <TagList
          name="Type"
          data={TYPES}
          selectedIndex={type}
          onSelectedIndexChange={index => setChoices({ ...NOTHING, day, type: index })}
          disabledIndices={[...disabled.types, ...withoutContainer]}
        />
      </Section>
      {type >= 0 && (
        <Section title="Style">
          <TagList
            name="Style"
            data={STYLES}
            selectedIndex={style}
            onSelectedIndexChange={index => choose({ style: index, priority: -1 })}
            disabledIndices={disabled.styles}
          />
        </Section>
      )}
      {style >= 0 && (
        <Section title="Priority">
          <TagList
            name="Priority"
            data={PRIORITIES}
            selectedIndex={priority}
            onSelectedIndexChange={index => choose({ priority: index })}
            disabledIndices={disabled.priorities}
          />
        </Section>
      )}
    </AddExerciseSheet>
  )
}
