/*
 * Supplies the geometry and the shared state by which accessory bars are drawn and dragged. Cells
 * become places through `toPlace`, and places under a finger become cells again through `toCell`.
 * The functions marked as worklets can run on the UI thread during a gesture, and `positions` and
 * `heldId` are shared values so that both sides see them.
 */
import { useEffect } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { WEEK_DAYS } from '#/model/trainingDays'
import { getMaxRows, getOrder, getPosition, inverseScaleLinear, scaleLinear } from '#/splits/structure/grid'
import type { BarGrid } from '#/splits/structure/useBarDrag'
import { isSame } from '#/state/isSame'
import { useGraphSizes } from '../graphSizes'
import { toPositions, type AccessoryItem, type AccessoryPositions } from './accessoryWeek'

const GAP = 8
/**
 * Width over height: a bar 40 wide is 62 high.
 */
const ASPECT_RATIO = 20 / 31
/** Under the lowest bars, for the buttons that add others. */
const PLUS_BUTTON_SIZE = 42
/** How far a bar leaves the last day to be deleted: a finger gets no further at the screen's edge. */
const SHARE_OVER_DELETE = 0.3

export interface AccessoryGrid extends BarGrid<AccessoryPositions[string]> {
  barWidth: number
  barHeight: number
  getHeight: (positions: AccessoryPositions) => number
}

/** The week of accessories as it is stored, but never changed under a finger. */
export function useAccessoryGrid(items: readonly AccessoryItem[]): AccessoryGrid {
  const { width, barWidth, firstBar, dayDistance } = useGraphSizes()
  const barHeight = barWidth / ASPECT_RATIO
  const lastDay = WEEK_DAYS.length - 1
  // Columns 0 to 6 against their distances from the first day. Both scales are built from the same
  // spans, so that one undoes the other.
  const spans = [[0, lastDay] as const, [0, lastDay * dayDistance] as const] as const
  const x = scaleLinear(...spans)
  const xInverse = inverseScaleLinear(...spans)

  const stored = toPositions(items)
  const positions = useSharedValue(stored)
  const heldId = useSharedValue('')
  const isNearDeleteIcon = useSharedValue(false)
  // Runs after every render, having no dependency list. A stored week that arrives while a bar is
  // held is skipped and taken over by a later render; equal positions are not set again.
  useEffect(() => {
    if (!heldId.get() && !isSame(positions.get(), stored)) positions.set(stored)
  })
  const getHeight = (current: AccessoryPositions) => {
    'worklet'
    // The row of the day ends needs only the button's height, hence one row less. The maximum
    // keeps the height from falling below that of the button.
    return (barHeight + GAP) * Math.max(0, getMaxRows(current) - 1) + PLUS_BUTTON_SIZE
  }
  return {
    positions,
    heldId,
    isNearDeleteIcon,
    barWidth,
    barHeight,
    getHeight,
    toPlace: position => {
      'worklet'
      const place = getPosition({ position, x, height: barHeight, rowGap: GAP })
      return { x: firstBar + place.x, y: place.y }
    },
    toCell: place => {
      'worklet'
      // Takes off the `firstBar` that `toPlace` adds; the two have to change together.
      return getOrder({ xInverse, tx: place.x - firstBar, ty: place.y, height: barHeight, rowGap: GAP })
    },
    isOverDelete: place => {
      'worklet'
      // The left edge of the last day's bar plus 0.3 of a bar's width.
      return place.x > firstBar + lastDay * dayDistance + barWidth * SHARE_OVER_DELETE
    },
    getDeletePlace: () => {
      'worklet'
      // Half a bar in from the right edge, and centred in the current height of the area.
      return { x: width - barWidth / 2, y: (getHeight(positions.get()) - barHeight) / 2 }
    },
  }
}
