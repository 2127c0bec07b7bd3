/*
 * Turns a week's items into the grid that a bar drag works on: shared positions, and worklets that
 * go from cells to pixels and back. Columns share the screen's width, rows have a fixed height.
 * Each render brings the stored week into the shared positions unless a bar is held.
 */
import { useEffect } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { isSame } from '#/state/isSame'
import { spacing } from '#/theme/spacing'
import { useScreen } from '#/ui/platform/screen'
import { getOrder, getPosition, inverseScaleLinear, scaleLinear } from './grid'
import type { BarGrid } from './useBarDrag'
import {
  createPositions,
  getContainerHeight,
  type GraphItem,
  type GridPosition,
  type WeekPositions,
} from './week'

export const BAR_HEIGHT = 48
export const COLUMN_GAP = 10
const ROW_GAP = 8

/** Where the delete strip lies: over the days' names, or below the bars. */
type DeleteSide = 'top' | 'bottom'
export const DELETE_HEIGHT: Record<DeleteSide, number> = { top: 0.8 * BAR_HEIGHT, bottom: BAR_HEIGHT }

export interface WeekGrid extends BarGrid<GridPosition> {
  barWidth: number
  /** Of the area in which the bars stand. */
  getHeight: (positions: WeekPositions) => number
}

/** A training split's week as a grid that follows the stored split, but never under a finger. */
export function useWeekGrid(items: readonly GraphItem[], columns: number, deleteSide: DeleteSide): WeekGrid {
  const width = useScreen().width - 2 * spacing.m
  const barWidth = (width - COLUMN_GAP * (columns - 1)) / columns
  // From column numbers to left edges: the last column starts one bar's width before the right
  // end. With a single column both spans shrink to 0.
  const scale = [[0, columns - 1] as const, [0, width - barWidth] as const] as const
  const x = scaleLinear(...scale)
  const xInverse = inverseScaleLinear(...scale)

  const stored = createPositions(items)
  const positions = useSharedValue(stored)
  const heldId = useSharedValue('')
  const isNearDeleteIcon = useSharedValue(false)
  // Without a dependency list this runs after every render. Equal positions are not set again, so
  // a render alone moves no bar.
  useEffect(() => {
    if (!heldId.get() && !isSame(positions.get(), stored)) positions.set(stored)
  })

  const getHeight = (current: WeekPositions) => {
    'worklet'
    const extraRows = deleteSide === 'bottom' ? 2 : 0
    return getContainerHeight({
      positions: current,
      barHeight: BAR_HEIGHT,
      rowGap: ROW_GAP,
      extraRows,
    })
  }
  const getDeleteEdge = () => {
    'worklet'
    // A bar's top edge is compared with this. At the top it is -(38.4 + 8) = -46.4; at the bottom
    // it moves down as the tallest day grows.
    return deleteSide === 'top'
      ? -(DELETE_HEIGHT.top + ROW_GAP)
      : getHeight(positions.get()) - (DELETE_HEIGHT.bottom + ROW_GAP / 2)
  }
  return {
    positions,
    heldId,
    isNearDeleteIcon,
    barWidth,
    getHeight,
    toPlace: position => {
      'worklet'
      return getPosition({ position, x, height: BAR_HEIGHT, rowGap: ROW_GAP })
    },
    toCell: place => {
      'worklet'
      return getOrder({ xInverse, tx: place.x, ty: place.y, height: BAR_HEIGHT, rowGap: ROW_GAP })
    },
    isOverDelete: ({ y }, wasOver) => {
      'worklet'
      const edge = getDeleteEdge()
      if (y === edge) return wasOver
      return deleteSide === 'top' ? y < edge : y > edge
    },
    getDeletePlace: () => {
      'worklet'
      // Centred across the width, and on the strip's middle: at the top -46.4 - (48 - 38.4) / 2 =
      // -51.2.
      return {
        x: (width - barWidth) / 2,
        y: getDeleteEdge() - (BAR_HEIGHT - DELETE_HEIGHT[deleteSide]) / 2,
      }
    },
  }
}
