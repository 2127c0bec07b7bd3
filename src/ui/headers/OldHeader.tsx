/*
 * Puts a spacer as high as the status bar above a row with the title and its two side components,
 * in a padded box with a line beneath. The side components pass untouched to `OldHeaderRow`, which
 * places them.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { useTopInset } from '../platform/statusBar'
import { Typography } from '../text/Typography'
import { OldHeaderRow } from './OldHeaderRow'

interface OldHeaderProps {
  title?: string | ReactElement
  leftComponent?: ReactElement
  rightComponent?: ReactElement
  /**
   * Sets the line's width to 0 instead of 1.
   */
  hideBottomBorder?: boolean
}

/** The header of the oldest screens. */
export function OldHeader({ title, hideBottomBorder = false, ...sides }: OldHeaderProps) {
  const { oldColors } = useStyledTheme()
  // Comes on top of the vertical padding, so the row starts at `spacing.m` plus this inset.
  const topInset = useTopInset()
  return (
    <View
      style={{
        paddingVertical: spacing.m,
        paddingHorizontal: spacing.l,
        borderBottomWidth: hideBottomBorder ? 0 : 1,
        borderBottomColor: oldColors.secondary,
      }}
    >
      <View style={{ height: topInset }} />
      <OldHeaderRow {...sides}>
        {typeof title === 'string' ? <Typography variant="header">{title}</Typography> : title}
      </OldHeaderRow>
    </View>
  )
}
