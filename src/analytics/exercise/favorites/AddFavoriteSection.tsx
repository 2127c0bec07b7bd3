/*
 * Draws a dashed button that leads to adding a favourite. A press first makes sure that the
 * profile has favourites to change, creating the defaults if it has none, and then hands over to
 * the caller.
 */
import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { createDefaultValues } from './favoriteExercises'

/** The place of the next favourite. */
export function AddFavoriteSection({ onPress }: { onPress: () => void }) {
  const dispatch = useAppDispatch()
  const { colors } = useAppTheme()
  const { isLoaded, favoriteCardExercises } = useTypedSelector(({ firebase }) => firebase.profile)
  function open() {
    // Before the profile has loaded, missing favourites may just not have arrived. Without this
    // check the defaults would be created for a lifter who already has some.
    if (!isLoaded) return
    // Not awaited, so the caller's handler runs at once while the defaults are still being stored.
    if (!favoriteCardExercises) void dispatch(createDefaultValues())
    onPress()
  }
  return (
    <TransparentButton
      onPress={open}
      style={[styles.place, { borderColor: colors.outlineVariant, backgroundColor: colors.bgSecondary }]}
    >
      <SvgIcon type="plus" size={18} semanticColor="primary" />
      <LabelLargeText semanticColor="primary">Add Favorite</LabelLargeText>
    </TransparentButton>
  )
}

const styles = StyleSheet.create({
  place: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 12,
  },
})
