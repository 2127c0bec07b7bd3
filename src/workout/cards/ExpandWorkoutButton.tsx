/*
 * Draws a chevron while the card is unfolded, and a pill with the count while it is folded. It
 * keeps no state of its own: the card passes isExpanded and changes it in onPress. The label for
 * screen readers is made of the same numbers as the pill, so both have to change together.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { FadeTransitionView } from '#/ui/FadeTransitionView'

interface Progress {
  itemCount: number
  completedItems: number
  /** All sets can be logged with more to do. */
  isDone: boolean
}

interface ExpandWorkoutButtonProps extends Progress {
  isExpanded: boolean
  onPress: () => void
}

/** Folds a card, and tells of a folded one how much of it is done. */
export function ExpandWorkoutButton({ isExpanded, onPress, ...progress }: ExpandWorkoutButtonProps) {
  const { itemCount, completedItems } = progress
  // The key differs between the two states, so React mounts a new FadeTransitionView at each
  // change instead of updating the old one.
  return (
    <Pressable
      role="button"
      accessibilityLabel={isExpanded ? 'Fold' : `${completedItems} of ${itemCount} sets done, unfold`}
      aria-expanded={isExpanded}
      onPress={onPress}
      style={styles.button}
    >
      <FadeTransitionView key={String(isExpanded)}>
        {isExpanded ? (
          <SvgIcon type="chevron-down" semanticColor="onSurfaceVariant" />
        ) : (
          <ProgressPill {...progress} />
        )}
      </FadeTransitionView>
    </Pressable>
  )
}

function ProgressPill({ itemCount, completedItems, isDone }: Progress) {
  const { colors, cornerRadius } = useAppTheme()
  // The counts alone do not decide the look: an open-ended card at 3/3 comes with isDone false and
  // keeps the outline and the cross. When done, the border turns transparent but stays 1 wide, so
  // the pill keeps its size.
  const [fill, content] = isDone ? (['success', 'onSuccess'] as const) : (['surface', 'onSurface'] as const)
  return (
    <View
      style={[
        styles.pill,
        { borderRadius: cornerRadius.round, backgroundColor: colors[fill] },
        { borderColor: isDone ? 'transparent' : colors.outline },
      ]}
    >
      <View style={[styles.content, !isDone && styles.open]}>
        <LabelLargeText semanticColor={content}>{`${completedItems}/${itemCount}`}</LabelLargeText>
        <SvgIcon
          type={isDone ? 'check-circle' : 'cross-circle'}
          variant="filled"
          size={18}
          semanticColor={content}
        />
      </View>
    </View>
  )
}

/**
 * The fading of an open pill applies to its content, so the outline and the fill keep their full
 * strength.
 */
const styles = StyleSheet.create({
  button: { minWidth: 48, minHeight: 48, alignItems: 'flex-end', justifyContent: 'center' },
  pill: { paddingHorizontal: spacing.s, paddingVertical: spacing.xs, borderWidth: 1 },
  content: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  open: { opacity: 0.38 },
})
