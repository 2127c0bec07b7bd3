/*
 * Draws one button for each text and reports the index of the pressed one; the selection itself
 * stays with the parent.
 */
import { ScrollView } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'

interface HorizontalMenuProps {
  /**
   * Each text is also its button's React key, so no two may be equal.
   */
  data: readonly string[]
  /** -1 for none. */
  selectedIndex: number
  /**
   * Called on a press of the selected button too.
   */
  onSelectedIndexChange: (index: number) => void
}

/** Buttons in a row that scrolls, the selected one filled. */
export const HorizontalMenu = ({ data, selectedIndex, onSelectedIndexChange }: HorizontalMenuProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: spacing.xs }}>
    {data.map((text, index) => (
      <Button
        key={text}
        variant={index === selectedIndex ? 'primary' : 'text'}
        size="medium"
        aria-pressed={index === selectedIndex}
        onPress={() => onSelectedIndexChange(index)}
      >
        {text}
      </Button>
    ))}
  </ScrollView>
)
