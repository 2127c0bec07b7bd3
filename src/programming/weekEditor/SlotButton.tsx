/*
 * Shows a gear that opens the screen for one exercise's slot, naming it by week, day and lift id.
 * An exercise without a slot key gets no button.
 */
import { getSlotKey } from '#/engine/dayEntries'
import { openScreen } from '#/navigation/openScreen'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { useWeeklyInfoContext } from '#/program/week/WeekExercisesProviders'
import { IconButton } from '#/ui/buttons/IconButton'
import { FadeTransitionView } from '#/ui/FadeTransitionView'

/** Leads to what an exercise's slot prescribes. */
export function SlotButton({ item, name }: { item: WeekExerciseItem; name: string }) {
  // Needs a loaded week, as a null context would throw here. It stands before the early return
  // because hooks must run in the same order on each render.
  const week = useWeeklyInfoContext()!.activeWeek.startingWeek
  const { day, liftID, fullMainLift } = item
  if (!getSlotKey(fullMainLift)) return null
  return (
    <FadeTransitionView style={{ alignSelf: 'center' }}>
      <IconButton
        variant="text"
        size="medium"
        icon="gear"
        semanticIconColor="labelTertiary"
        noMargin
        accessibilityLabel={`Sets of ${name}`}
        onPress={() => openScreen('OrvaneSwapExerciseScreen', { week, day, liftID })}
      />
    </FadeTransitionView>
  )
}
