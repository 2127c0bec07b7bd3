import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Chip } from '#/ui/chips/Chip'
import { DEFAULT_HIT_SLOP } from '#/ui/hitSlop'
import { useCustomFoodItems } from './customFoods'
import { FoodList } from './FoodList'
import { listSections, searchTabs } from './foodSections'
import { ManualEntryLink } from './ManualEntryLink'
import { findRecentFoods } from './recentFoods'
import type { ChosenFood } from './slice'
import { useFoodSearch } from './useFoodSearch'

interface Props {
  text: string
  recentFoods: readonly ChosenFood[]
  tab: number
  onTabChange: (tab: number) => void
  onAddManually: () => void
}

/** The lifter's own foods come from the device at once, those of the database when it answers. */
export function SearchResults({ text, recentFoods, tab, onTabChange, onAddManually }: Props) {
  const custom = useCustomFoodItems(text)
  const { branded, common, isSearching, isUnreached, tryAgain } = useFoodSearch(text)
  const sections = listSections(tab, {
    recent: isUnreached ? findRecentFoods(recentFoods, text) : [],
    custom: custom ?? [],
    branded,
    common,
  })
  const hasNothing = custom !== undefined && !isUnreached && sections.length === 0
  const isInDatabase = branded.length + common.length > 0
  return (
    <>
      <Tabs selected={tab} onSelect={onTabChange} />
      <FoodList
        sections={sections}
        header={isUnreached ? <Unreached isSearching={isSearching} onTryAgain={tryAgain} /> : undefined}
        footer={
          isSearching ? (
            <Notice>Searching...</Notice>
          ) : (
            <>
              {hasNothing && <Notice>No Results.</Notice>}
              <ManualEntryLink
                question={isInDatabase ? 'Not an exact match?' : 'Can’t find what you are looking for?'}
                onPress={onAddManually}
              />
            </>
          )
        }
      />
    </>
  )
}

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

const Notice = ({ children }: { children: string }) => (
  <BodyText1 textAlign="center" accessibilityLiveRegion="polite" style={styles.notice}>
    {children}
  </BodyText1>
)

const Unreached = ({ isSearching, onTryAgain }: { isSearching: boolean; onTryAgain: () => void }) => (
  <View style={styles.unreached}>
    <Notice>Can’t reach the food database. Your own and recent foods still work.</Notice>
    <Button variant="outlined" size="medium" disabled={isSearching} onPress={onTryAgain}>
      Try again
    </Button>
  </View>
)

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, padding: spacing.m, paddingTop: spacing.s },
  notice: { padding: spacing.m },
  unreached: { alignItems: 'center', paddingBottom: spacing.s },
})
