/*
 * Offers the grams and the recent measures as chips in one scrolling row, beside a button for the
 * full list. A chip stands for a place in `measures`, not for a name: `recent`, `selectedIndex`
 * and `onSelect` all speak of places in that same list. The selection itself stays with the
 * parent.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ServingMeasurement } from '#/model/food'
import { spacing } from '#/theme/spacing'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { Chip } from '#/ui/chips/Chip'
import { keepFocus } from '#/ui/keepFocus'
import { VerticalLine } from '#/ui/layout/VerticalLine'
import { findGrams, shortenMeasure } from './measureNames'

interface MeasureChipsProps {
  measures: readonly ServingMeasurement[]
  /** Places among the measures. */
  recent: readonly number[]
  /**
   * With -1, or the place of a measure that has no chip here, no chip is selected.
   */
  selectedIndex: number
  onSelect: (index: number) => void
  onMore: () => void
}

/** The measures that a lifter is likely to want, and the way to all others. The quantity keeps the focus and its keyboard. */
export function MeasureChips({ measures, recent, selectedIndex, onSelect, onMore }: MeasureChipsProps) {
  // Compared with undefined further down, because 0 is a place too.
  const grams = findGrams(measures, recent)
  // A place outside the list gives false, which React draws as nothing: a remembered 5 leaves no
  // chip among three measures. The short name is only for the eye, and the label keeps the full
  // one.
  const chip = (index: number) => {
    const measure = measures[index]?.measure
    const isSelected = index === selectedIndex
    return (
      measure !== undefined && (
        <Chip
          key={index}
          {...keepFocus}
          role="radio"
          aria-checked={isSelected}
          aria-label={measure}
          variant="normal"
          state={isSelected ? 'selected' : 'unselected'}
          onPress={() => onSelect(index)}
          style={styles.chip}
        >
          {shortenMeasure(measure)}
        </Chip>
      )
    )
  }
  // Taps have to persist here, or the first one on a chip would only send the keyboard away.
  return (
    <View style={styles.row}>
      <MoreButton {...keepFocus} noMargin accessibilityLabel="All servings" onPress={onMore} />
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label="Serving"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.chips}
      >
        {grams !== undefined && chip(grams)}
        <VerticalLine semanticColor="outline" />
        {recent.map(chip)}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  chip: { minHeight: 40 },
  chips: { alignItems: 'center', gap: spacing.s },
})
