/*
 * Lays out a single choice as a row of touchable options inside a rounded bar. `Radios` works
 * through the choices and hands each one to the render function along with its touch props;
 * `renderItem` supplies the content, and the selected option gets the filled background.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import type { ChoiceListProps } from '../choiceList'
import { Radios } from '../selection/Radios'
import { Touchable } from './Touchable'

type ButtonGroupProps<Item> = ChoiceListProps<Item> & {
  /** Gives every option an equal share of the width. */
  stretchItems?: boolean
}

/** A few options in a pill. */
export function ButtonGroup<Item>({
  renderItem,
  stretchItems = false,
  accessibilityLabel,
  ...choices
}: ButtonGroupProps<Item>) {
  // `accessibilityLabel` is taken out of `choices` because it names the group as a whole, not a
  // single option.
  const { colors } = useAppTheme()
  return (
    <View
      role="radiogroup"
      aria-label={accessibilityLabel}
      style={[styles.group, { backgroundColor: colors.surfaceContainerHighest }]}
    >
      <Radios {...choices}>
        {({ choice, touch }) => (
          <Touchable
            {...touch}
            style={[
              styles.option,
              stretchItems && styles.stretched,
              { backgroundColor: choice.isSelected ? colors.secondary : 'transparent' },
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
 * Growing from a basis of 0 makes the shares equal whatever the content: three options in 300 get
 * 100 each. With an automatic basis, a longer text would take more.
 */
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
