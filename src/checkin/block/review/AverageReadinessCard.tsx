/*
 * Shows the average readiness for each lift, with a text made of one fixed sentence and the
 * feedback for the three lifts. The numbers come in as props. Its button also has a task: it
 * records the current volume before the flow moves on.
 */
import { StyleSheet, View } from 'react-native'
import type { CompetitionLift } from '#/model/types'
import { recordCurrentVolume } from '#/program/week/volumeSnapshot'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Step } from '#/ui/headers/Step'
import { useIndexContext } from '../../steps/IndexProvider'
import { NextButton } from '../../steps/NextButton'
import { ValueCard, ValueText } from '../next/ValueCard'
import { getReadinessFeedback } from './readinessFeedback'

/**
 * This order is that of the cards and of the feedback sentences.
 */
const LIFTS = [
  ['squat', 'Squat'],
  ['bench', 'Bench'],
  ['deadlift', 'Deadlift'],
] as const
/** Shown for a lift that the lifter has never rated. */
const AS_PLANNED = 3

/** How ready the lifter was in the finished block; 0 for a lift without an answer. */
export function AverageReadinessCard(readiness: Record<CompetitionLift, number>) {
  const { onNext } = useIndexContext()
  // Waits for the record, so the next page comes only after it has succeeded. Outside a flow
  // onNext may be missing, and nothing follows.
  const recordAndGoOn = async () => {
    await recordCurrentVolume()
    onNext?.()
  }
  // Gets the raw average: a lift without an answer passes 0 here, although its card shows 3.
  const feedback = LIFTS.map(([lift]) => getReadinessFeedback(lift, readiness[lift]))
  return (
    <Step
      title="Average Readiness"
      subtitle="Stress/Recovery Balance"
      footer={<NextButton showLoading onPress={recordAndGoOn} />}
    >
      <View style={styles.values}>
        {LIFTS.map(([lift, label]) => (
          <ValueCard key={lift} label={label}>
            <ValueText>{readiness[lift] || AS_PLANNED}</ValueText>
          </ValueCard>
        ))}
      </View>
      <BodyText1>
        {[
          'Overall, your readiness tells us you were recovering well from workout to workout.',
          ...feedback,
        ].join(' ')}
      </BodyText1>
    </Step>
  )
}

const styles = StyleSheet.create({ values: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s } })
