/*
 * Groups options for a screen reader and tells each whether it is selected. An index outside the
 * data, such as -1, selects none.
 */
import { Fragment } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import type { ChoiceListProps } from '../choiceList'

/**
 * There is no callback for the selection, since `renderItem` has to supply elements that react to
 * presses themselves.
 */
type RadioButtonsProps<Item> = Omit<ChoiceListProps<Item>, 'onSelectedIndexChange'> & {
  isHorizontal?: boolean
}

/** Options that handle their own presses. */
export const RadioButtons = <Item,>({
  data,
  keyExtractor,
  renderItem,
  selectedIndex,
  isHorizontal = false,
  accessibilityLabel,
}: RadioButtonsProps<Item>) => (
  <View
    role="radiogroup"
    aria-label={accessibilityLabel}
    style={{ flexDirection: isHorizontal ? 'row' : 'column', gap: spacing.s }}
  >
    {data.map((item, index) => (
      <Fragment key={keyExtractor(item, index)}>
        {renderItem({ item, index, isSelected: index === selectedIndex })}
      </Fragment>
    ))}
  </View>
)
