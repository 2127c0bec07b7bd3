/*
 * Picks one of two steppers, or nothing, from the exercise type, the accessory flag and the
 * movement type. Both steppers show the same field, `rpe`; what tells the scales apart is the step
 * type sent to the handler, 'rpe' or 'rir'.
 */
import type { PerformanceRouteParams } from '#/navigation/routes'
import { BodyText3 } from '#/theme/Text'
import type { SetForm, StepType } from './setForm'
import { StepperValueInput, type StepDirection } from './StepperValueInput'

const EASY = 'very easy, felt like a warmup'

/**
 * Looked up with the set's `rpe` as it stands: 8.5 finds 'could maybe do 2 more reps'. A value
 * without an entry, such as 3, finds undefined, and the line below the stepper stays blank.
 */
const descriptions: Readonly<Record<string, string>> = {
  4: 'very easy, like an early warmup',
  4.5: EASY,
  5: EASY,
  5.5: EASY,
  6: 'could confidently do 4 more reps',
  6.5: 'could maybe do 4 more reps',
  7: 'could confidently do 3 more reps',
  7.5: 'could maybe do 3 more reps',
  8: 'could confidently do 2 more reps',
  8.5: 'could maybe do 2 more reps',
  9: 'could confidently do 1 more rep',
  9.5: 'could maybe do 1 more rep',
  10: 'maximum effort',
}

interface EffortRatingProps extends Pick<PerformanceRouteParams, 'exerciseType' | 'isAccessory'> {
  performance: Pick<SetForm, 'rpe'>
  handleWeightRepsRPEChange: (type: StepType, change: StepDirection) => void
  movementType: string
}

/** How hard the set was: the RPE of a main lift, the reps in reserve of an accessory, nothing for a carry. */
export function EffortRating({
  exerciseType,
  isAccessory = false,
  performance: { rpe },
  handleWeightRepsRPEChange,
  movementType,
}: EffortRatingProps) {
  const isSetProgram = exerciseType === 'setProgram'
  if (exerciseType.endsWith('MainLift') || (isSetProgram && !isAccessory)) {
    return (
      <>
        <StepperValueInput
          label="Rate of Perceived Exertion"
          placeholder="RPE"
          value={rpe}
          handleChange={change => handleWeightRepsRPEChange('rpe', change)}
        />
        <BodyText3 textAlign="center" semanticColor="onSurfaceVariant">
          {descriptions[rpe]}
        </BodyText3>
      </>
    )
  }
  // The main lifts of a set program have returned above, so `isSetProgram` can only mean its
  // accessories here. 'JP' gets this stepper whatever the remaining exercise type is.
  if (exerciseType.endsWith('Accessory') || isSetProgram || movementType === 'JP') {
    return (
      <StepperValueInput
        label="Reps In Reserve"
        placeholder="RiR"
        value={rpe}
        handleChange={change => handleWeightRepsRPEChange('rir', change)}
      />
    )
  }
  return null
}
