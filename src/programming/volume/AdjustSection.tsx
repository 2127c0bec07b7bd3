/*
 * Lets the lifter pick a movement and change its weekly sets by a preset or by a slider. Which
 * movement is adjusted comes from the two contexts, the numbers come from the props, and each
 * change goes out through `onChange` for the parent to merge. The presets work on one movement or
 * on all accessories together, while the slider and its limit need a single code.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ACCESSORY_MOVEMENTS } from '#/model/defaultVolume'
import { isAccessoryIndex } from '#/model/orvaneMovements'
import type { MovementCode, WeeklySets } from '#/model/slotTypes'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Card } from '#/ui/cards/Card'
import { Switch } from '#/ui/checks/Switch'
import { AccessoryExercises } from './AccessoryExercises'
import { useExerciseCodeContext } from './ExerciseCodeProvider'
import { getMaxSets, MAX_SETS_PER_EXERCISE, MIN_VOLUME, type ExerciseCounts } from './limits'
import { useMovementIndexContext } from './MovementIndexProvider'
import { MovementSelector } from './MovementSelector'
import { PerMovement } from './PerMovement'
import { applyPreset, getPresetIndex } from './presets'
import { Slider } from './Slider'

interface AdjustSectionProps {
  volume: WeeklySets
  exerciseCounts: ExerciseCounts
  /** Takes the movements whose sets change. */
  onChange: (sets: WeeklySets) => void
  accessoryData: readonly string[]
  selectedAccessory: string
  onAccessorySelect: (name: string) => void
  /** Stands below the choice of the movement. */
  children?: ReactNode
}

/** Sets the weekly sets of one movement, or of all accessories together. */
export function AdjustSection({
  volume,
  exerciseCounts,
  onChange,
  accessoryData,
  selectedAccessory,
  onAccessorySelect,
  children,
}: AdjustSectionProps) {
  const { code } = useExerciseCodeContext()
  const { movementIndex } = useMovementIndexContext()
  // Kept here and not in WeeklySetsSlider, which unmounts while `code` is undefined and would come
  // back with the limit on.
  const [isLimited, setLimited] = useState(true)
  // Without a code, the presets are both compared with and applied to the whole list of accessory
  // movements.
  const adjusted = code ? [code] : ACCESSORY_MOVEMENTS
  return (
    <Card>
      <MovementSelector />
      {children}
      {isAccessoryIndex(movementIndex) && (
        <AccessoryExercises
          data={accessoryData}
          selectedAccessory={selectedAccessory}
          onAccessorySelect={onAccessorySelect}
        />
      )}
      <PerMovement
        initialIndex={getPresetIndex(volume, adjusted, exerciseCounts)}
        onIndexChange={index => onChange(applyPreset(index, adjusted, exerciseCounts))}
      />
      {code && (
        <WeeklySetsSlider
          code={code}
          sets={volume[code] ?? 0}
          exerciseCounts={exerciseCounts}
          isLimited={isLimited}
          onLimitedChange={setLimited}
          onChange={sets => onChange({ [code]: sets })}
        />
      )}
    </Card>
  )
}

interface WeeklySetsSliderProps {
  code: MovementCode
  sets: number
  exerciseCounts: ExerciseCounts
  /** To the recommended range. */
  isLimited: boolean
  onLimitedChange: (isLimited: boolean) => void
  onChange: (sets: number) => void
}

function WeeklySetsSlider({
  code,
  sets,
  exerciseCounts,
  isLimited,
  onLimitedChange,
  onChange,
}: WeeklySetsSliderProps) {
  // Takes the state of the limit as an argument, because changeLimit has to know the maximum for
  // the state that is about to come.
  const getMax = (limitToRecommended: boolean) =>
    getMaxSets({ exerciseCounts, maxSetsPerExercise: MAX_SETS_PER_EXERCISE, limitToRecommended })[code]

  // Turning the limit on can put the maximum below the current sets, which are then brought down
  // to it. With 20 sets and a new maximum of 16, `onChange` gets 16; with 12 sets it isn't called.
  // `isLimited` still holds the old state during this call, so `isOn` is used instead.
  function changeLimit(isOn: boolean) {
    onLimitedChange(isOn)
    if (sets > getMax(isOn)) onChange(getMax(isOn))
  }
  return (
    <>
      <Slider min={MIN_VOLUME} max={getMax(isLimited)} value={sets} onValueChange={onChange} />
      <View style={styles.limit}>
        <BodyText1 style={styles.limitText}>Limit to recommended range</BodyText1>
        <Switch
          accessibilityLabel="Limit to recommended range"
          value={isLimited}
          onValueChange={changeLimit}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  limit: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: spacing.s },
  limitText: { flexShrink: 1 },
})
