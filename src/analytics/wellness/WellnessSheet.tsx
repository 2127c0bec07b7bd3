/*
 * Gives the wellness sheets their common frame: a titled sheet, a highlighted part with figure and
 * chart, and sections of text beneath. The sheet itself knows nothing of the data; the content
 * decides by the number of points whether figure and chart appear or a notice does.
 */
import type { ReactElement, ReactNode, Ref } from 'react'
import type { IconName } from '#/theme/icons/icons'
import { BodyText1 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { FullScreenBottomSheetTitle } from '#/ui/sheets/FullScreenBottomSheetTitle'
import { TitledSection } from '../kit/TitledSection'
import { AnalyticsBottomSheet } from '../kit/AnalyticsBottomSheet'
import { EmptyChartData, HighlightedContent, RegularContent } from '../kit/blocks'
import type { ChartPoint } from '../kit/periods'
import type { IntervalKey } from '../slice'

interface WellnessSheetProps {
  ref?: Ref<FullScreenSheetHandle>
  icon: IconName
  title: string
  intervalKey: IntervalKey
  children: ReactNode
}

/**
 * The ref, the interval key and the children pass straight through; only icon and title are turned
 * into a title element.
 */
export const WellnessSheet = ({ icon, title, ...sheet }: WellnessSheetProps) => (
  <AnalyticsBottomSheet
    {...sheet}
    title={<FullScreenBottomSheetTitle icon={icon}>{title}</FullScreenBottomSheetTitle>}
  />
)

interface WellnessSheetContentProps {
  header: ReactNode
  /** The period's points. */
  data: readonly ChartPoint[]
  /**
   * Header and chart arrive as elements, which React renders only if they are returned. With no
   * points their components do not run, so they may count on data.
   */
  chart: ReactElement
  /**
   * Drawn with or without points, so whatever stands here has to cope with an empty period.
   */
  children: ReactNode
}

export const WellnessSheetContent = ({ header, data, chart, children }: WellnessSheetContentProps) => (
  <>
    <HighlightedContent>
      {data.length ? (
        <>
          {header}
          {chart}
        </>
      ) : (
        <EmptyChartData />
      )}
    </HighlightedContent>
    <RegularContent>{children}</RegularContent>
  </>
)

interface TextSectionProps {
  title: string
  paragraphs: readonly string[]
  /** Under the text. */
  children?: ReactNode
}

/**
 * The paragraphs become one text with a blank line between them, so the gap of the card only
 * separates the text from the children.
 */
export const TextSection = ({ title, paragraphs, children }: TextSectionProps) => (
  <TitledSection title={title}>
    <MaterialCard gap="m">
      <BodyText1>{paragraphs.join('\n\n')}</BodyText1>
      {children}
    </MaterialCard>
  </TitledSection>
)
