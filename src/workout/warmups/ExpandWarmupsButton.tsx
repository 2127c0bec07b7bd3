/*
 * A pressable header row that tells whether the warm-ups are open. It keeps no state: the parent
 * passes isExpanded and changes it in onPress. The flag also keys the faded view around the
 * chevron, so a change mounts a new one instead of swapping the icon in place.
 */
import { Pressable, StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import { FadeTransitionView } from '#/ui/FadeTransitionView'

interface ExpandWarmupsButtonProps {
  isExpanded: boolean
  onPress: () => void
}

export function ExpandWarmupsButton({ isExpanded, onPress }: ExpandWarmupsButtonProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      onPress={onPress}
      style={[
        styles.button,
        isExpanded
          ? styles.expanded
          : {
              paddingHorizontal: spacing.sm,
              borderColor: colors.outlineVariant,
              borderRadius: cornerRadius.M,
            },
      ]}
    >
      <BodyText2 style={styles.label}>Warmups</BodyText2>
      <FadeTransitionView key={String(isExpanded)}>
        <SvgIcon
          type={isExpanded ? 'chevron-down' : 'chevron-up'}
          size={20}
          semanticColor="onSurfaceVariant"
        />
      </FadeTransitionView>
    </Pressable>
  )
}

/**
 * The border keeps its width when expanded and only turns transparent, so the content doesn't
 * shift by the width of a border that vanishes.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: 48, borderWidth: 1 },
  expanded: { borderColor: 'transparent' },
  label: { flex: 1 },
})
