/*
 * Ties a category menu to a scrolling list in both directions. A choice in the menu scrolls to the
 * category's heading, and a scroll that has come to rest selects the category at the top. Both go
 * through scrolledTo, whose timer starts anew with each scroll event; isJumping tells it to leave
 * a choice from the menu alone.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View, type FlatList } from 'react-native'
import { spacing } from '#/theme/spacing'
import { FilterChipMenu } from '#/ui/chips/FilterChipMenu'
import { ExerciseList, ROW_DISTANCE, type RowActions, type ListRow } from './ExerciseList'
import type { ExerciseSections } from './exerciseSections'

const UNTIL_AT_REST = 200

/** Exercises by what they train, with a menu that jumps to a category and tells which one is seen. */
export function MovementExerciseList({
  sections: { rows, headings },
  ...actions
}: RowActions & { sections: ExerciseSections }) {
  const list = useRef<FlatList<ListRow>>(null)
  const [selected, setSelected] = useState(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isJumping = useRef(false)

  function scrolledTo(offset: number) {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      // At an offset of 1050, 1050 / 51 rounds to row 21; with headings at rows 0, 14 and 30 the
      // second is selected. An overscroll above the top gives a negative row, which counts as 0.
      const first = Math.round(offset / ROW_DISTANCE)
      // The last categories may be too short to reach the top.
      if (!isJumping.current) setSelected(headings.findLastIndex(({ row }) => row <= Math.max(first, 0)))
      isJumping.current = false
    }, UNTIL_AT_REST)
  }

  function jumpTo(index: number) {
    const offset = ROW_DISTANCE * headings[index]!.row
    setSelected(index)
    isJumping.current = true
    // Starts the timer even if the list is already there and sends no scroll event. Otherwise
    // isJumping would stay set and the next scroll by hand would be ignored.
    scrolledTo(offset)
    list.current?.scrollToOffset({ offset })
  }

  return (
    <View style={styles.container}>
      <View style={styles.menu}>
        <FilterChipMenu
          menuItems={headings.map(({ title }) => title)}
          selectedIndex={selected}
          onSelectedIndexChange={jumpTo}
        />
      </View>
      <ExerciseList
        ref={list}
        rows={rows}
        onScroll={({ nativeEvent }) => scrolledTo(nativeEvent.contentOffset.y)}
        {...actions}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  menu: { paddingHorizontal: spacing.m, paddingBottom: spacing.s },
})
