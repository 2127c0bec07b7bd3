/*
 * Turns the day's entries into a scrolling column of cards. An entry that is an array becomes one
 * combo card for the whole group, any other a single exercise card, which is also told whether it
 * is active and how often its exercise came before. Both answers depend on neighbouring entries,
 * so the full list is passed along with the index.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DayEntry } from '#/engine/dayEntries'
import { AdjustmentSelectorProvider, ProgressionBackground } from '#/programming/protocols/AdjustmentSelector'
import { spacing } from '#/theme/spacing'
import { WorkoutComboCard } from '../cards/combo/WorkoutComboCard'
import { WorkoutExerciseCard } from '../cards/WorkoutExerciseCard'
import { ContentSheetScrollView } from '../frame/ContentSheetScrollView'
import { isActiveExercise, repeatedBeforeExerciseCount } from './activeExercise'

interface WorkoutCardsProps {
  /**
   * In the order of the day. The position serves as key and as the card's index, so a card belongs
   * to its place and not to its exercise.
   */
  entries: readonly DayEntry[]
  /**
   * Week and day reach both kinds of card through the rest spread; a prop added here is forwarded
   * as well.
   */
  currentWeek: number
  currentDay: number
  /** Stands below the cards. */
  children?: ReactNode
}

/** A card for each exercise. */
export const WorkoutCards = ({ entries, children, ...day }: WorkoutCardsProps) => (
  <ContentSheetScrollView>
    <AdjustmentSelectorProvider>
      <ProgressionBackground>
        <View style={styles.cards}>
          {entries.map((entry, index) =>
            Array.isArray(entry) ? (
              <WorkoutComboCard key={index} {...day} lifts={entry} />
            ) : (
              <WorkoutExerciseCard
                key={index}
                {...day}
                index={index}
                lift={entry}
                isActiveExercise={isActiveExercise(entries, index)}
                repeatedBeforeExerciseCount={repeatedBeforeExerciseCount(entries, index)}
              />
            ),
          )}
        </View>
      </ProgressionBackground>
    </AdjustmentSelectorProvider>
    {children}
  </ContentSheetScrollView>
)

const styles = StyleSheet.create({ cards: { gap: spacing.m } })
