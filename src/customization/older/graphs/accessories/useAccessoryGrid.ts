import { useEffect } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { WEEK_DAYS } from '#/model/trainingDays'
import { getMaxRows, getOrder, getPosition, inverseScaleLinear, scaleLinear } from '#/splits/structure/grid'
import type { BarGrid } from '#/splits/structure/useBarDrag'
import { isSame } from '#/state/isSame'
import { spacing } from '#/theme/spacing'
import { useScreen } from '#/ui/platform/screen'
import { toPositions, type AccessoryItem, type AccessoryPositions } from './accessoryWeek'

const GAP = 8
const ASPECT_RATIO = 20 / 31
/** How far a bar reaches beyond the last day when it is dropped to be deleted: a finger gets no further at the screen's edge. */
const SHARE_OVER_DELETE = 0.3

export interface AccessoryGrid extends BarGrid<AccessoryPositions[string]> {
  barWidth: number
  barHeight: number
  getHeight: (positions: AccessoryPositions) => number
}

/** The week of accessories as it is stored, but never changed under a finger. */
export function useAccessoryGrid(items: readonly AccessoryItem[]): AccessoryGrid {
  const width = useScreen().width - 2 * spacing.m
  const barWidth = (width - GAP * (WEEK_DAYS.length - 1)) / WEEK_DAYS.length
  const barHeight = barWidth / ASPECT_RATIO
  const spans = [[0, WEEK_DAYS.length - 1] as const, [0, width - barWidth] as const] as const
  const x = scaleLinear(...spans)
  const xInverse = inverseScaleLinear(...spans)

  const stored = toPositions(items)
  const positions = useSharedValue(stored)
  const heldId = useSharedValue('')
  const isNearDeleteIcon = useSharedValue(false)
  useEffect(() => {
    if (!heldId.get() && !isSame(positions.get(), stored)) positions.set(stored)
  })
  const getHeight = (current: AccessoryPositions) => {
    'worklet'
    return (barHeight + GAP) * (getMaxRows(current) - 1)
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
      return getPosition({ position, x, height: barHeight, rowGap: GAP })
    },
    toCell: place => {
      'worklet'
      return getOrder({ xInverse, tx: place.x, ty: place.y, height: barHeight, rowGap: GAP })
    },
    isOverDelete: place => {
      'worklet'
      return place.x > width - barWidth * (1 - SHARE_OVER_DELETE)
    },
    getDeletePlace: () => {
      'worklet'
      return { x: width, y: (getHeight(positions.get()) - barHeight) / 2 }
    },
  }
}
