import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { MaterialCard } from '../cards/MaterialCard'
import type { ChoiceListProps } from '../choiceList'
import { Row } from '../layout/Row'
import { raisedShadow } from '../selection/raisedShadow'
import { MaterialTouchable } from './MaterialTouchable'

interface Choice<Item> {
  item: Item
  index: number
  selectedIndex: number
  isSelected: boolean
}

interface MaterialButtonGroupProps<Item> extends ChoiceListProps<Item, Choice<Item>> {
  /** Of the group and of the options that aren't selected. */
  backgroundColor?: SemanticColor
  selectionColor?: SemanticColor | ((index: number) => SemanticColor)
  /** Placed after every option but the last. */
  renderSeparator?: (choice: Choice<Item>) => ReactNode
  buttonStyle?: StyleProp<ViewStyle>
}

/** A few options in a card, the selected one raised. */
export function MaterialButtonGroup<Item>({
  data,
  keyExtractor,
  renderItem,
  selectedIndex,
  onSelectedIndexChange,
  backgroundColor = 'surfaceContainerLowest',
  selectionColor = 'surfaceContainerHighest',
  renderSeparator,
  buttonStyle,
}: MaterialButtonGroupProps<Item>) {
  const { colors } = useAppTheme()
  return (
    <MaterialCard backgroundColor={backgroundColor} padding="xs" borderRadius={12} noShadow>
      <View role="radiogroup">
        <Row>
          {data.map((item, index) => {
            const isSelected = index === selectedIndex
            const choice = { item, index, selectedIndex, isSelected }
            const raised =
              colors[typeof selectionColor === 'function' ? selectionColor(index) : selectionColor]
            return (
              <Fragment key={keyExtractor(item, index)}>
                <View style={[styles.option, isSelected && raisedShadow]}>
                  <View style={styles.clip}>
                    <MaterialTouchable
                      role="radio"
                      aria-checked={isSelected}
                      onPress={() => onSelectedIndexChange(index)}
                      rippleColor={rgba(raised, 0.25)}
                      style={[
                        styles.surface,
                        { backgroundColor: isSelected ? raised : colors[backgroundColor] },
                        buttonStyle,
                      ]}
                    >
                      {renderItem(choice)}
                    </MaterialTouchable>
                  </View>
                </View>
                {index < data.length - 1 && renderSeparator?.(choice)}
              </Fragment>
            )
          })}
        </Row>
      </View>
    </MaterialCard>
  )
}

const styles = StyleSheet.create({
  option: { flex: 1, borderRadius: 9 },
  clip: { borderRadius: 9, overflow: 'hidden' },
  surface: { padding: spacing.s, alignItems: 'center', justifyContent: 'center' },
})
