/*
 * Frames an OldButtonGroup with an optional title above and an optional footer below. Props it
 * doesn't take out by name are handed to the group, so the choice works as it does without the
 * frame. The spacers are rendered along with the title or footer, so a missing one leaves no gap.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { Text } from '#/theme/Text'
import { Spacer } from '../layout/Spacer'
import { OldButtonGroup, type OldButtonGroupProps } from './OldButtonGroup'

type OldButtonGroupSectionProps<Item> = OldButtonGroupProps<Item> & {
  title?: string
  footerComponent?: ReactNode
  /**
   * Draws a border of one point in the error colour; otherwise the frame has no border.
   */
  hasError?: boolean
}

export function OldButtonGroupSection<Item>({
  title,
  footerComponent,
  hasError = false,
  ...group
}: OldButtonGroupSectionProps<Item>) {
  const { oldColors } = useStyledTheme()
  return (
    <View style={[styles.frame, hasError && { borderWidth: 1, borderColor: oldColors.error }]}>
      {title && (
        <>
          <Text variant="SettingsTitle">{title}</Text>
          <Spacer height="m" />
        </>
      )}
      <OldButtonGroup {...group} />
      {footerComponent && (
        <>
          <Spacer height="s" />
          {footerComponent}
        </>
      )}
    </View>
  )
}

/**
 * The shadow properties serve iOS and elevation serves Android, so a change of depth has to be
 * made in both.
 */
const styles = StyleSheet.create({
  frame: {
    borderRadius: spacing.m,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.23,
    shadowRadius: 2.62,
    elevation: 4,
  },
})
