/*
 * Fills an ExerciseCard for a single exercise: its name as the header, the sets as content and a
 * row of buttons as the footer. The name and the gear button open the same sheet, whose state is
 * held here by useExerciseSheet. Notes are reached from the text under the sets and from a button,
 * both through openNotes.
 */
import type { ReactNode } from 'react'
import { getExerciseNameByShortcode } from '#/engine/exerciseNames'
import { useExerciseNav } from '#/exercises/swap/useExerciseNav'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { openScreen } from '#/navigation/openScreen'
import { CardButton } from './CardButton'
import { useExerciseSheet, type ExerciseOnCard } from './ExerciseBottomSheet'
import { ExerciseCard, type ExerciseCardProps } from './ExerciseCard'
import { ExerciseName } from './ExerciseName'
import type { SingleSetCardFooterProps } from './SingleSetCardFooter'
import { UserNotes } from './UserNotes'

const openNotes = (exercise: ExerciseSettings) =>
  openScreen('NotesScreen', { exercise, notesType: 'Exercise' })

/**
 * Header and footer are left out of the card's props because they are built here. The footer's
 * children are too, so callers give the rest of its props as sets.
 */
interface OneExerciseCardProps extends ExerciseOnCard, Omit<ExerciseCardProps, 'header' | 'footer'> {
  sets: Omit<SingleSetCardFooterProps, 'children'>
  historyButton: ReactNode
  children: ReactNode
}

/** A card with one exercise, and the ways from there to all that belongs to it. */
export function OneExerciseCard({
  lift,
  exerciseDetails,
  sets,
  historyButton,
  children,
  ...card
}: OneExerciseCardProps) {
  const exercise = { lift, exerciseDetails }
  // The sheet is drawn in the header, which stays mounted when the card folds. Within the content
  // it would vanish with the fold.
  const { sheet, openSheet } = useExerciseSheet(exercise)
  // The name is looked up in a table with this one exercise, stored under its own code.
  const { exerciseShortcode: code = '', userNotes } = exerciseDetails
  // A card without sets draws nothing. This has to stay below the hook, which must run in each
  // render.
  if (!card.itemCount) return null
  return (
    <ExerciseCard
      {...card}
      header={() => (
        <>
          <ExerciseName
            name={getExerciseNameByShortcode(code, { [code]: exerciseDetails })}
            onPress={openSheet}
          />
          {sheet}
        </>
      )}
      footer={{
        ...sets,
        children: (
          <>
            {historyButton}
            <ExerciseButtons {...exercise} onSettingsPress={openSheet} />
          </>
        ),
      }}
    >
      {children}
      {!lift.isRehab && <UserNotes notes={userNotes} onPress={() => openNotes(exerciseDetails)} />}
    </ExerciseCard>
  )
}

function ExerciseButtons({
  lift,
  exerciseDetails,
  onSettingsPress,
}: ExerciseOnCard & { onSettingsPress: () => void }) {
  // Swapping depends on the exercise, so the row holds two or three buttons besides the history
  // button.
  const { navigateToExerciseSwap, canSwap } = useExerciseNav({ lift, exerciseDetails })
  return (
    <>
      {canSwap && (
        <CardButton
          icon="arrow-swap-rec"
          semanticIconColor="labelSecondary"
          accessibilityLabel="Swap"
          onPress={() => navigateToExerciseSwap('Swap')}
        />
      )}
      <CardButton
        icon="note-new"
        semanticIconColor="labelSecondary"
        accessibilityLabel="Notes"
        onPress={() => openNotes(exerciseDetails)}
      />
      <CardButton
        icon="gear"
        semanticIconColor="labelSecondary"
        accessibilityLabel="Exercise Options"
        onPress={onSettingsPress}
      />
    </>
  )
}
