/*
 * Stacks an optional title block above the children, with named spacing around and between them. A
 * text title is wrapped in `MaterialSettingsTitle`, while an element is shown as given.
 */
import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import type { SpacingType } from '#/theme/deviceMetrics'
import { spacing } from '#/theme/spacing'
import { SubtitleText } from '#/theme/Text'
import { MaterialSettingsTitle } from './MaterialSettingsTitle'

interface MaterialSettingsSectionProps {
  /**
   * Without it the whole block is left out, and the subtitle with it.
   */
  title?: string | ReactElement
  /** Under a title. */
  subtitle?: string
  padding?: SpacingType
  /**
   * Between the title block and the children, and between the children themselves.
   */
  gap?: SpacingType
  children?: ReactNode
}

export const MaterialSettingsSection = ({
  title,
  subtitle,
  padding = 'none',
  gap = 'm',
  children,
}: MaterialSettingsSectionProps) => (
  <View style={{ padding: spacing[padding], gap: spacing[gap] }}>
    {title && (
      <View style={{ gap: spacing.xs }}>
        {typeof title === 'string' ? <MaterialSettingsTitle>{title}</MaterialSettingsTitle> : title}
        {subtitle && <SubtitleText semanticColor="onSurfaceVariant">{subtitle}</SubtitleText>}
      </View>
    )}
    {children}
  </View>
)
