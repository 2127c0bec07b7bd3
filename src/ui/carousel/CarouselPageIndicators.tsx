/*
 * Shows in a row of dots which page is current. Each dot is an Indicator keyed by its index, so it
 * stays mounted when the selection moves and can animate between its two looks. To a screen reader
 * the row is one image with a label.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Indicator } from './Indicator'

interface CarouselPageIndicatorsProps {
  pageCount: number
  /**
   * Counted from 0; the label adds 1, so index 0 of 3 reads "Page 1 of 3".
   */
  selectedIndex: number
  selectedColor: string
  defaultColor: string
  alignSelf?: ViewStyle['alignSelf']
}

/** A dot for each page, stretched for the current one. */
export const CarouselPageIndicators = ({
  pageCount,
  selectedIndex,
  selectedColor,
  defaultColor,
  alignSelf,
}: CarouselPageIndicatorsProps) => (
  <View
    role="img"
    aria-label={`Page ${selectedIndex + 1} of ${pageCount}`}
    style={[styles.row, { alignSelf }]}
  >
    {Array.from({ length: pageCount }, (_, index) => (
      <Indicator
        key={index}
        isSelected={index === selectedIndex}
        selectedColor={selectedColor}
        defaultColor={defaultColor}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s, overflow: 'hidden' },
})
