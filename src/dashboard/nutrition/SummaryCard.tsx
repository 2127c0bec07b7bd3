import type { ComponentProps, ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelMediumText, Text } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { CardHeader } from '../CardHeader'

interface SummaryCardProps {
  icon: ComponentProps<typeof CardHeader>['icon']
  title: string
  right: ReactElement
  /** What the number is. */
  label: string
  /** Empty until it has been read. */
  value: string
  unit: string
  /** The chart at its side. */
  children?: ReactNode
}

/** A number with the days that it comes from. Its size doesn't depend on whether they are there. */
export const SummaryCard = ({ icon, title, right, label, value, unit, children }: SummaryCardProps) => (
  <MaterialCard gap="s">
    <CardHeader icon={icon} title={title} right={right} />
    <View style={styles.body}>
      <View>
        <LabelMediumText semanticColor="onSurfaceVariant">{label}</LabelMediumText>
        <Text variant="ChartText2">
          {value} <BodyText3 semanticColor="onSurfaceVariant">{unit}</BodyText3>
        </Text>
      </View>
      <View style={styles.chart}>{children}</View>
    </View>
  </MaterialCard>
)

export const NotEnoughData = () => (
  <BodyText3 semanticColor="onSurfaceVariant" textAlign="center" style={styles.notEnough}>
    Not enough data yet
  </BodyText3>
)

const styles = StyleSheet.create({
  body: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.m },
  // Without a basis it would be as wide as what is drawn in it, and that as wide as it was last.
  chart: { flexGrow: 1, flexBasis: 180, minHeight: 100, justifyContent: 'center' },
  notEnough: { alignSelf: 'center' },
})
