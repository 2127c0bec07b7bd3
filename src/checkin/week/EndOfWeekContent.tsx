/*
 * Draws the first page of the weekly check-in: a graph of the training and a recovery score for
 * each of the three lifts. The graph needs only the week it is given, while the scores ask for the
 * readiness records themselves and are drawn from the store, again whenever those records change.
 * The button has no `onPress` of its own, so it moves the flow to its next page.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { getReadinessRecords } from '#/program/documents/listeners'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText2, HeaderText1, HeadlineText } from '#/theme/Text'
import { MacrocycleVolumeIntensityGraph } from '#/training/macrocycle/MacrocycleVolumeIntensityGraph'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Step } from '#/ui/headers/Step'
import { VerticalLine } from '#/ui/layout/VerticalLine'
import { NextButton } from '../steps/NextButton'
import { getRecoveryScores } from './recoveryScores'

interface EndOfWeekContentProps {
  /**
   * Goes to the graph both as the week it is about and as the active one.
   */
  currentWeek: number
  /** "March 28" */
  startDate?: string
  /** "4" */
  endDate?: string
}

/** How the week went, before the lifter is asked about it. */
export const EndOfWeekContent = ({ currentWeek, startDate, endDate }: EndOfWeekContentProps) => (
  <Step
    title="Weekly Check-in"
    subtitle={startDate && `Week of ${startDate} - ${endDate}`}
    footer={<NextButton leftIcon="check">Begin Check-in</NextButton>}
  >
    <MaterialCard gap="m">
      <HeadlineText role="heading">Weekly Snapshot</HeadlineText>
      <MacrocycleVolumeIntensityGraph currentWeek={currentWeek} activeWeek={currentWeek} />
      <HeadlineText role="heading">Recovery Scores</HeadlineText>
      <RecoveryScores />
    </MaterialCard>
    <BodyText1>How did your week go? Let’s check in with how you’re feeling and performing.</BodyText1>
    <BodyText1>Take a few moments to assess your week with this short survey to keep you on track.</BodyText1>
  </Step>
)

/**
 * The first drawing doesn't wait for the records: until they are in the store, the scores are
 * worked out from an empty list.
 */
function RecoveryScores() {
  const dispatch = useAppDispatch()
  // `void` keeps the dispatch's result from React, which would take a returned value for the
  // effect's cleanup.
  useEffect(() => void dispatch(getReadinessRecords()), [dispatch])
  const checkins = useTypedSelector(({ firestore }) => firestore.data.readiness)
  const scores = getRecoveryScores(Object.values(checkins ?? {}), new Date())
  return (
    <View style={styles.scores}>
      <RecoveryScore label="Squat" value={`${scores.squat}%`} />
      <VerticalLine semanticColor="outlineVariant" />
      <RecoveryScore label="Bench" value={`${scores.bench}%`} />
      <VerticalLine semanticColor="outlineVariant" />
      <RecoveryScore label="Deadlift" value={`${scores.deadlift}%`} />
    </View>
  )
}

/** Three lifts stand beside each other. */
const large = { maxFontSizeMultiplier: 1.5 }

/**
 * `accessible` joins the number and its label, so a screen reader reads them as one element.
 */
const RecoveryScore = ({ value, label }: { value: string; label: string }) => (
  <View accessible style={styles.score}>
    <HeaderText1 {...large}>{value}</HeaderText1>
    <BodyText2 {...large} semanticColor="onSurfaceVariant">
      {label}
    </BodyText2>
  </View>
)

/**
 * Equal shares of the row keep the lines between the scores in place, however long a number is.
 */
const styles = StyleSheet.create({
  scores: { flexDirection: 'row' },
  score: { flex: 1, alignItems: 'center', paddingHorizontal: spacing.xs },
})
