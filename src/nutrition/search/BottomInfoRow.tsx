/*
 * Draws the bar below the food list that shows how many foods are picked and leads to the next
 * step. It keeps no state: the count, the action and the space below all come from the parent.
 */
import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { FadeTransitionView } from '#/ui/FadeTransitionView'

interface Props {
  /** Of the foods that are picked. */
  count: number
  onNext: () => void
  /**
   * Replaces the ordinary space below the row, for instance with the height of the system's bottom
   * area. Undefined gives `spacing.m`.
   */
  bottomInset?: number
}

/** Leads on with what is picked. */
export function BottomInfoRow({ count, onNext, bottomInset = spacing.m }: Props) {
  const { colors } = useAppTheme()
  // With nothing picked there is no bar at all. The check comes after the hook, which has to run
  // at each render.
  if (count <= 0) return null
  return (
    <FadeTransitionView
      style={[styles.bar, { paddingBottom: bottomInset, backgroundColor: colors.surfaceContainerHighest }]}
    >
      <SvgIcon type="check-circle" size={24} semanticColor="success" />
      <BodyText2 numberOfLines={1} style={styles.count}>
        {count} Added
      </BodyText2>
      <IconButton
        variant="primary"
        size="normal"
        icon="arrow-right"
        accessibilityLabel="Next"
        onPress={onNext}
      />
    </FadeTransitionView>
  )
}

/**
 * The count takes up the free width, which pushes the button to the far end.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingTop: spacing.s,
    paddingHorizontal: spacing.m,
  },
  count: { flex: 1 },
})
