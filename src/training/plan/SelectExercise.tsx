import { exerciseNiceNames } from '#/model/movements'
import type { ProgramDayLift, TrainingDayStatus } from '#/model/types'
import { Text } from '#/theme/Text'
import { ExerciseCard } from './cardPieces'

interface SelectExerciseContentProps {
  lift: ProgramDayLift
  status?: TrainingDayStatus
}

/** Stands for an exercise that the lifter chooses himself. */
export function SelectExerciseContent({ lift, status }: SelectExerciseContentProps) {
  const category = exerciseNiceNames[lift.exercise.category?.slice(0, 2) ?? ''] ?? 'Accessory'
  const isOver = status === 'complete' || status === 'skipped'
  return (
    <Text variant="SettingsTitle">
      {category + (isOver ? " movement wasn't selected." : ' Movement of Choice')}
    </Text>
  )
}

/** Days that are over show no empty slots. */
export const SelectExerciseCard = ({ item, status }: { item: ProgramDayLift; status: TrainingDayStatus }) =>
  status === 'complete' || status === 'skipped' ? null : (
    <ExerciseCard>
      <SelectExerciseContent lift={item} />
    </ExerciseCard>
  )
