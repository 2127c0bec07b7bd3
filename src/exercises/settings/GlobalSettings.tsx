/*
 * The menu gathers the settings that shape the loads of one exercise, and leaves out rows by
 * program, by exercise and by warm-up. The small components below connect the rows from optionRows
 * and Units to the record: they turn a stored value into the index of an option, and a picked
 * index back into the value for useChange. Each separator is drawn along with its optional row, so
 * no line is left over when a row is missing.
 */
import { isCustomExercise } from '#/data/exercises/catalogue'
import { Menu } from '#/ui/menus/Menu'
import { Separator } from '#/ui/menus/Separator'
import { BarWeight, WeightPerCollar } from './BarWeight'
import { useChange, type ExerciseProps } from './exerciseRecord'
import {
  exerciseTypes,
  ExerciseStyle,
  PreferredRepStyle,
  repTypesData,
  WeightIncrements,
  weightIncrements,
} from './optionRows'
import { unitOfIndex, Units, unitTypeCodes } from './Units'

interface GlobalSettingsProps extends ExerciseProps {
  /**
   * Hides the choice of a rep style.
   */
  isOrvaneProgram: boolean
  /**
   * Brings the row that chooses the exercise's style.
   */
  isUserExercise: boolean
  /** The lift gets warm-up sets. */
  isWarmup: boolean
}

/** How the program prescribes and rounds the loads of one exercise. */
export const GlobalSettings = ({
  exercise,
  isOrvaneProgram,
  isUserExercise,
  isWarmup,
}: GlobalSettingsProps) => (
  <Menu title="GLOBAL SETTINGS" subtitle="Customize the settings for this specific movement.">
    {!isOrvaneProgram && (
      <>
        <SettingsPreferredRepStyle exercise={exercise} />
        <Separator />
      </>
    )}
    {isUserExercise && (
      <>
        <SettingsExerciseStyle exercise={exercise} />
        <Separator />
      </>
    )}
    <ExerciseUnits exercise={exercise} />
    <Separator />
    <SettingsWeightIncrements exercise={exercise} />
    {isWarmup && (
      <>
        <Separator />
        <BarWeight exercise={exercise} />
        <Separator />
        <WeightPerCollar exercise={exercise} />
      </>
    )}
  </Menu>
)

function SettingsPreferredRepStyle({ exercise }: ExerciseProps) {
  const change = useChange(exercise)
  // A record without a rep type shows HR as chosen, but nothing is stored until the lifter picks.
  // The list is read in both directions, so its order may change without harm to stored records.
  const { repType: chosen = 'HR' } = exercise
  return (
    <PreferredRepStyle
      selectedIndex={repTypesData.findIndex(({ repType }) => repType === chosen)}
      onSelectedIndexChange={index => change({ repType: repTypesData[index]!.repType })}
    />
  )
}

function SettingsExerciseStyle({ exercise }: ExerciseProps) {
  const change = useChange(exercise)
  // Index 1 is the timed style. A record with another style, or with none, shows index 0.
  const isTimed = exercise.style === 'TUT' && isCustomExercise(exercise.exerciseShortcode)
  return (
    <ExerciseStyle
      selectedIndex={isTimed ? 1 : 0}
      onSelectedIndexChange={index => change({ style: exerciseTypes[index]!.style })}
    />
  )
}

/** The numbers of the record stay, and are read in the new unit. */
function ExerciseUnits({ exercise }: ExerciseProps) {
  const change = useChange(exercise)
  // The codes are in capitals and the record's units are not, so the codes are lowered before
  // comparing: 'kg' matches 'KG' at index 1.
  const { units = 'lb' } = exercise
  return (
    <Units
      selectedIndex={unitTypeCodes.findIndex(code => code.toLowerCase() === units)}
      onSelectedIndexChange={index => change({ units: unitOfIndex(index) })}
    />
  )
}

function SettingsWeightIncrements({ exercise }: ExerciseProps) {
  const change = useChange(exercise)
  const { units = 'kg' } = exercise
  // A missing increment and a 0 both fall back, to 2.5 for kg and to 5 for lb. A stored one stays
  // through a change of unit, so 2.5 chosen in kg is still 2.5 in lb. A number that is not in the
  // list gives -1, which matches no option.
  const weightIncrement = exercise.weightIncrement || (units === 'kg' ? 2.5 : 5)
  return (
    <WeightIncrements
      units={units}
      selectedIndex={weightIncrements.findIndex(increment => increment === weightIncrement)}
      onSelectedIndexChange={index => change({ weightIncrement: weightIncrements[index] })}
    />
  )
}
