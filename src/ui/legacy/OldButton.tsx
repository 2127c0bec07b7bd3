/*
 * Wraps a padded, rounded row in a transparent button, with an optional component in front of the
 * children. The press belongs to the outer button, while the fill and the caller's style go to the
 * row inside it.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SpacingType } from '#/theme/deviceMetrics'
import type { ColorKey } from '#/theme/legacyColors'
import type { SemanticColor } from '#/theme/schemes'
import { useStyledTheme } from '#/theme/styledTheme'
import { TransparentButton } from '../buttons/TransparentButton'
import { Row } from '../layout/Row'

interface OldButtonProps {
  onPress?: () => void
  disabled?: boolean
  /** Padding on all sides. */
  p?: SpacingType
  /**
   * A key of the current scheme, whereas oldBackgroundColor is a key of the legacy colours.
   */
  backgroundColor?: SemanticColor
  oldBackgroundColor?: ColorKey
  leftComponent?: ReactNode
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function OldButton({
  onPress,
  disabled,
  p = 's',
  backgroundColor,
  oldBackgroundColor,
  leftComponent,
  style,
  children,
}: OldButtonProps) {
  const { colors } = useAppTheme()
  const { color } = useStyledTheme()
  // backgroundColor wins when both are given, and oldBackgroundColor is then ignored. With neither
  // the fill is undefined and the row stays see-through.
  const fill = backgroundColor ? colors[backgroundColor] : oldBackgroundColor && color[oldBackgroundColor]
  return (
    <TransparentButton onPress={onPress} disabled={disabled}>
      <Row padding={p} gap="xs" style={[{ borderRadius: 6, backgroundColor: fill }, style]}>
        {leftComponent}
        {children}
      </Row>
    </TransparentButton>
  )
}
