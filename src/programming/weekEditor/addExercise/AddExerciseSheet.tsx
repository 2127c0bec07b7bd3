import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet'
import { useRef, type ReactNode, type Ref } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeadlineText, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'

interface AddExerciseSheetProps {
  ref?: Ref<SheetHandle>
  /** Everything is chosen. */
  isReady: boolean
  onDonePress: () => void
  onCancelPress: () => void
  /** After every closing, however caused. */
  onClose: () => void
  children: ReactNode
}

/** Holds the questions about an exercise that is to be added. One that an answer brings up comes into sight. */
export function AddExerciseSheet({
  ref,
  isReady,
  onDonePress,
  onCancelPress,
  onClose,
  children,
}: AddExerciseSheetProps) {
  const page = useRef<BottomSheetScrollViewMethods>(null)
  const height = useRef(0)
  const follow = ({ nativeEvent }: LayoutChangeEvent) => {
    const isLonger = height.current > 0 && nativeEvent.layout.height > height.current
    height.current = nativeEvent.layout.height
    if (isLonger) page.current?.scrollToEnd()
  }
  return (
    <ModalBottomSheet
      ref={ref}
      page={page}
      name="Add Exercise"
      snapPoints={['87.5%']}
      titleSeparatorColor="gray4"
      onClose={() => {
        height.current = 0
        onClose()
      }}
      header={
        <View style={styles.header}>
          <Button variant="text" size="medium" onPress={onCancelPress}>
            Cancel
          </Button>
          <HeadlineText role="heading" textAlign="center" style={styles.title}>
            Add Exercise
          </HeadlineText>
          <Button variant="text" size="medium" disabled={!isReady} onPress={onDonePress}>
            Done
          </Button>
        </View>
      }
    >
      <View onLayout={follow} style={styles.content}>
        {children}
      </View>
    </ModalBottomSheet>
  )
}

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <LabelMediumText semanticColor="onSurfaceVariant">{title}</LabelMediumText>
    <MaterialCard noShadow>{children}</MaterialCard>
  </View>
)

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s,
    paddingBottom: spacing.s,
  },
  title: { flex: 1 },
  content: { gap: spacing.m },
  section: { gap: spacing.s },
})
