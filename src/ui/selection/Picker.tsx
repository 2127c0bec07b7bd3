import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { ChoiceListProps } from '../choiceList'
import { SnapScrollView } from '../platform/SnapScrollView'

const ROW_HEIGHT = 40

/** A wheel for long ranges: the row that comes to rest in the band is the selected one. */
export function Picker<Item>({
  data,
  keyExtractor,
  renderItem,
  selectedIndex,
  onSelectedIndexChange,
}: ChoiceListProps<Item>) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View style={styles.wheel}>
      <View style={[styles.band, { borderRadius: cornerRadius.M, backgroundColor: colors.inverseSurface }]} />
      <SnapScrollView
        itemSize={ROW_HEIGHT}
        freePlaces={1}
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
