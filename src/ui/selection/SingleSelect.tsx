/*
 * Combines the column layout with radio buttons and adds a rule for repeated presses.
 * `OptionColumns` supplies the width, `Radios` the state and the press props, and `renderItem` the
 * look. The caller keeps the selected index and passes it back.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { ChoiceListProps } from '../choiceList'
import { OptionColumns } from './OptionColumns'
import { Radios } from './Radios'

interface SingleSelectProps<Item> extends ChoiceListProps<Item> {
  columns?: number
  /** A press on the chosen option withdraws the answer: it reports -1. */
  allowsDeselect?: boolean
  style?: StyleProp<ViewStyle>
}

/** One answer from a list of options. */
export function SingleSelect<Item>({
  renderItem,
  selectedIndex,
  onSelectedIndexChange,
  columns = 1,
  allowsDeselect = false,
  style,
  accessibilityLabel,
  ...options
}: SingleSelectProps<Item>) {
  const { cornerRadius, shadows } = useAppTheme()
  // With option 2 chosen, a press on 0 reports 0. A press on 2 reports nothing, or -1 with
  // `allowsDeselect`; as no option has that index, all are then unchecked.
  const press = (index: number) => {
    if (index !== selectedIndex) onSelectedIndexChange(index)
    else if (allowsDeselect) onSelectedIndexChange(-1)
  }
  return (
    <OptionColumns role="radiogroup" aria-label={accessibilityLabel} columns={columns} gap="sm" style={style}>
      {optionStyle => (
        <Radios {...options} selectedIndex={selectedIndex} onSelectedIndexChange={press}>
          {({ choice, touch }) => (
            <Pressable
              {...touch}
              style={[shadows.containerFaint, { borderRadius: cornerRadius.XL }, optionStyle]}
            >
              {renderItem(choice)}
            </Pressable>
          )}
        </Radios>
      )}
    </OptionColumns>
  )
}
