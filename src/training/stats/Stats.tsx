/*
 * Chooses what the stats page shows from the status of the selected day. A complete day gets the
 * overview and both award cards, any other training day a placeholder; session information and
 * footer follow in both cases.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useSelectedTrainingDayStatus } from '../day/activeDay'
import { SessionInformation } from '../day/SessionInformation'
import { Footer } from '../plan/Exercises'
import { AchievementsCard, AwardsCard } from './AwardsCards'
import { EmptyCard } from './EmptyCard'
import { OverviewCard } from './OverviewCard'

/** What a finished session came to. */
export function Stats() {
  const { status, isComplete } = useSelectedTrainingDayStatus()
  // Days without training, or without a known status, get a blank page that still fills the space.
  if (!status || status === 'disabled' || status === 'off') return <View style={styles.page} />
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.list}>
      {isComplete ? (
        <>
          <OverviewCard />
          <AwardsCard />
          <AchievementsCard />
        </>
      ) : (
        <EmptyCard />
      )}
      <SessionInformation />
      <Footer />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { padding: spacing.m, gap: spacing.m },
})
