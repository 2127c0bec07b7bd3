/*
 * Opens the week editor with the whole selected week as its parameter, or renders nothing where
 * editing doesn't apply. That takes a selected week and a program of the newer engine.
 */
import { isFinalPhase, isPreparatoryWeek } from '#/model/weekCode'
import { openScreen } from '#/navigation/openScreen'
import { selectIsNewerEngine } from '#/program/documents/programDocuments'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'
import { Button } from '#/ui/buttons/Button'

/** Leads to the editor of the selected week, where that can be edited. */
export function GenerateWeekExercisesButton() {
  const { activeWeek } = useActiveWeekContext()
  const isNewerEngine = useTypedSelector(selectIsNewerEngine)
  if (!activeWeek || !isNewerEngine) return null
  const { blockType, status } = activeWeek
  // Three kinds of week stay without the button: final phase, preparatory, and `holding`, which
  // `WeekPill` announces as locked.
  if (isFinalPhase(blockType) || isPreparatoryWeek(blockType) || status === 'holding') return null
  return (
    <Button
      variant="text"
      size="small"
      accessibilityLabel="Edit week"
      onPress={() => openScreen('GenerateWeekExercisesScreen', { activeWeek })}
    >
      Edit
    </Button>
  )
}
