/*
 * Asks for type, style, sets and priority, and builds from the answers a lift to add to the day.
 * On each render the choices decide which tags are disabled, whether they make up a lift, and
 * whether the program can turn that into an exercise. Only then can Done be pressed, which
 * dispatches the addition. After a success the parent is told first and then asked to close the
 * sheet; the closing in turn clears the choices.
 */
import { useState, type Ref } from 'react'
import type { TrainingStructure } from '#/model/slotTypes'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import { selectCycleStructure, selectProgram } from '#/program/documents/programDocuments'
import { useSlotListeners } from '#/program/slots/slotPreferences'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { SheetHandle } from '#/ui/platform/Sheet'
import {
  findDisabledChoices,
  NO_CHOICES,
  PRIORITIES,
  SET_COUNTS,
  STYLES,
  toNewLift,
  TYPES,
  type AddChoices,
} from './addChoices'
import { createAddedLift } from './addedLift'
import { AddExerciseSheet, Section } from './AddExerciseSheet'
import { TagList } from './TagList'
import { addExerciseToDay } from '../weekChanges'

interface AddExerciseProps {
  week: number
  day: number
  /** The week's code. */
  blockType: string
  /** The slots that the week has already. */
  structure: TrainingStructure
  /**
   * Called only after a successful addition, before the sheet is asked to close.
   */
  onExerciseAdded: () => void
}

interface AddExerciseBottomSheetProps extends AddExerciseProps {
  ref?: Ref<SheetHandle>
  onCancelPress: () => void
}

/** Describes an exercise by its kind: which one that is, the program knows. */
export function AddExerciseBottomSheetAlt({
  ref,
  week,
  day,
  blockType,
  structure,
  onExerciseAdded,
  onCancelPress,
}: AddExerciseBottomSheetProps) {
  const dispatch = useAppDispatch()
  const userLiftingData = useTypedSelector(state => selectProgram(state).programDetails?.userLiftingData)
  const cycleStructure = useTypedSelector(selectCycleStructure)
  // The choices are indices into the lists of tags, and a negative one means that nothing is
  // chosen. Style and Sets appear once there is a type, Priority once there is a style.
  const [choices, setChoices] = useState(NO_CHOICES)
  const [isAdding, setAdding] = useState(false)
  const disabled = findDisabledChoices(choices, structure)
  // One that was free in another style may be taken in this one.
  const priority = disabled.priorities.includes(choices.priority) ? -1 : choices.priority
  // Only the lift and the tags get the corrected priority; the state keeps the lifter's own. If
  // priority 1 is taken in the new style, it counts as -1, and back in the earlier style it is 1
  // again.
  const newLift = toNewLift({ ...choices, priority })
  // The device then knows what the lifter has chosen for the slot before.
  useSlotListeners(getBlockTypeFromWeek(blockType), newLift ? [`${newLift.movement}${newLift.type}`] : [])
  // A trial run that stores nothing here: its result only tells whether Done may be pressed. It is
  // worked out again when the lifting data or the cycle structure in the store changes.
  const isKnown = newLift && createAddedLift(newLift, 0, { blockType, userLiftingData, cycleStructure })

  // Keeps the other answers. A new type goes round this and starts from NO_CHOICES, so the style,
  // sets and priority chosen for the former type are gone.
  const choose = (chosen: Partial<AddChoices>) => setChoices({ ...choices, ...chosen })
  // Runs after every closing of the sheet, also when the lifter dismisses it, so the next opening
  // starts with no answers and with Done unlocked.
  const reset = () => {
    setChoices(NO_CHOICES)
    setAdding(false)
  }
  async function add() {
    if (!newLift) return
    setAdding(true) // until the sheet has closed
    // While this runs, and until the sheet has closed, Done stays disabled; a second press would
    // otherwise add the exercise twice.
    const isAdded = await dispatch(addExerciseToDay({ week, day }, newLift))
    // The sheet stays open with its answers, so the lifter can try again.
    if (!isAdded) return setAdding(false)
    onExerciseAdded()
    onCancelPress()
  }

  return (
    <AddExerciseSheet
      ref={ref}
      isReady={!!isKnown && !isAdding}
      onDonePress={() => void add()}
      onCancelPress={onCancelPress}
      onClose={reset}
    >
      <Section title="Type">
        <TagList
          name="Type"
          data={TYPES}
          selectedIndex={choices.type}
          onSelectedIndexChange={type => setChoices({ ...NO_CHOICES, type })}
          disabledIndices={disabled.types}
        />
      </Section>
      {choices.type >= 0 && (
        <>
          <Section title="Style">
            <TagList
              name="Style"
              data={STYLES}
              selectedIndex={choices.style}
              onSelectedIndexChange={style => choose({ style })}
              disabledIndices={disabled.styles}
            />
          </Section>
          <Section title="Sets">
            <TagList
              name="Sets"
              data={SET_COUNTS}
              selectedIndex={choices.sets}
              onSelectedIndexChange={sets => choose({ sets })}
              fillRow
            />
          </Section>
        </>
      )}
      {choices.style >= 0 && (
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
