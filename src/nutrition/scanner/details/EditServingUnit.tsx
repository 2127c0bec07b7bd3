/*
 * Offers the first few units of a food as buttons in a panel above the keyboard, with a further
 * button for the whole list. The parent mounts it while its field has the focus and holds the
 * selection; the panel only reports presses.
 */
import { StyleSheet, View } from 'react-native'
import { Portal } from 'react-native-paper'
import type { ServingMeasurement } from '#/model/food'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { ButtonTinyText } from '#/theme/Text'
import { ButtonGroup } from '#/ui/buttons/ButtonGroup'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { keepFocus } from '#/ui/keepFocus'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'

/**
 * Further units are reached by "All servings". If one of them is selected, at index 3 or above,
 * none of the buttons here stands for it.
 */
const OFFERED = 3

interface EditServingUnitProps {
  units: readonly ServingMeasurement[]
  /**
   * Index into all `units`. The buttons are cut from the start of that list, so their indexes
   * agree with it and need no conversion.
   */
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
  onMore: () => void
}

/** Lies on the keyboard while a quantity is typed, which keeps the focus. */
export function EditServingUnit({
  units,
  selectedIndex,
  onSelectedIndexChange,
  onMore,
}: EditServingUnitProps) {
  const { colors } = useAppTheme()
  // The portal lifts the panel out of the food's row, which would clip it. Its page covers the
  // screen, and `box-none` lets touches beside the panel through to what lies below.
  return (
    <Portal>
      <View pointerEvents="box-none" style={styles.page}>
        <AboveKeyboard>
          <View {...keepFocus} style={[styles.row, { backgroundColor: colors.bgElevatedPrimary }]}>
            <MoreButton noMargin accessibilityLabel="All servings" onPress={onMore} />
            <ButtonGroup
              accessibilityLabel="Serving"
              data={units.slice(0, OFFERED)}
              keyExtractor={({ measure }) => measure}
              selectedIndex={selectedIndex}
              onSelectedIndexChange={onSelectedIndexChange}
              renderItem={({ item, isSelected }) => (
                <ButtonTinyText numberOfLines={1} semanticColor={isSelected ? 'onSecondary' : 'onSurface'}>
                  {item.measure}
                </ButtonTinyText>
              )}
            />
          </View>
        </AboveKeyboard>
      </View>
    </Portal>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.s },
})
