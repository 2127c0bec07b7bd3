import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import type { ChoiceListProps } from '../choiceList'
import { Touchable } from '../buttons/Touchable'

export type OldButtonGroupProps<Item> = ChoiceListProps<Item, { item: Item; index: number }> & {
  /** Gives every option an equal share of the width. */
  stretchItems?: boolean
}

export function OldButtonGroup<Item>({
  data,
  keyExtractor,
  renderItem,
  selectedIndex,
  onSelectedIndexChange,
  stretchItems = false,
}: OldButtonGroupProps<Item>) {
  const { oldColors } = useStyledTheme()
  return (
    <View role="radiogroup" style={[styles.group, { borderColor: oldColors.appBluePurple }]}>
      {data.map((item, index) => (
        <Touchable
          key={keyExtractor(item, index)}
          accessibilityRole="radio"
          aria-checked={index === selectedIndex}
          onPress={() => onSelectedIndexChange(index)}
          style={[
            styles.option,
            stretchItems && styles.stretched,
            index < data.length - 1 && { borderRightWidth: 1, borderRightColor: oldColors.appBluePurple },
            {
              backgroundColor: index === selectedIndex ? oldColors.appBluePurple : oldColors.transparent,
            },
          ]}
        >
          {renderItem({ item, index })}
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexShrink: 1, borderWidth: 1, borderRadius: spacing.xs },
  option: { padding: spacing.s, alignItems: 'center', justifyContent: 'center' },
  stretched: { flexGrow: 1, flexBasis: 0 },
})
