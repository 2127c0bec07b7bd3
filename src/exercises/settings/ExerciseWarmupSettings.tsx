/*
 * Two rows set how an exercise is warmed up: the trend of the reps and the most reps of a warm-up
 * set. ExerciseWarmupSettings ties them to one exercise's record through useChange. The rows
 * themselves know nothing of a record, they take a value and a callback, and are exported so that
 * they can be used with another source of settings.
 */
import { defaultWarmupValues } from '#/engine/warmups/warmupDefaults'
import type { WarmupStyle } from '#/model/exerciseTypes'
import type { IconName } from '#/theme/icons/icons'
import { indexOfStyle } from '#/ui/menus/indexOfStyle'
import { Menu } from '#/ui/menus/Menu'
import { OptionRow } from '#/ui/menus/OptionRow'
import type { Option } from '#/ui/menus/OptionSheet'
import { Separator } from '#/ui/menus/Separator'
import { useChange, type ExerciseProps } from './exerciseRecord'
import { NumericValueRow } from './NumericValueRow'

/**
 * The order is part of the logic. Index 1 has to stay "Standard", because warmupTypeIndexFromStyle
 * returns 1 when there is no style yet. WarmupStyleRow also turns a chosen index back into a style
 * through this list, so picking index 2 stores 'Use Lower Reps'. The title is what the lifter
 * reads, the style what is stored.
 */
export const warmupTypes: readonly (Option & { style: WarmupStyle })[] = [
  {
    style: 'Use Higher Reps',
    icon: 'up-arrow',
    iconVariant: 'gestalt',
    title: 'Higher',
    description: 'Trending toward using warmup reps above your working reps',
  },
  {
    style: 'Standard',
    icon: 'level',
    iconVariant: 'gestalt',
    title: 'Standard',
    description: 'A balanced warmup strategy',
  },
  {
    style: 'Use Lower Reps',
    icon: 'down-arrow',
    iconVariant: 'gestalt',
    title: 'Lower',
    description: 'A nudge toward using singles in your last few warmups',
  },
]

/** "Standard" until the lifter has chosen. */
export const warmupTypeIndexFromStyle = (style: string | undefined): number =>
  style ? indexOfStyle(warmupTypes, style) : 1

/** How the lifter warms up for one exercise. */
export function ExerciseWarmupSettings({ exercise }: ExerciseProps) {
  // Both rows share this function, and each passes it its own field, so that changing the style
  // leaves the max reps out of the update.
  const change = useChange(exercise)
  return (
    <Menu title="WARMUP SETTINGS" subtitle="Modify how you warm up for this exercise in specific.">
      <WarmupStyleRow warmupStyle={exercise.warmupStyle} onChange={warmupStyle => change({ warmupStyle })} />
      <Separator />
      <MaxWarmupRepsRow
        maxWarmupReps={exercise.maxWarmupReps}
        onChange={maxWarmupReps => change({ maxWarmupReps })}
      />
    </Menu>
  )
}

interface WarmupStyleRowProps {
  icon?: IconName
  /**
   * Wider than WarmupStyle on the way in, since it is just looked up in the list; what goes out
   * through onChange is a style of the list.
   */
  warmupStyle: string | undefined
  onChange: (style: WarmupStyle) => void
}

/**
 * The option row works with indexes and the record with styles, and this row translates both ways.
 */
export const WarmupStyleRow = ({ icon, warmupStyle, onChange }: WarmupStyleRowProps) => (
  <OptionRow
    icon={icon}
    label="Warmup Style"
    title="Choose warmup style"
    options={warmupTypes}
    selectedIndex={warmupTypeIndexFromStyle(warmupStyle)}
    onSelectedIndexChange={index => onChange(warmupTypes[index]!.style)}
  />
)

/**
 * Used twice below, as the number shown when none is stored and as the editor's default, so the
 * two can't drift apart.
 */
const defaultReps = defaultWarmupValues.maxWarmupReps

interface MaxWarmupRepsRowProps {
  icon?: IconName
  /**
   * Undefined stands for "not chosen" and shows the default; a stored 0 would be shown as 0.
   */
  maxWarmupReps: number | undefined
  onChange: (reps: number) => void
}

/**
 * Passes a message and no schema of its own, unlike the bar's weight, which brings a
 * customValidation. The number reaches onChange when the lifter saves it.
 */
export const MaxWarmupRepsRow = ({ icon, maxWarmupReps = defaultReps, onChange }: MaxWarmupRepsRowProps) => (
  <NumericValueRow
    icon={icon}
    label="Max Warmup Reps"
    header={{
      title: 'Update max warmup reps',
      subtitle: 'Adjust this number to shift your early warmups to be more or less total reps per set',
    }}
    textInput={{
      label: 'Maximum Warmup Reps',
      value: maxWarmupReps,
      defaultValue: defaultReps,
      affix: 'reps',
      validationMessage: 'Must be a valid rep (positive integer)',
    }}
    saveButton={{ text: 'Save Warmup Reps', onSave: onChange }}
  />
)
