/*
 * Lays out the page of the active day: a card for each entry, with groups and single lifts told
 * apart by isGroup, then the session information and some free space. The scroll view is keyed by
 * the day, so another day mounts a new one that starts at the top.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { DayEntry } from '#/engine/dayEntries'
import { isGroup } from '#/engine/older/olderSets'
import { useAllLiftingData } from '#/program/day/allLiftingData'
import { spacing } from '#/theme/spacing'
import { useActiveDay } from '../day/activeDay'
import { SessionInformation } from '../day/SessionInformation'
import { ComboExerciseCard } from './ComboExerciseCard'
import { SingleExerciseCard } from './SingleExerciseCard'

/**
 * A group goes by its first lift. The index keeps keys distinct when a lift or shortcode occurs
 * twice: lift 7 as the third entry gives "7-2".
 */
const getKey = (entry: DayEntry, index: number): string => {
  const lift = isGroup(entry) ? entry[0] : entry
  return `${lift?.liftID ?? lift?.exercise.exerciseShortcode}-${index}`
}

/** What the lifter does on the shown day, or what they did. */
export function Exercises() {
  const day = useActiveDay()
  const { allLiftingData, activeDay } = useAllLiftingData()
  // The empty view still fills the page, so the layout around it holds.
  if (!day || day.status === 'disabled' || day.status === 'off') return <View style={styles.page} />
  return (
    <ScrollView key={day.id} style={styles.page} contentContainerStyle={styles.list}>
      {activeDay &&
        allLiftingData?.map((entry, index) =>
          isGroup(entry) ? (
            <ComboExerciseCard key={getKey(entry, index)} lift={entry} status={activeDay.status} />
          ) : (
            <SingleExerciseCard key={getKey(entry, index)} lift={entry} status={activeDay.status} />
          ),
        )}
      <SessionInformation />
      <Footer />
    </ScrollView>
  )
}

/** Keeps the last card clear of the floating buttons. */
export const Footer = () => <View style={{ height: 3.5 * spacing.l }} />

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { padding: spacing.m, gap: spacing.m },
})
