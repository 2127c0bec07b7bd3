/*
 * Puts a headline and an optional description above a card that holds the children. A text
 * description gets the muted label style; an element is rendered as given. The card is told to use
 * no vertical padding, so space above and below the content is up to the children.
 */
import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeadlineText, LabelMediumText } from '#/theme/Text'
import { MaterialCard } from '../cards/MaterialCard'

interface SettingsProps {
  title: string
  description?: string | ReactElement
  children?: ReactNode
}

/** A card with a title and a description above it. */
export const Settings = ({ title, description, children }: SettingsProps) => (
  <View style={{ gap: spacing.s }}>
    <View style={{ gap: spacing.xs }}>
      <HeadlineText>{title}</HeadlineText>
      {typeof description === 'string' ? (
        <LabelMediumText semanticColor="onSurfaceVariant">{description}</LabelMediumText>
      ) : (
        description
      )}
    </View>
    <MaterialCard paddingVertical="none">{children}</MaterialCard>
  </View>
)
