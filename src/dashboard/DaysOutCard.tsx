/*
 * Shows the days until the meet as a large number on a blue gradient. The number comes from
 * `useMeetDate`; the store only tells whether there is a program to show it for.
 */
import { StyleSheet } from 'react-native'
import { selectProgram } from '#/program/documents/programDocuments'
import { useMeetDate } from '#/program/week/programContext'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import type { Gradient } from '#/theme/gradients'
import { spacing } from '#/theme/spacing'
import { BodyText3, Text } from '#/theme/Text'
import { tokens } from '#/theme/tokens'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { Row } from '#/ui/layout/Row'
import { CardHeader } from './CardHeader'

/**
 * These stops are fixed tokens, so they don't follow the theme's colours.
 */
const DEEP_BLUE: Gradient = {
  angle: 180,
  colors: [tokens.blueHighContrast_BlueHighContrast800, tokens.blueHighContrast_BlueHighContrast600],
  locations: [0, 1],
}

/** How long it is until the meet. */
export function DaysOutCard() {
  const { cornerRadius } = useAppTheme()
  // Drawn as a count of days, not as a date. A program without one shows 0.
  const { meetDate } = useMeetDate()
  // Until there is a program the card shows a space: a 0 would read as the day of the meet.
  const hasProgram = useTypedSelector(state => selectProgram(state).cycleStructure !== undefined)
  return (
    <LinearGradient customGradient={DEEP_BLUE} style={[styles.card, { borderRadius: cornerRadius.XL }]}>
      <CardHeader icon="timer-2" iconVariant="gestalt" title="Days out" semanticColor="white" />
      <Row gap="xs" alignItems="baseline" style={styles.days}>
        <Text variant="ChartText1" semanticColor="white">
          {hasProgram ? (meetDate ?? 0) : ' '}
        </Text>
        <BodyText3 semanticColor="white">days</BodyText3>
      </Row>
    </LinearGradient>
  )
}

/**
 * `flex: 1` lets the card share its row with the one beside it, and spare height goes between
 * header and number.
 */
const styles = StyleSheet.create({
  card: { flex: 1, padding: spacing.m, gap: spacing.s, justifyContent: 'space-between' },
  days: { flexWrap: 'wrap' },
})
