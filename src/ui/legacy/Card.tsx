/*
 * Places up to three parts in a row, where the middle one takes the width that the outer two leave
 * and so pushes the right one to the end. A part that isn't given gets no wrapper, and its inner
 * padding goes with it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'

interface CardProps {
  leftComponent?: ReactNode
  rightComponent?: ReactNode
  /**
   * Drops the padding around the row; the gaps between the side parts and the middle stay.
   */
  noPadding?: boolean
  children?: ReactNode
}

/** A row with something at either end. Not the `Card` of cards/. */
export const Card = ({ leftComponent, rightComponent, noPadding = false, children }: CardProps) => (
  <View style={[styles.row, !noPadding && styles.padded]}>
    {leftComponent && <View style={{ paddingRight: spacing.m }}>{leftComponent}</View>}
    {children && <View style={{ flex: 1 }}>{children}</View>}
    {rightComponent && <View style={{ paddingLeft: spacing.m }}>{rightComponent}</View>}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  padded: { paddingVertical: spacing.l, paddingHorizontal: spacing.m },
})
