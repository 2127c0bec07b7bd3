/*
 * Searches the user's own foods and the food database for one text and lists both under tabs. The
 * two searches run side by side; while the database is being searched a notice takes the place of
 * the whole view. After that the chosen tab decides which sections are listed, and the footer
 * tells how the search went.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Chip } from '#/ui/chips/Chip'
import { DEFAULT_HIT_SLOP } from '#/ui/hitSlop'
import { useCustomFoodItems } from './customFoods'
import { FoodList } from './FoodList'
import { listSections, searchTabs } from './foodSections'
import { useFoodSearch } from './useFoodSearch'

interface Props {
  text: string
  /**
   * Index into `searchTabs`. The parent holds it, so it survives when these results are unmounted.
   */
  tab: number
  onTabChange: (tab: number) => void
}

/** The lifter's own foods and those of the database. */
export function SearchResults({ text, tab, onTabChange }: Props) {
  // Can be undefined, which the list treats as no foods but the "No Results." notice does not:
  // that one needs a list that is really empty.
  const custom = useCustomFoodItems(text)
  const { branded, common, isSearching, isUnreached } = useFoodSearch(text)
  // Comes after both hooks, which have to run at each render.
  if (isSearching) return <Notice>Searching...</Notice>

  // Counts the whole answer of the database, whatever tab is open. With 0 branded, 0 common and 0
  // own foods "No Results." shows, but if the database was not reached that notice gives way to
  // the one that says so.
  const isInDatabase = branded.length + common.length > 0
  return (
    <>
      <Tabs selected={tab} onSelect={onTabChange} />
      <FoodList
        sections={listSections(tab, { custom: custom ?? [], branded, common })}
        footer={
          <>
            {isInDatabase && <Notice>Not an exact match?</Notice>}
            {isUnreached && <Notice>Can’t reach the food database</Notice>}
            {!isInDatabase && !isUnreached && custom?.length === 0 && <Notice>No Results.</Notice>}
          </>
        }
      />
    </>
  )
}

/**
 * A tab is known by its position, so the order of `searchTabs` must fit the index that
 * `listSections` gets.
 */
const Tabs = ({ selected, onSelect }: { selected: number; onSelect: (tab: number) => void }) => (
  <View role="tablist" style={styles.tabs}>
    {searchTabs.map(({ label }, tab) => (
      <Chip
        key={label}
        variant="normal"
        state={tab === selected ? 'selected' : 'unselected'}
        role="tab"
        aria-selected={tab === selected}
        hitSlop={DEFAULT_HIT_SLOP}
        onPress={() => onSelect(tab)}
      >
        {label}
      </Chip>
    ))}
  </View>
)

/**
 * The polite live region lets a screen reader announce a notice once it has finished speaking,
 * without moving the focus.
 */
const Notice = ({ children }: { children: string }) => (
  <BodyText1 textAlign="center" accessibilityLiveRegion="polite" style={styles.notice}>
    {children}
  </BodyText1>
)

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, padding: spacing.m, paddingTop: spacing.s },
  notice: { padding: spacing.m },
})
