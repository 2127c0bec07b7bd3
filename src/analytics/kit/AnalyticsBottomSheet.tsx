import type { ReactElement, ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { HeadlineText } from '#/theme/Text'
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
    name={typeof title === 'string' ? title : undefined}
    title={
      <View style={styles.title}>
        {typeof title === 'string' ? (
          <HeadlineText role="heading" textAlign="center">
            {title}
          </HeadlineText>
        ) : (
          title
        )}
      </View>
    }
    titleContent={<IntervalMenu intervalKey={intervalKey} />}
    contentContainerColor="surface"
  >
    <Content>{children}</Content>
  </FullScreenBottomSheet>
)

const styles = StyleSheet.create({
  title: { paddingHorizontal: 48 }, // the close button's place, also for the name of a long exercise
})
