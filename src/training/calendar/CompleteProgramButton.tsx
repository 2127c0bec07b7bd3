/*
 * Hands four fields of the week on to the end-of-program screen, with `startingWeek` renamed to
 * `week`. A press only navigates; nothing is dispatched or stored here.
 */
import type { ProgramWeek } from '#/model/types'
import { openScreen } from '#/navigation/openScreen'
import { Button } from '#/ui/buttons/Button'

/** Ends the program after the meet. */
export function CompleteProgramButton({ activeWeek }: { activeWeek: ProgramWeek }) {
  const { startingWeek: week, blockType, blockVolume, cycleID } = activeWeek
  return (
    <Button
      variant="primary"
      size="large"
      leftIcon="plus"
      onPress={() => openScreen('EndOfProgramScreen', { week, blockType, blockVolume, cycleID })}
    >
      Complete Program
    </Button>
  )
}
