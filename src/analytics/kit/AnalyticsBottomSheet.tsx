import type { ReactElement, ReactNode, Ref } from 'react'
import { FullScreenBottomSheet, type FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import type { IntervalKey } from '../slice'
import { Content } from './blocks'
import { IntervalMenu } from './IntervalMenu'

interface AnalyticsBottomSheetProps {
  ref?: Ref<FullScreenSheetHandle>
  title?: string | ReactElement
  intervalKey: IntervalKey
  children?: ReactNode
}

/** What a card opens: a period menu over charts and their sections. The content exists only while the sheet is open. */
export const AnalyticsBottomSheet = ({ ref, title, intervalKey, children }: AnalyticsBottomSheetProps) => (
  <FullScreenBottomSheet
    ref={ref}
    title={title}
    titleContent={<IntervalMenu intervalKey={intervalKey} />}
    contentContainerColor="surface"
  >
    <Content>{children}</Content>
  </FullScreenBottomSheet>
)
