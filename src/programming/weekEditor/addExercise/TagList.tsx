/*
 * Shows a row of tags that work like radio buttons. The chosen index belongs to the parent: a
 * press only reports its index, and the tag lights up when the parent passes that index back.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Tag } from '#/ui/chips/Tag'

interface TagListProps {
  /** Tells a screen reader what is chosen here. */
  name: string
  /**
   * The texts also serve as keys, so no two in a list may be equal.
   */
  data: readonly string[]
  /**
   * An index outside the list, such as -1, leaves all tags off.
   */
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
  disabledIndices?: readonly number[]
  /** All tags share one line. */
  fillRow?: boolean
}

/** One of several tags can be on. */
export const TagList = ({
  name,
  data,
  selectedIndex,
  onSelectedIndexChange,
  disabledIndices = [],
  fillRow = false,
}: TagListProps) => (
  <View role="radiogroup" aria-label={name} style={[styles.list, !fillRow && styles.wrapping]}>
    {data.map((text, index) => (
      <Tag
        key={text}
        role="radio"
        aria-checked={index === selectedIndex}
        state={index === selectedIndex ? 'toggleOn' : 'toggleOff'}
        disabled={disabledIndices.includes(index)}
        onPress={() => onSelectedIndexChange(index)}
        containerStyle={fillRow && styles.filling}
        style={fillRow && styles.stretched}
      >
        {text}
      </Tag>
    ))}
  </View>
)

/**
 * With fillRow the tags share the width equally and lose their side padding, which leaves more
 * room for the text; otherwise they wrap onto further lines.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', gap: spacing.s },
  wrapping: { flexWrap: 'wrap' },
  filling: { flex: 1, alignSelf: 'auto' },
  stretched: { alignSelf: 'stretch', paddingHorizontal: 0 },
})
