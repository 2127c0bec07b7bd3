/*
 * Draws an outlined row that opens the exercise choice in its "Select" form. It draws nothing
 * while a lift already has a done exercise but the list of exercises is not fully loaded, so the
 * row does not flash up in the meantime.
 */
import { Pressable, StyleSheet } from 'react-native'
import { getDoneExercise } from '#/engine/dayEntries'
import { useExerciseNav } from '#/exercises/swap/useExerciseNav'
import { exerciseNiceNames } from '#/model/movements'
import type { ProgramDayLift } from '#/model/types'
import { useExercises } from '#/program/exercises/useExercises'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'

/** Stands for an exercise that the lifter has yet to choose. */
export function SelectExerciseRow({ lift }: { lift: ProgramDayLift }) {
  const { colors, cornerRadius } = useAppTheme()
  const { allExercisesLoaded } = useExercises()
  // There are no details to pass before an exercise is chosen, hence null.
  const { navigateToExerciseSwap } = useExerciseNav({ lift, exerciseDetails: null })
  if (getDoneExercise(lift) && !allExercisesLoaded) return null // its settings are still to come
  // The first two characters of the category pick the name, so categories that begin alike share
  // one. A missing or unknown category leads to the general "Select Exercise".
  const name = exerciseNiceNames[lift.exercise.category?.slice(0, 2) ?? '']
  return (
    <Pressable
      role="button"
      onPress={() => navigateToExerciseSwap('Select')}
      style={[styles.row, { borderColor: colors.primary, borderRadius: cornerRadius.M }]}
    >
      <BodyText2 style={styles.text}>{name ? `Select ${name} Exercise` : 'Select Exercise'}</BodyText2>
      <SvgIcon type="sliders-horiz" />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 48,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    borderWidth: 1,
  },
  text: { flex: 1 },
})
