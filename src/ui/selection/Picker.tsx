import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { ChoiceListProps } from '../choiceList'
import { SnapScrollView } from '../platform/SnapScrollView'
import { adjustable } from '../sliders/adjustable'

const ROW_HEIGHT = 40

interface PickerProps<Item> extends ChoiceListProps<Item> {
  /** What the wheel sets. */
  accessibilityLabel?: string
}

/** A wheel for long ranges: the row that comes to rest in the band is the selected one. An item's key is what a screen reader says for it. */
export function Picker<Item>({
  data,
  keyExtractor,
  renderItem,
  selectedIndex,
  onSelectedIndexChange,
  accessibilityLabel,
}: PickerProps<Item>) {
  const { colors, cornerRadius } = useAppTheme()
  const selected = data[selectedIndex]
  return (
    <View
      {...adjustable({
        min: 0,
        max: data.length - 1,
        value: selectedIndex,
        step: 1,
        label: accessibilityLabel,
        onValueChange: onSelectedIndexChange,
      })}
      aria-valuetext={selected && keyExtractor(selected, selectedIndex)}
      style={styles.wheel}
    >
      <View style={[styles.band, { borderRadius: cornerRadius.M, backgroundColor: colors.inverseSurface }]} />
      <SnapScrollView
        itemSize={ROW_HEIGHT}
        freePlaces={1}
        tabIndex={-1} // the wheel itself takes the keys
        selectedIndex={selectedIndex}
        onSelectedIndexChange={onSelectedIndexChange}
      >
        {data.map((item, index) => (
          <View key={keyExtractor(item, index)} style={styles.row}>
            {renderItem({ item, index, isSelected: index === selectedIndex })}
          </View>
        ))}
      </SnapScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  wheel: { height: 3 * ROW_HEIGHT },
  band: { position: 'absolute', top: ROW_HEIGHT, width: '100%', height: ROW_HEIGHT },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
})
