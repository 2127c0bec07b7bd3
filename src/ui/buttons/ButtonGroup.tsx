import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import type { ChoiceListProps } from '../choiceList'
import { Touchable } from './Touchable'

type ButtonGroupProps<Item> = ChoiceListProps<Item> & {
  /** Gives every option an equal share of the width. */
  stretchItems?: boolean
}

/** A few options in a pill. */
export function ButtonGroup<Item>({
  data,
  keyExtractor,
  renderItem,
  selectedIndex,
  onSelectedIndexChange,
  stretchItems = false,
}: ButtonGroupProps<Item>) {
  const { colors } = useAppTheme()
  return (
    <View role="radiogroup" style={[styles.group, { backgroundColor: colors.surfaceContainerHighest }]}>
      {data.map((item, index) => {
        const isSelected = index === selectedIndex
        return (
          <Touchable
            key={keyExtractor(item, index)}
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => onSelectedIndexChange(index)}
            style={[
              styles.option,
              stretchItems && styles.stretched,
              { backgroundColor: isSelected ? colors.secondary : 'transparent' },
            ]}
          >
            {renderItem({ item, index, isSelected })}
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexShrink: 1, borderRadius: 40, overflow: 'hidden' },
  option: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    borderRadius: 40,
  },
  stretched: { flexGrow: 1, flexBasis: 0 },
})
