/*
 * Draws one label in a rounded box that takes its share of the free room in its parent. It handles
 * no presses; selection changes only the colours of box and text, so the padding stays the same
 * and choosing an option moves nothing.
 */
import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { WholeWords } from '../selection/WholeWords'

/** An option of a `ToggleInput`: the chosen one is raised from the track. */
export function DefaultToggleItem({ isSelected, children }: { isSelected: boolean; children: string }) {
  const { colors } = useAppTheme()
  return (
    <View
      style={{
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        padding: 1.5 * spacing.s,
        borderRadius: 6,
        backgroundColor: isSelected ? colors.surfaceContainerHighest : 'transparent',
      }}
    >
      <WholeWords
        variant="ButtonMedium"
        textAlign="center"
        semanticColor={isSelected ? 'onSurface' : 'onSurfaceVariant'}
      >
        {children}
      </WholeWords>
    </View>
  )
}
