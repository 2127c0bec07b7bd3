/*
 * A menu shows the one-rep and the ten-rep max of an exercise, each row opening RecordMaxScreen to
 * type a new one. The texts come from repMaxTexts, while the raw max goes along to fill in the
 * screen. Nothing is stored from here.
 */
import type { ExerciseMax } from '#/model/exerciseTypes'
import { openScreen } from '#/navigation/openScreen'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { Separator } from '#/ui/menus/Separator'
import type { ExerciseProps } from './exerciseRecord'
import { describeOneRepMax, describeTenRepMax } from './repMaxTexts'

/** The maxes of one exercise, and the way to type them. */
export const ExerciseRepMaxes = ({ exercise }: ExerciseProps) => (
  <Menu
    title="REP MAXES"
    subtitle="Rep maxes customize the percentage-based loading as well as track your progress over time."
  >
    <RepMax exercise={exercise} type="1RM" label="1 Rep Max" max={exercise.max}>
      {describeOneRepMax(exercise.max)}
    </RepMax>
    <Separator />
    <RepMax exercise={exercise} type="10RM" label="10 Rep Max" max={exercise.rm10}>
      {describeTenRepMax(exercise.rm10)}
    </RepMax>
  </Menu>
)

interface RepMaxProps extends ExerciseProps {
  type: '1RM' | '10RM'
  label: string
  /**
   * The stored max from which the screen starts; children is the same max already put into words.
   */
  max: ExerciseMax | null | undefined
  children: string
}

function RepMax({ exercise, type, label, max, children }: RepMaxProps) {
  // For an exercise in kg with a stored max of 225 lb, the screen starts at 225 and lb. With no
  // max, or an amount of 0, it starts at 0 in the exercise's unit.
  const { exerciseShortcode: shortcode, units = 'kg' } = exercise
  // A max keeps its own unit when the exercise gets another.
  const typed = { previousMax: max?.amount ?? 0, initialUnits: max?.amount ? max.units : units }
  return (
    <MenuItem
      rightComponent={
        <MenuTextWithChevronRight
          onPress={() => openScreen('RecordMaxScreen', { shortcode, type, ...typed })}
        >
          {children}
        </MenuTextWithChevronRight>
      }
    >
      {label}
    </MenuItem>
  )
}
