/*
 * Builds the page of one lift out of two panels: the trend of its stress index and the range of
 * weekly sets for three block types. The trend panel drops out when there is nothing to compare,
 * while the ranges are drawn in any case, with a dash where a number is missing. The card does no
 * calculation of its own; the trend and the landmarks are handed in ready. Panel gives both parts
 * the same frame and header.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LiftLandmarks, VolumeBlockType } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText2, HeaderText5, HeadlineText, LabelMediumText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Step } from '#/ui/headers/Step'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { NextButton } from '../../steps/NextButton'
import { StressIndicesBarChart } from './StressIndicesBarChart'
import type { StressTrend } from './stressTrend'

interface ReviewAndAdjustmentCardProps {
  title: string
  stress: StressTrend
  /** Of the next block; programs may lack a lift. */
  landmarks?: Partial<LiftLandmarks>
}

/** How hard a lift's training has become, and between how many weekly sets it will move. */
export const ReviewAndAdjustmentCard = ({ title, stress, landmarks }: ReviewAndAdjustmentCardProps) => (
  <Step title={title} subtitle="Review & Adjustments" footer={<NextButton />}>
    <StressIndexPanel {...stress} />
    <Panel icon="align-vertically" title="Sets Range">
      <View style={styles.ranges}>
        {RANGES.map(([block, label]) => (
          <SetsRange key={block} label={label} landmarks={landmarks?.[block]} />
        ))}
      </View>
    </Panel>
  </Step>
)

/**
 * Sets the order of the boxes from left to right. It may stand below the card that uses it,
 * because the card reads it only when rendering, after the whole module has run.
 */
const RANGES: readonly [VolumeBlockType, string][] = [
  ['hypertrophy', 'HYP'],
  ['strength', 'STR'],
  ['peaking', 'PEAK'],
]

interface SetsRangeProps {
  label: string
  /**
   * Missing both when the program lacks the lift and when the lift lacks this block type; the box
   * treats the two alike.
   */
  landmarks?: { MEV: number; MRV: number }
}

/**
 * With an MEV of 8 and an MRV of 16 the box reads "8-16/wk"; without landmarks it is a lone "-",
 * with no unit. The box is one accessible element, so a screen reader speaks the range and its
 * label together.
 */
function SetsRange({ label, landmarks }: SetsRangeProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      accessible
      style={[styles.range, { backgroundColor: colors.bgSecondary, borderRadius: cornerRadius.L }]}
    >
      <HeaderText5>
        {landmarks ? `${landmarks.MEV}-${landmarks.MRV}` : '-'}
        {landmarks && <LabelMediumText semanticColor="onSurfaceVariant">/wk</LabelMediumText>}
      </HeaderText5>
      <LabelMediumText semanticColor="onSurfaceVariant">{label}</LabelMediumText>
    </View>
  )
}

/**
 * Needs both ends of the trend. The test is for undefined, not for falsy values, so an index of 0
 * is still shown.
 */
function StressIndexPanel({ before, current, values }: StressTrend) {
  if (before === undefined || current === undefined) return null
  // The month of today in the device's language, not a date taken from the trend's values.
  const month = new Date().toLocaleDateString(undefined, { month: 'short', year: 'numeric' })
  return (
    <Panel
      icon="stress-index"
      title="Stress Index"
      right={
        <View style={styles.month}>
          <LabelMediumText semanticColor="onSurfaceVariant">{month}</LabelMediumText>
          <SvgIcon type="chevron-right" size={16} semanticColor="onSurfaceVariant" />
        </View>
      }
    >
      <BodyText3>Stress Index (SI) is a number used to equate aspects of your training.</BodyText3>
      <HorizontalLine semanticColor="outlineVariant" />
      <View style={styles.trend}>
        <View accessible accessibilityLabel={`From ${before} to ${current}`} style={styles.change}>
          <HeaderText2 semanticColor="onSurfaceVariant">{before}</HeaderText2>
          <SvgIcon type="arrow-right" semanticColor="onSurfaceVariant" />
          <HeaderText2>{current}</HeaderText2>
        </View>
        <StressIndicesBarChart data={values} />
      </View>
    </Panel>
  )
}

interface PanelProps {
  icon: IconName
  title: string
  /**
   * Sits at the end of the header; the title takes up the free space and so pushes it to the edge.
   */
  right?: ReactNode
  children: ReactNode
}

const Panel = ({ icon, title, right, children }: PanelProps) => (
  <MaterialCard gap="m">
    <View style={styles.header}>
      <SvgIcon type={icon} />
      <HeadlineText role="heading" style={styles.title}>
        {title}
      </HeadlineText>
      {right}
    </View>
    {children}
  </MaterialCard>
)

/**
 * The rows of ranges and of the trend may wrap: on a narrow screen or in large text the chart
 * moves below the two numbers instead of being squeezed.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  title: { flex: 1 },
  month: { flexDirection: 'row', alignItems: 'center' },
  // In large text they need more than one row.
  range: { flexGrow: 1, alignItems: 'center', padding: spacing.s },
  ranges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  trend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing.m },
  change: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
})
