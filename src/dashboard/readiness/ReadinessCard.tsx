/*
 * Shows the latest readiness out of 100 next to a graph of all scores. The program weeks from the
 * store become one sorted list of points, which feeds both the number and the graph. Without a
 * session the number is still there, at its middle value of 50, but the graph is left out, since
 * it needs at least one point.
 */
import { StyleSheet, View } from 'react-native'
import { formatMonthAndTwoDigitDay } from '#/model/dates'
import { useToday } from '#/program/week/programContext'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { CaptionText, LabelMediumText, Text } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { CardHeader } from '../CardHeader'
import { ReadinessGraph } from './ReadinessGraph'
import { getLatestReadiness, getScores } from './readinessScores'

/** How ready the lifter was at their last session, and how that went. */
export function ReadinessCard() {
  const today = useToday()
  // getScores builds a new array at each call, so it runs outside the selector, which returns the
  // stored weeks themselves.
  const scores = getScores(useTypedSelector(({ firestore }) => firestore.data.programWeeks))
  return (
    <MaterialCard gap="s" style={styles.card}>
      <CardHeader
        icon="fire"
        title="Readiness"
        right={<CaptionText semanticColor="onSurfaceVariant">{formatMonthAndTwoDigitDay(today)}</CaptionText>}
      />
      <View style={styles.body}>
        <View>
          <LabelMediumText semanticColor="onSurfaceVariant">Latest</LabelMediumText>
          <Text variant="ChartText2">
            {getLatestReadiness(scores)}
            <LabelMediumText semanticColor="onSurfaceVariant"> / 100</LabelMediumText>
          </Text>
        </View>
        {scores.length > 0 && (
          <View style={styles.graph}>
            <ReadinessGraph scores={scores} />
          </View>
        )}
      </View>
    </MaterialCard>
  )
}

/**
 * The graph's negative margins cancel the padding at the right and bottom, and overflow cuts the
 * hill at the card's edge.
 */
const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden' },
  body: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacing.s },
  // The hill runs into the card's corner.
  graph: { flex: 1, alignSelf: 'stretch', marginRight: -spacing.m, marginBottom: -spacing.m },
})
