/*
 * Holds the choices for rep style, exercise style and weight increment, and draws each set as an
 * `OptionRow`. The rows deal in indexes: the selected one goes in and the newly chosen one comes
 * out. Code that needs the value behind an index has to look it up in the same exported array, so
 * the order of the entries matters as much as their content.
 */
import type { ExerciseStyle as Style } from '#/model/exerciseTypes'
import { DEFAULT_DECIMAL_DIGITS } from '#/model/numbers'
import type { RepType } from '#/model/types'
import { OptionRow } from '#/ui/menus/OptionRow'
import type { Option } from '#/ui/menus/OptionSheet'

// Rows of choices for an exercise, whether it has a record yet or is being made.

interface Selection {
  /**
   * A position in the options array of the row that it is given to.
   */
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

export const repTypesData: readonly (Option & { repType: RepType })[] = [
  {
    repType: 'LR',
    icon: 'down-arrow',
    iconVariant: 'gestalt',
    title: 'Low',
    description: 'Generally lower reps for this particular exercise',
  },
  {
    repType: 'MR',
    icon: 'level',
    iconVariant: 'gestalt',
    title: 'Medium',
    description: 'Balanced repetition strategy for this particular exercise',
    isRecommended: true,
  },
  {
    repType: 'HR',
    icon: 'up-arrow',
    iconVariant: 'gestalt',
    title: 'High',
    description: 'Leaning toward higher reps for this particular exercise.',
  },
]

export const PreferredRepStyle = (selection: Selection) => (
  <OptionRow
    label="Preferred Rep Style"
    title="Choose training rep style"
    options={repTypesData}
    {...selection}
  />
)

/**
 * The title is what the lifter reads and `style` is the value behind it, so "Timed" stands for
 * 'TUT'.
 */
export const exerciseTypes: readonly (Option & { style: Style })[] = [
  { title: 'Reps', style: 'Periodization' },
  { title: 'Timed', style: 'TUT' },
]

export const ExerciseStyle = (selection: Selection) => (
  <OptionRow
    label="Exercise Style"
    title="Choose training rep style"
    options={exerciseTypes}
    closesOnChoice
    {...selection}
  />
)

/**
 * The same numbers serve both units; only the label tells them apart.
 */
export const weightIncrements = [0.25, 1, 2.5, 5, 10] as const

/**
 * Sets the fewest decimals, not the most: 5 becomes "5.0" while 0.25 keeps both of its digits. The
 * decimal mark follows the device's locale.
 */
const formatIncrement = (increment: number) =>
  increment.toLocaleString(undefined, { minimumFractionDigits: DEFAULT_DECIMAL_DIGITS })

/**
 * `units` is taken out here because it belongs in the titles, and the rest goes on to the row.
 */
export const WeightIncrements = ({ units, ...selection }: Selection & { units: string }) => (
  <OptionRow
    label="Weight Increments"
    title="Weight Increments"
    subtitle="Select the rounding units for training loads for this training movement"
    options={weightIncrements.map(increment => ({ title: `${formatIncrement(increment)} ${units}` }))}
    {...selection}
  />
)
