/*
 * Opens the sheet that adds an exercise to the named split. The sheet is mounted only when the
 * split has a structure, and the button is disabled without one, so a press finds a sheet to
 * expand.
 */
import { useRef } from 'react'
import { Button } from '#/ui/buttons/Button'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { useMicrocycle } from '../useMicrocycle'
import { AddExerciseBottomSheet } from './AddExerciseBottomSheet'

/** Adds an exercise to the week of a stored training split. */
export function AddExerciseButton({ programName }: { programName: string }) {
  const sheet = useRef<SheetHandle>(null)
  const microcycle = useMicrocycle(programName)
  // Draws nothing when no split has this name. The return stands after the hooks because React
  // needs them called in the same order on every render.
  if (!microcycle) return null
  return (
    <>
      <Button
        variant="text"
        size="medium"
        leftIcon="plus-circle"
        leftIconVariant="filled"
        disabled={!microcycle.newStructure}
        onPress={() => sheet.current?.expand()}
      >
        Add Exercise
      </Button>
      {microcycle.newStructure && (
        <AddExerciseBottomSheet
          ref={sheet}
          programName={programName}
          trainingDays={microcycle.trainingDays}
          structure={microcycle.newStructure}
          onCancelPress={() => sheet.current?.close()}
        />
      )}
    </>
  )
}
