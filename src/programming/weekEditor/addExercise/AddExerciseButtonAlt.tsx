/*
 * Puts a plus button on a day and owns the sheet that it opens. The loaded week, the program and
 * the block's preferences are turned into a split, whose structure tells the sheet which slots are
 * in use. If one of them is absent, neither button nor sheet is shown.
 */
import { useRef } from 'react'
import { getBlockTypeFromWeek, isBlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { createMicrocycleFromProgramDays } from '#/program/week/weekToSplit'
import { useWeeklyInfoContext } from '#/program/week/WeekExercisesProviders'
import { useTypedSelector } from '#/state/store'
import { IconButton } from '#/ui/buttons/IconButton'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { AddExerciseBottomSheetAlt } from './AddExerciseBottomSheetAlt'
import { useUpdatedDayDataContext } from '../WeekEditorProviders'

/** The week as a training split, which tells its free slots; nothing for blocks that the lifter can't design. */
function useMicrocycle() {
  const week = useWeeklyInfoContext()
  const program = useTypedSelector(selectProgramData)
  const blockType = getBlockTypeFromWeek(week?.activeWeek.blockType)
  // The type check comes first because only a known block type may serve as a key of the
  // preferences. For others, or with no preferences stored, the result is undefined and the hook
  // gives nothing.
  const preference = isBlockType(blockType) ? program?.orvaneBlockTypePreferences?.[blockType] : undefined
  if (!week || !program || !preference) return undefined
  return createMicrocycleFromProgramDays(week.weeklyProgramDays, week.activeWeek, preference, program)
}

/** Adds an exercise to a day. */
export function AddExerciseButtonAlt({ day }: { day: number }) {
  // The sheet is opened and closed through this handle, so no state here says whether it is open.
  const sheet = useRef<SheetHandle>(null)
  const week = useWeeklyInfoContext()?.activeWeek
  const microcycle = useMicrocycle()
  const { holdDragPositions, raiseManualChanges } = useUpdatedDayDataContext()
  if (!week || !microcycle) return null
  return (
    <>
      <IconButton
        variant="text"
        size="normal"
        icon="plus"
        semanticIconColor="onSurface"
        noMargin
        accessibilityLabel={`Add exercise to day ${day}`}
        onPress={() => sheet.current?.expand()}
      />
      <AddExerciseBottomSheetAlt
        ref={sheet}
        week={week.startingWeek}
        day={day}
        blockType={week.blockType}
        structure={microcycle.newStructure}
        onCancelPress={() => sheet.current?.close()}
        onExerciseAdded={() => {
          // Called without an id, this removes nothing: it holds the order in force, so that the
          // rest stays put when the new exercise arrives. An order held already is kept as it is.
          holdDragPositions()
          raiseManualChanges()
        }}
      />
    </>
  )
}
