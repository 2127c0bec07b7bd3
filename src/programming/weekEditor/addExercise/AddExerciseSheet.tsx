/*
 * Lays out the frame of the sheet for adding an exercise: Cancel, title and Done on top, the
 * questions below. It keeps no state; the owner opens and closes it through the ref and decides
 * when Done can be pressed. Section gives each question a title and a card.
 */
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeadlineText, LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'

interface AddExerciseSheetProps {
  /**
   * Passed straight on to the modal sheet, whose handle the owner thus gets.
   */
  ref?: Ref<SheetHandle>
  /** Everything is chosen. */
  isReady: boolean
  onDonePress: () => void
  /**
   * Only reports the press. The owner has to close the sheet, and onClose follows from that.
   */
  onCancelPress: () => void
  /** After every closing, however caused. */
  onClose: () => void
  children: ReactNode
}

/** Holds the questions about an exercise that is to be added. */
export function AddExerciseSheet({
  ref,
  isReady,
  onDonePress,
  onCancelPress,
  onClose,
  children,
}: AddExerciseSheetProps) {
  return (
    <ModalBottomSheet
      ref={ref}
      name="Add Exercise"
      snapPoints={['87.5%']}
      titleSeparatorColor="gray4"
      onClose={onClose}
      contentStyle={styles.content}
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
      {children}
    </ModalBottomSheet>
  )
}

/**
 * Used by the owner for its children, so that the questions look alike while the sheet knows
 * nothing of their number or content.
 */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <LabelMediumText semanticColor="onSurfaceVariant">{title}</LabelMediumText>
    <MaterialCard noShadow>{children}</MaterialCard>
  </View>
)

/**
 * The title takes all the room between the two buttons; the gap in the content separates one
 * section from the next.
 */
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
