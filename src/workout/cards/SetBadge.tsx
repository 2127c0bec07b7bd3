/*
 * Draws a short text in a circle, outlined by default or filled with the first colour of the pair.
 * The text may grow by 1.3 at most, as the size given to the circle does not grow with it.
 */
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { LabelMediumText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'

export interface SetBadgeProps {
  size?: number
  badgeColors?: readonly [fill: SemanticColor, text: SemanticColor]
  children: string
}

export function SetBadge({
  size = 26,
  badgeColors: [fill, text] = ['transparent', 'labelSecondary'],
  children,
}: SetBadgeProps) {
  const { colors } = useAppTheme()
  // A transparent fill has no visible edge, so it gets a border.
  return (
    <Circle
      size={size}
      semanticColor={fill}
      style={fill === 'transparent' && { borderWidth: 1, borderColor: colors.outlineVariant }}
    >
      <LabelMediumText semanticColor={text} maxFontSizeMultiplier={1.3}>
        {children}
      </LabelMediumText>
    </Circle>
  )
}
