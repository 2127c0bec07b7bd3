import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { ChoiceListProps } from '../choiceList'
import { OptionColumns } from './OptionColumns'

interface SingleSelectProps<Item> extends ChoiceListProps<Item> {
  columns?: number
  /** A press on the chosen option withdraws the answer: it reports -1. */
  allowsDeselect?: boolean
  style?: StyleProp<ViewStyle>
}

/** One answer from a list of options. */
export function SingleSelect<Item>({
  data,
  keyExtractor,
  renderItem,
  selectedIndex,
  onSelectedIndexChange,
  columns = 1,
  allowsDeselect = false,
  style,
}: SingleSelectProps<Item>) {
  const { cornerRadius, shadows } = useAppTheme()
  const press = (index: number) => {
    if (index !== selectedIndex) onSelectedIndexChange(index)
    else if (allowsDeselect) onSelectedIndexChange(-1)
  }
  return (
    <OptionColumns role="radiogroup" columns={columns} gap="sm" style={style}>
      {optionStyle =>
        data.map((item, index) => {
          const isSelected = index === selectedIndex
          return (
            <Pressable
              key={keyExtractor(item, index)}
              role="radio"
              aria-checked={isSelected}
              onPress={() => press(index)}
              style={[shadows.containerFaint, { borderRadius: cornerRadius.XL }, optionStyle]}
            >
              {renderItem({ item, index, isSelected })}
            </Pressable>
          )
        })
      }
    </OptionColumns>
  )
}
