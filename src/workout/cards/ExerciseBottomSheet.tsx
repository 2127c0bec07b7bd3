import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RecentWorkouts } from '#/exercises/history/RecentWorkouts'
import { useExerciseNav } from '#/exercises/swap/useExerciseNav'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { openScreen } from '#/navigation/openScreen'
import { spacing } from '#/theme/spacing'
import { Button, type ButtonProps } from '#/ui/buttons/Button'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'
import { openNotesOfToday } from '../notes/notesOfToday'

export interface ExerciseOnCard {
  /** With the exercise that the card shows. */
  lift: ProgramDayLift
  exerciseDetails: ExerciseSettings
}

interface ExerciseBottomSheetProps extends ExerciseOnCard {
  isVisible: boolean
  onClose: () => void
}

/** What a lifter can do with an exercise between two sets. */
function ExerciseBottomSheet({ lift, exerciseDetails, isVisible, onClose }: ExerciseBottomSheetProps) {
  const nav = useExerciseNav({ lift, exerciseDetails })
  const closeAnd = (open: () => void) => () => {
    onClose()
    open()
  }
  return (
    <AnimatedBottomSheet {...{ isVisible, onClose }} title={exerciseDetails.exerciseName}>
      <View style={styles.actions}>
        <Action variant="primary" leftIcon="gear" onPress={closeAnd(nav.navigateToIndividualExercise)}>
          Settings
        </Action>
        {nav.canSwap && (
          <Action leftIcon="arrow-swap" onPress={closeAnd(() => nav.navigateToExerciseSwap('Swap'))}>
            Swap
          </Action>
        )}
        <Action
          leftIcon="clock-plus"
          onPress={closeAnd(() => openScreen('AutoTimerPickerScreen', { exercise: exerciseDetails }))}
        >
          Timers
        </Action>
        {!lift.isRehab && (
          <Action leftIcon="note-new" onPress={closeAnd(() => openNotesOfToday(lift))}>
            Today's Notes
          </Action>
        )}
      </View>
      {!lift.isOrvaneProgram && (
        <RecentWorkouts exerciseShortcode={exerciseDetails.exerciseShortcode ?? ''} />
      )}
    </AnimatedBottomSheet>
  )
}

const Action = (button: Pick<ButtonProps, 'leftIcon' | 'onPress' | 'children'> & { variant?: 'primary' }) => (
  <Button variant="secondary" size="medium" {...button} containerStyle={styles.action} style={styles.thumb} />
)

/** A workout has many cards, so each has its sheet only from the first opening on. */
export function useExerciseSheet(exercise: ExerciseOnCard) {
  const [isVisible, setVisible] = useState<boolean>()
  return {
    openSheet: () => setVisible(true),
    sheet: isVisible !== undefined && (
      <ExerciseBottomSheet {...exercise} isVisible={isVisible} onClose={() => setVisible(false)} />
    ),
  }
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, marginBottom: spacing.m },
  // Three of equal width fill a row, on a small phone, too.
  action: { flexGrow: 1, flexBasis: '28%' },
  // As high as the row, when the label beside it takes two lines.
  thumb: { flexGrow: 1, minHeight: 44, paddingLeft: spacing.xs, paddingRight: spacing.xs },
})
