import { useState } from 'react'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { IconButton } from '#/ui/buttons/IconButton'
import { ExerciseHistoryBottomSheet } from './ExerciseHistoryBottomSheet'
import { OrvaneHistoryBottomSheet, type OrvaneHistoryProps } from './OrvaneHistoryBottomSheet'

// A workout has many of these buttons, so each has its sheet only from the first opening on.

const OpenButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    variant="text"
    size="normal"
    icon="history"
    accessibilityLabel="History"
    semanticIconColor="labelSecondary"
    onPress={onPress}
  />
)

interface HistoryIconButtonProps {
  exerciseShortcode: string
  exercise: Pick<ExerciseSettings, 'exerciseName'>
}

/** Shows what the lifter did last time. */
export function HistoryIconButton(props: HistoryIconButtonProps) {
  const [isVisible, setVisible] = useState<boolean>()
  return (
    <>
      <OpenButton onPress={() => setVisible(true)} />
      {isVisible !== undefined && (
        <ExerciseHistoryBottomSheet {...props} isVisible={isVisible} onClose={() => setVisible(false)} />
      )}
    </>
  )
}

/** The same for an exercise of the newer engine, whose sets are of several kinds. */
export function OrvaneHistoryIconButton(props: OrvaneHistoryProps) {
  const [isVisible, setVisible] = useState<boolean>()
  return (
    <>
      <OpenButton onPress={() => setVisible(true)} />
      {isVisible !== undefined && (
        <OrvaneHistoryBottomSheet {...props} isVisible={isVisible} onClose={() => setVisible(false)} />
      )}
    </>
  )
}
