/*
 * Centres its children in a row and pins the optional components to the left and right edges. The
 * edges are absolute, so the children alone give the row its height.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface OldHeaderRowProps {
  leftComponent?: ReactElement
  rightComponent?: ReactElement
  /** The title, which stays in the middle. */
  children?: ReactNode
}

export const OldHeaderRow = ({ leftComponent, rightComponent, children }: OldHeaderRowProps) => (
  <View style={styles.row}>
    {children}
    {leftComponent && <View style={[styles.side, styles.left]}>{leftComponent}</View>}
    {rightComponent && <View style={[styles.side, styles.right]}>{rightComponent}</View>}
  </View>
)

/**
 * With top and bottom at 0 a side is as high as the row, and `justifyContent` then centres its
 * component vertically.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center' },
  side: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 0 },
  right: { right: 0 },
})
