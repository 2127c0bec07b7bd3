import type { ReactElement, Ref } from 'react'
import { FlatList, useWindowDimensions, type FlatListProps } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { ExerciseItem, ExerciseListHeading, LARGEST_SCALE } from './ExerciseItem'
import type { ListedExercise } from './exerciseSections'

export type ListRow = string | ListedExercise

const ROW_HEIGHT = 50
const LINE = 1

/** From one row of a list to the next. They are all alike, so that a list can jump to rows that it hasn't drawn. */
export function useRowDistance(): number {
  const { fontScale } = useWindowDimensions()
  return ROW_HEIGHT * Math.min(Math.max(fontScale, 1), LARGEST_SCALE) + LINE
}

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
  empty?: ReactElement
  ref?: Ref<FlatList<ListRow>>
}

export function ExerciseList({
  rows,
  onOpen,
  onChoose,
  paddingRight = spacing.m,
  empty,
  onScroll,
  ref,
}: ExerciseListProps) {
  const distance = useRowDistance()
  const height = distance - LINE
  return (
    <FlatList
      ref={ref}
      data={rows}
      keyExtractor={row => (typeof row === 'string' ? row : row.exerciseShortcode)}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <ExerciseListHeading heading={item} height={height} />
        ) : (
          <ExerciseItem exercise={item} {...{ height, onOpen, onChoose }} />
        )
      }
      getItemLayout={(_, index) => ({ length: height, offset: distance * index, index })}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={empty}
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
