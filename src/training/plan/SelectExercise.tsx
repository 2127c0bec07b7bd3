/*
 * Fills the slot of a lift that has no exercise yet with a button that opens the choice. Combo
 * cards use the content bare and pass the status, so that a completed or skipped day reads as a
 * sentence. The card for a single lift vanishes on such days and therefore passes no status on.
 */
import { View } from 'react-native'
import { useExerciseNav } from '#/exercises/swap/useExerciseNav'
import { exerciseNiceNames } from '#/model/movements'
import type { ProgramDayLift, TrainingDayStatus } from '#/model/types'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { ExerciseCard } from './cardPieces'

interface SelectExerciseContentProps {
  lift: ProgramDayLift
  status?: TrainingDayStatus
}

/** Stands for an exercise that the lifter chooses themselves. */
export function SelectExerciseContent({ lift, status }: SelectExerciseContentProps) {
  // The first two characters of the category select the name. A missing category or an unknown
  // code falls back to "Accessory".
  const category = exerciseNiceNames[lift.exercise.category?.slice(0, 2) ?? ''] ?? 'Accessory'
  const { navigateToExerciseSwap } = useExerciseNav({ lift, exerciseDetails: null })
  if (status === 'complete' || status === 'skipped') {
    return <Text variant="SettingsTitle">{`${category} movement wasn't selected.`}</Text>
  }
  return (
    <View style={{ gap: spacing.sm }}>
      <Text variant="SettingsTitle">{`${category} Movement of Choice`}</Text>
      <Button variant="secondary" size="large" onPress={() => navigateToExerciseSwap('Select')}>
        Select Exercise
      </Button>
    </View>
  )
}

/** Days that are over show no empty slots. */
export const SelectExerciseCard = ({ item, status }: { item: ProgramDayLift; status: TrainingDayStatus }) =>
  status === 'complete' || status === 'skipped' ? null : (
    <ExerciseCard>
      <SelectExerciseContent lift={item} />
    </ExerciseCard>
  )
