/*
 * Lays the block cards out in a carousel that moves one card at a time. Which card is in focus is
 * the parent's to keep: the index comes in as a prop, and a swipe only reports a new one. The
 * widths are all derived from the screen's width and one gap, and they have to agree with each
 * other for the cards to stop in the right place.
 */
import { StyleSheet, View } from 'react-native'
import { BLOCKS } from '#/model/movements'
import { spacing } from '#/theme/spacing'
import { Carousel } from '#/ui/carousel/Carousel'
import { useScreen } from '#/ui/platform/screen'
import { ExplainedHeading } from './ExplainedHeading'
import { OrvaneBlock } from './OrvaneBlock'

const GAP = spacing.m

const EXPLANATION = {
  title: 'What are block preferences?',
  subtitle: 'The system will create the block structures but you can control your preferences.',
  text: 'Select training split preferences from our system recommendation or assign a custom training split if you have created them. You can also adjust volume for each block type.',
  page: '/post/what-is-a-training-block',
}

interface BlocksProps {
  /** In the order of a macrocycle. */
  focusedIndex: number
  onFocusedIndexChange: (index: number) => void
}

/** A card for each block type, from edge to edge of the screen. */
export function Blocks({ focusedIndex, onFocusedIndexChange }: BlocksProps) {
  // On a screen 400 wide with a gap of 16, a card is 336 and a page 352, which leaves 48 for the
  // next gap and 32 of the next card. The screen is thus one page plus three gaps wide, and the
  // same three gaps in the content's minimum width let the last page scroll fully to the left.
  const cardWidth = useScreen().width - 4 * GAP
  const pageWidth = cardWidth + GAP
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <ExplainedHeading explanation={EXPLANATION}>Blocks</ExplainedHeading>
      </View>
      <Carousel
        pageWidth={pageWidth}
        selectedIndex={focusedIndex}
        onSelectionChange={onFocusedIndexChange}
        // Room behind the last card, so that it, too, comes to rest at the left.
        contentContainerStyle={{ minWidth: BLOCKS.length * pageWidth + 3 * GAP }}
      >
        {BLOCKS.map(block => (
          <View key={block} style={styles.page}>
            <OrvaneBlock block={block} width={cardWidth} />
          </View>
        ))}
      </Carousel>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.sm, paddingVertical: spacing.m },
  head: { paddingHorizontal: spacing.m },
  page: { paddingLeft: GAP },
})
