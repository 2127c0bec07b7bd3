import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { ExerciseItem, ExerciseListHeading, ROW_HEIGHT } from './ExerciseItem'
import type { ListedExercise } from './exerciseSections'

export type ListRow = string | ListedExercise

const LINE = 1

/** From one row of a list to the next. They are all alike, so that a list can jump to rows that it hasn't drawn. */
export const ROW_DISTANCE = ROW_HEIGHT + LINE

/** What a press on an exercise's name, and on the button beside it, does. */
export interface RowActions {
  onOpen: (shortcode: string) => void
  onChoose?: (shortcode: string) => void
}

interface ExerciseListProps extends RowActions, Pick<FlatListProps<ListRow>, 'onScroll'> {
  /** Texts are headings. */
  rows: readonly ListRow[]
  /** Kept free at the right edge. */
  paddingRight?: number
  ref?: Ref<FlatList<ListRow>>
}

export function ExerciseList({
  rows,
  onOpen,
  onChoose,
  paddingRight = spacing.m,
  onScroll,
  ref,
}: ExerciseListProps) {
  return (
    <FlatList
      ref={ref}
      data={rows}
      keyExtractor={row => (typeof row === 'string' ? row : row.exerciseShortcode)}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <ExerciseListHeading heading={item} />
        ) : (
          <ExerciseItem exercise={item} {...{ onOpen, onChoose }} />
        )
      }
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_DISTANCE * index, index })}
      ItemSeparatorComponent={Divider}
      ListFooterComponent={BottomSafeArea}
      initialNumToRender={20}
      maxToRenderPerBatch={20}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={50}
      contentContainerStyle={{ paddingRight }}
    />
  )
}

const Divider = ({ leadingItem }: { leadingItem: ListRow }) => (
  <HorizontalLine
    thickness={LINE}
    semanticColor={typeof leadingItem === 'string' ? 'transparent' : 'outlineVariant'}
  />
)
