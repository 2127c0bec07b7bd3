/*
 * Draws a choice of one among several options as joined segments within a common border. Radios
 * goes through the options and supplies for each its state and the props that make it respond to
 * touch; this component adds the look and lets renderItem draw the content. The selected segment
 * is filled in the colour of the border.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import type { ChoiceListProps } from '../choiceList'
import { Touchable } from '../buttons/Touchable'
import { Radios } from '../selection/Radios'

export type OldButtonGroupProps<Item> = ChoiceListProps<Item, { item: Item; index: number }> & {
  /** Gives every option an equal share of the width. */
  stretchItems?: boolean
}

/**
 * renderItem and the label are taken out here, the label for the group as a whole; the rest of the
 * choice props goes to Radios untouched. The last option gets no dividing line: of three options,
 * those at index 0 and 1 have a right border, the one at 2 doesn't.
 */
export function OldButtonGroup<Item>({
  renderItem,
  stretchItems = false,
  accessibilityLabel,
  ...choices
}: OldButtonGroupProps<Item>) {
  const { oldColors } = useStyledTheme()
  return (
    <View
      role="radiogroup"
      aria-label={accessibilityLabel}
      style={[styles.group, { borderColor: oldColors.appBluePurple }]}
    >
      <Radios {...choices}>
        {({ choice, touch }) => (
          <Touchable
            {...touch}
            style={[
              styles.option,
              stretchItems && styles.stretched,
              choice.index < choices.data.length - 1 && {
                borderRightWidth: 1,
                borderRightColor: oldColors.appBluePurple,
              },
              {
                backgroundColor: choice.isSelected ? oldColors.appBluePurple : oldColors.transparent,
              },
            ]}
          >
            {renderItem(choice)}
          </Touchable>
        )}
      </Radios>
    </View>
  )
}

/**
 * A flexBasis of 0 makes stretched options ignore the width of their content; with flexGrow alone
 * a longer label would get a wider share.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexShrink: 1, borderWidth: 1, borderRadius: spacing.xs },
  option: { padding: spacing.s, alignItems: 'center', justifyContent: 'center' },
  stretched: { flexGrow: 1, flexBasis: 0 },
})
