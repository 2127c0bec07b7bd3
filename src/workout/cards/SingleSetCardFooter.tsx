/*
 * Draws the bar along the bottom edge of a card: the buttons passed in as children on the left,
 * the controls that remove or add a set on the right. The bar and its remove button share one
 * confirmation state, so the left side can give way while the lifter is asked about a removal.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { AddSetButton, RemoveSetButton, useRemoveConfirmation } from './SetCountButtons'

export interface SingleSetCardFooterProps {
  numberOfSetsRemaining: number
  lastLogged?: number
  /**
   * Hands over a function from the present count to the next one, not a finished count.
   */
  onRemoveSet: (update: (count: number) => number) => void
  onAddSet: (update: (count: number) => number) => void
  onTouchStart?: () => void
  /** Buttons that lead to what belongs to the exercise. */
  children?: ReactNode
}

export function SingleSetCardFooter({
  onRemoveSet,
  onAddSet,
  onTouchStart,
  children,
  ...counts
}: SingleSetCardFooterProps) {
  const { colors } = useAppTheme()
  // Kept here and not in `RemoveSetButton`, because the children's visibility hangs on the same
  // answer.
  const confirmation = useRemoveConfirmation(counts.numberOfSetsRemaining)
  return (
    <View onTouchStart={onTouchStart} style={[styles.footer, { borderColor: colors.inverseTintLighter }]}>
      {/* The question needs their room. */}
      {!confirmation.isAsking && <FadeTransitionView style={styles.buttons}>{children}</FadeTransitionView>}
      <RemoveSetButton {...counts} confirmation={confirmation} setUserRemovedSets={onRemoveSet} />
      <AddSetButton setUserAddedSets={onAddSet} />
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginHorizontal: -spacing.m, // as wide as the card
    borderTopWidth: 1,
  },
  buttons: { flexDirection: 'row', marginRight: 'auto' },
})
