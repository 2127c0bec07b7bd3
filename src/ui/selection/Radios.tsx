/*
 * Turns each item into its state plus the props that make a touchable a radio button. The caller
 * draws both and provides the surrounding `radiogroup`.
 */
import { Fragment, type ReactNode } from 'react'
import type { ChoiceListProps } from '../choiceList'

export interface Choice<Item> {
  item: Item
  index: number
  /**
   * Lets an option look at its neighbours too, as `SegmentedButtons` does for its dividing lines.
   */
  selectedIndex: number
  isSelected: boolean
}

interface Radio<Item> {
  choice: Choice<Item>
  /** What makes a touchable the option's radio button. */
  touch: { accessibilityRole: 'radio'; 'aria-checked': boolean; onPress: () => void }
}

type RadiosProps<Item> = Omit<ChoiceListProps<Item>, 'renderItem'> & {
  children: (radio: Radio<Item>) => ReactNode
}

/** The options of a `radiogroup`, whatever it looks like. */
export const Radios = <Item,>({
  data,
  keyExtractor,
  selectedIndex,
  onSelectedIndexChange,
  children,
}: RadiosProps<Item>) =>
  data.map((item, index) => {
    const isSelected = index === selectedIndex
    // Fires for the chosen option as well; `SingleSelect` filters such presses in its own
    // callback.
    const onPress = () => onSelectedIndexChange(index)
    return (
      <Fragment key={keyExtractor(item, index)}>
        {children({
          choice: { item, index, selectedIndex, isSelected },
          touch: { accessibilityRole: 'radio', 'aria-checked': isSelected, onPress },
        })}
      </Fragment>
    )
  })
