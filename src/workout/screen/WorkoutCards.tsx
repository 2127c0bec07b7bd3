import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DayEntry } from '#/engine/dayEntries'
import { AdjustmentSelectorProvider, ProgressionBackground } from '#/programming/protocols/AdjustmentSelector'
import { spacing } from '#/theme/spacing'
import { WorkoutComboCard } from '../cards/combo/WorkoutComboCard'
import { WorkoutExerciseCard } from '../cards/WorkoutExerciseCard'
import { ContentSheetScrollView } from '../frame/ContentSheetScrollView'
import { findNextEntry, repeatedBeforeExerciseCount } from './nextEntry'
import { useLatestEntry } from './useLatestEntry'

interface WorkoutCardsProps {
  entries: readonly DayEntry[]
  currentWeek: number
  currentDay: number
  /** Stands below the cards. */
  children?: ReactNode
}

/** A card for each exercise. One of them has the next set. */
export function WorkoutCards({ entries, currentWeek, currentDay, children }: WorkoutCardsProps) {
  const [doneCards, setDoneCards] = useState<Readonly<Record<number, boolean>>>({})
  const changeDone = (index: number, isDone: boolean) =>
    setDoneCards(cards => (cards[index] === isDone ? cards : { ...cards, [index]: isDone }))
  // A card without its exercise shows no sets yet, so the next one can't be on it.
  const nextEntry = findNextEntry(entries, index => doneCards[index] ?? true, useLatestEntry(entries))

  return (
    <ContentSheetScrollView>
      <AdjustmentSelectorProvider>
        <ProgressionBackground>
          <View style={styles.cards}>
            {entries.map((entry, index) => {
              const card = {
                index,
                currentWeek,
                currentDay,
                isNext: index === nextEntry,
                onDoneChange: changeDone,
              }
              return Array.isArray(entry) ? (
                <WorkoutComboCard key={index} {...card} lifts={entry} />
              ) : (
                <WorkoutExerciseCard
                  key={index}
                  {...card}
                  lift={entry}
                  repeatedBeforeExerciseCount={repeatedBeforeExerciseCount(entries, index)}
                />
              )
            })}
          </View>
        </ProgressionBackground>
      </AdjustmentSelectorProvider>
      {children}
    </ContentSheetScrollView>
  )
}

const styles = StyleSheet.create({ cards: { gap: spacing.m } })
