/*
 * Places a modal title and its side components through `OldHeaderRow`, with a small fixed spacer
 * above them where `OldHeader` puts the status bar's inset.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Spacer } from '../layout/Spacer'
import { OldHeaderRow } from './OldHeaderRow'
import { OldModalTitle } from './OldModalTitle'

interface OldModalHeaderProps {
  /**
   * Text only, unlike the title of `OldHeader`, which may be an element.
   */
  title?: string
  leftComponent?: ReactElement
  rightComponent?: ReactElement
}

export const OldModalHeader = ({ title, ...sides }: OldModalHeaderProps) => (
  <View style={{ paddingVertical: spacing.m, paddingHorizontal: spacing.l }}>
    <Spacer height="s" />
    <OldHeaderRow {...sides}>
      <OldModalTitle>{title}</OldModalTitle>
    </OldHeaderRow>
  </View>
)
