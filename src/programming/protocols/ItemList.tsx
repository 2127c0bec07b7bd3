import { StyleSheet, View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { Text } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { SnapScrollView } from '#/ui/platform/SnapScrollView'
import { adjustable } from '#/ui/sliders/adjustable'

/** On either side of the chosen one. */
const NEIGHBOURS = 2
export const VALUES_IN_SIGHT = 2 * NEIGHBOURS + 1
export const ROW_HEIGHT = 44

export interface ItemListProps {
  /** What a screen reader calls the list. */
  name: string
  boxWidth: number
  /** In even steps. */
  data: readonly number[]
  /** Marked by a dot. */
  defaultValue?: number
  value: number
  onValueChange: (value: number) => void
  formatValue?: (value: number) => string
  /** The chosen one's. */
  valueColor?: SemanticColor
  /** For longer texts. */
  tighterSpacing?: boolean
}

/** A wheel that lies on its side: the chosen value stands in the middle of five. */
export function ItemList({
  name,
  boxWidth,
  data,
  defaultValue,
  value,
  onValueChange,
  formatValue = String,
  valueColor = 'orange500',
  tighterSpacing = false,
}: ItemListProps) {
  const [min = 0, second = min + 1] = data
  const max = data.at(-1) ?? min
  const step = second - min
  // What is programmed may lie between two values, or beyond the last.
  const indexOf = (wanted: number) => Math.round((Math.min(max, Math.max(min, wanted)) - min) / step)
  return (
    <View
      {...adjustable({ min, max, value, step, label: name, onValueChange })}
      aria-valuetext={formatValue(value)}
      style={{ width: VALUES_IN_SIGHT * boxWidth, height: ROW_HEIGHT }}
    >
      <SnapScrollView
        horizontal
        itemSize={boxWidth}
        freePlaces={NEIGHBOURS}
        tabIndex={-1} // the list itself takes the keys
        selectedIndex={indexOf(value)}
        onSelectedIndexChange={index => onValueChange(data[index] ?? max)}
      >
        {data.map((item, index) => (
          <View
            key={item}
            style={styles.place}
            onStartShouldSetResponder={() => true}
            onResponderRelease={() => onValueChange(item)}
          >
            <Text
              maxFontSizeMultiplier={1.2} // the frame stays as it is
              semanticColor={item === value ? valueColor : 'labelPrimary'}
              style={[styles.value, tighterSpacing && styles.tight]}
            >
              {formatValue(item)}
            </Text>
            {defaultValue !== undefined && index === indexOf(defaultValue) && (
              <Circle size={3} semanticColor="labelPrimary" style={styles.dot} />
            )}
          </View>
        ))}
      </SnapScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  value: { fontSize: 16, letterSpacing: -0.2 },
  tight: { fontSize: 14 },
  dot: { position: 'absolute', bottom: 4 },
})
