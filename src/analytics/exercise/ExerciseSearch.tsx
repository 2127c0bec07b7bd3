/*
 * Narrows a list of exercises by text, type and date, and hands what is left to a render function.
 * The caller creates the search state with `useSearchAndFilter` and passes it in, so nothing is
 * stored here. The field and both menus write to that state, and the render that follows filters
 * the list anew.
 */
import type { ReactNode } from 'react'
import { FilterChipMenu } from '#/ui/chips/FilterChipMenu'
import { Searchbar } from '#/ui/inputs/Searchbar'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { Row } from '#/ui/layout/Row'
import { HighlightedContent } from '../kit/blocks'
import type { ExerciseSessionGroup } from './exerciseGroups'
import { EXERCISE_TYPE_MENU_ITEMS, INTERVAL_MENU_ITEMS, type useSearchAndFilter } from './useSearchAndFilter'

interface ChipMenuProps {
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

const ExerciseTypeChipMenu = (props: ChipMenuProps) => (
  <FilterChipMenu menuItems={EXERCISE_TYPE_MENU_ITEMS} {...props} />
)

const IntervalChipMenu = (props: ChipMenuProps) => (
  <FilterChipMenu menuItems={INTERVAL_MENU_ITEMS} {...props} />
)

interface ExerciseSearchProps {
  /**
   * Holds both the chosen values and the filters made from them, so controls and list have to get
   * the same object.
   */
  search: ReturnType<typeof useSearchAndFilter>
  /** Absent while it is loading. */
  data: readonly ExerciseSessionGroup[] | undefined
  /** Draws those that were found. */
  children: (found: readonly ExerciseSessionGroup[]) => ReactNode
}

/** The body of a sheet in which a lifter finds one of their exercises. */
export function ExerciseSearch({ search, data, children }: ExerciseSearchProps) {
  const { searchTextFilter, itemTypeFilter, dateFilter } = search
  // An exercise has to pass all three filters: one whose name matches but whose last date lies
  // outside the interval is dropped. Stays undefined while `data` is, which keeps loading apart
  // from finding nothing: the first shows the indicator, the second leaves the space below the
  // menus empty.
  const found = data?.filter(
    ({ exerciseName, type, date }) =>
      searchTextFilter(exerciseName) && itemTypeFilter(type) && dateFilter(date),
  )
  return (
    <HighlightedContent>
      <Searchbar
        variant="bright"
        cornerType="roundedRectangle"
        value={search.searchQuery}
        onChangeText={search.setSearchQuery}
      />
      <Row style={{ flexWrap: 'wrap' }}>
        <IntervalChipMenu
          selectedIndex={search.intervalSelectedIndex}
          onSelectedIndexChange={search.setIntervalSelectedIndex}
        />
        <ExerciseTypeChipMenu
          selectedIndex={search.exerciseTypeSelectedIndex}
          onSelectedIndexChange={search.setExerciseTypeSelectedIndex}
        />
      </Row>
      {!data && <MaterialActivityIndicator />}
      {found && found.length > 0 && children(found)}
    </HighlightedContent>
  )
}
