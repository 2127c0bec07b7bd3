/*
 * Draws an option as a row of an icon, the content and an optional element at the end. It only
 * shows the state it is given; presses and roles come from the list around it. A text also takes
 * part in the column layout, since `WholeWords` reports when one of its words doesn't fit.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { WholeWords } from './WholeWords'

interface SelectItemProps {
  isSelected?: boolean
  leftComponent?: IconSource
  rightComponent?: ReactElement
  /** The fill while selected. */
  backgroundColor?: SemanticColor
  /** The fill while not selected. */
  selectionColor?: SemanticColor
  /**
   * A plain string gets the matching text colour; other content is drawn as it is and must choose
   * its own.
   */
  children?: ReactNode
}

/** The look of an option in a `SingleSelect` or `MultiSelect`. */
export function SelectItem({
  isSelected = false,
  leftComponent,
  rightComponent,
  backgroundColor = 'onSurfaceVariant',
  selectionColor = 'surfaceContainerHighest',
  children,
}: SelectItemProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Shared by icon and text, so both change together with the fill.
  const contentColor = isSelected ? 'inverseOnSurface' : 'onSurface'
  return (
    <View
      style={[
        styles.row,
        {
          borderRadius: cornerRadius.XL,
          backgroundColor: colors[isSelected ? backgroundColor : selectionColor],
        },
      ]}
    >
      <IconOrElement icon={leftComponent} semanticColor={contentColor} />
      <View style={styles.middle}>
        {typeof children === 'string' ? (
          <WholeWords variant="ButtonMedium" semanticColor={contentColor}>
            {children}
          </WholeWords>
        ) : (
          children
        )}
      </View>
      {rightComponent}
    </View>
  )
}

/**
 * `flexGrow` lets the fill cover a taller parent. `middle` takes the width left over, which pushes
 * `rightComponent` to the far end.
 */
const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.m,
    overflow: 'hidden',
  },
  middle: { flex: 1, justifyContent: 'center' },
})
