import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { SFProRounded } from '#/theme/fonts'
import type { IconName } from '#/theme/icons/icons'
import { BodyText1 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { FullScreenBottomSheetTitle } from '#/ui/sheets/FullScreenBottomSheetTitle'
import { TitledSection } from '../kit/TitledSection'
import { AnalyticsBottomSheet } from '../kit/AnalyticsBottomSheet'
import { EmptyChartData, HighlightedContent, RegularContent } from '../kit/blocks'
import { CHART_WIDTH } from '../kit/charts/chartWidth'
import { getChartDimensions } from '../kit/charts/dimensions'
import { SuffixText, ValueDescriptionText, ValueText } from '../kit/SheetTexts'
import type { IntervalKey } from '../slice'

interface WellnessSheetProps {
  ref?: Ref<FullScreenSheetHandle>
  icon: IconName
  title: string
  intervalKey: IntervalKey
  children: ReactNode
}

export const WellnessSheet = ({ icon, title, ...sheet }: WellnessSheetProps) => (
  <AnalyticsBottomSheet
    {...sheet}
    title={<FullScreenBottomSheetTitle icon={icon}>{title}</FullScreenBottomSheetTitle>}
  />
)

interface WellnessSheetContentProps {
  header: ReactNode
  /** Absent when the period has no points: a notice takes its place, and as much of it. */
  chart: ReactNode
  legendHeight?: number
  children: ReactNode
}

export const WellnessSheetContent = ({
  header,
  chart,
  legendHeight = 0,
  children,
}: WellnessSheetContentProps) => (
  <>
    <HighlightedContent>
      {header}
      {chart || (
        <EmptyChartData style={{ minHeight: getChartDimensions(CHART_WIDTH).height + legendHeight }} />
      )}
    </HighlightedContent>
    <RegularContent>{children}</RegularContent>
  </>
)

interface SheetHeaderProps {
  value: string
  suffix: string
  /** The lines under the value. */
  descriptions: readonly string[]
}

export const SheetHeader = ({ value, suffix, descriptions }: SheetHeaderProps) => (
  <View>
    <ValueText style={{ fontFamily: SFProRounded.Medium500, fontVariant: ['tabular-nums'] }}>
      {value}
      <SuffixText semanticColor="onSurfaceVariant" style={{ fontFamily: SFProRounded.Medium500 }}>
        {suffix}
      </SuffixText>
    </ValueText>
    {descriptions.map(description => (
      <ValueDescriptionText key={description}>{description}</ValueDescriptionText>
    ))}
  </View>
)

interface TextSectionProps {
  title: string
  paragraphs: readonly string[]
  /** Under the text. */
  children?: ReactNode
}

export const TextSection = ({ title, paragraphs, children }: TextSectionProps) => (
  <TitledSection title={title}>
    <MaterialCard gap="m">
      <BodyText1>{paragraphs.join('\n\n')}</BodyText1>
      {children}
    </MaterialCard>
  </TitledSection>
)
