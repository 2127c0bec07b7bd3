import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { LabelMediumText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'

export type BadgeColors = readonly [fill: SemanticColor, text: SemanticColor]

interface SetBadgeProps {
  colors?: BadgeColors
  children: string
}

export function SetBadge({
  colors: [fill, text] = ['transparent', 'onSurfaceVariant'],
  children,
}: SetBadgeProps) {
  const { colors } = useAppTheme()
  return (
    <Circle
      size={26}
      semanticColor={fill}
      style={fill === 'transparent' && { borderWidth: 1, borderColor: colors.outlineVariant }}
    >
      <LabelMediumText semanticColor={text} maxFontSizeMultiplier={1.3}>
        {children}
      </LabelMediumText>
    </Circle>
  )
}
