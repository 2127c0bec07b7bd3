/*
 * Draws a short text on a small coloured, rounded box, centred in its parent. The text is a polite
 * live region, so on Android a screen reader announces a new wording once it has finished
 * speaking.
 */
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import type { OldColorType } from '#/theme/oldColors'
import { Typography } from '#/ui/text/Typography'

interface TagProps {
  /**
   * A key of the old palette, not a colour value.
   */
  color?: OldColorType
  children: string
}

/** Says in a word or two what the number above it means. */
export function Tag({ color = 'appBluePurple', children }: TagProps) {
  const { oldColors } = useStyledTheme()
  return (
    <View
      style={{
        alignSelf: 'center',
        paddingHorizontal: spacing.s,
        paddingVertical: 2,
        borderRadius: 4,
        backgroundColor: oldColors[color],
      }}
    >
      <Typography variant="recommendedText" textAlign="center" accessibilityLiveRegion="polite">
        {children}
      </Typography>
    </View>
  )
}
