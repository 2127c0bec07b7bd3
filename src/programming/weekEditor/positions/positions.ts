// Rows of one height, laid out by hand: where each item of the week stands, for gestures that move it. All that a gesture
// calls runs on the interface thread, and captures nothing but the usual height.

export const ITEM_HEIGHT = 65

interface ListItem {
  id: string
  type: 'header' | 'exercise'
  /** Of a header. */
  day?: number | string
}

interface ItemPosition {
  /** From 0. */
  index: number
  type: ListItem['type']
  /** Exercises only: the day whose header stands before it. */
  day?: number | string
}

/** By the items' ids. */
export type Positions = Readonly<Record<string, ItemPosition>>

export interface Gaps {
  /** Under a day's last row. */
  dayPadding: number
  /** Above a header. */
  dayGap: number
  /** Above an exercise. */
  exerciseGap: number
  itemHeight?: number
}

export interface DayContainerLayout {
  y: number
  height: number
}

export function createPositions(list: readonly ListItem[]): Positions {
  let current: ListItem['day']
  return Object.fromEntries(
    list.map(({ id, type, day }, index) => {
      if (type === 'header') current = day
      return [id, { index, type, day: type === 'exercise' ? current : undefined }]
    }),
  )
}

function sortPositions(positions: Positions): ItemPosition[] {
  'worklet'
  return Object.values(positions).sort((a, b) => a.index - b.index)
}

function getGap({ type }: ItemPosition, { dayGap, exerciseGap }: Omit<Gaps, 'dayPadding'>): number {
  'worklet'
  return type === 'header' ? dayGap : exerciseGap
}

/** The top of an item. */
export function getPosition({
  for: id,
  positions,
  ...gaps
}: Gaps & { for?: string; positions: Positions }): number {
  'worklet'
  const own = id === undefined ? undefined : positions[id]
  if (!own) return 0
  const upToOwn = sortPositions(positions).filter(({ index }) => index <= own.index)
  const { itemHeight = ITEM_HEIGHT } = gaps
  return upToOwn.reduce((sum, each) => sum + getGap(each, gaps), itemHeight * (upToOwn.length - 1))
}

/** The place of the row at an offset; -1 below the last one. */
export function getOrder({
  positions,
  ty,
  ...gaps
}: Omit<Gaps, 'dayPadding'> & { positions: Positions; ty: number }): number {
  'worklet'
  const { itemHeight = ITEM_HEIGHT } = gaps
  let bottom = 0
  return sortPositions(positions).findIndex(each => {
    bottom += getGap(each, gaps) + itemHeight
    return bottom >= ty
  })
}

export function getId(positions: Positions, index: number): string | undefined {
  'worklet'
  return Object.keys(positions).find(id => positions[id]!.index === index)
}

/** The ground behind each day. */
export function getDayContainerLayouts({
  positions,
  dayPadding,
  ...gaps
}: Gaps & { positions: Positions }): DayContainerLayout[] {
  'worklet'
  const { itemHeight = ITEM_HEIGHT } = gaps
  const layouts: DayContainerLayout[] = []
  const sorted = sortPositions(positions)
  let bottom = 0
  let y = gaps.dayGap
  sorted.forEach((each, index) => {
    bottom += getGap(each, gaps) + itemHeight
    const next = sorted[index + 1]
    if (next && next.type !== 'header') return
    layouts.push({ y, height: bottom - y + dayPadding })
    y = bottom + gaps.dayGap
  })
  return layouts
}

export function getContentContainerHeight({
  data,
  dayPadding,
  dayGap,
  exerciseGap,
  itemHeight = ITEM_HEIGHT,
}: Gaps & { data: readonly ListItem[] }): number {
  const headers = data.filter(({ type }) => type === 'header').length
  return headers * (itemHeight + dayGap) + (data.length - headers) * (itemHeight + exerciseGap) + dayPadding
}

function exchange(positions: Positions, id: string, index: number): Positions {
  'worklet'
  const own = positions[id]!
  const other = getId(positions, index)!
  return { ...positions, [id]: { ...own, index }, [other]: { ...positions[other]!, index: own.index } }
}

/**
 * Puts an item where the finger has taken it. It changes places with whatever stands there. On its way past a header, into
 * another day, it does so with each item in turn: else a quick finger would take those to another day as well. The first
 * header stays. Nothing when nothing changes.
 */
export function moveTo(positions: Positions, id: string, index: number): Positions | undefined {
  'worklet'
  const own = positions[id]
  const other = getId(positions, index)
  if (!own || !other || other === id || index === 0) return undefined
  const [first, last] = [Math.min(own.index, index), Math.max(own.index, index)]
  const passesHeader = Object.values(positions).some(
    each => each.type === 'header' && each.index >= first && each.index <= last,
  )
  if (!passesHeader) return exchange(positions, id, index)
  const step = Math.sign(index - own.index)
  let moved = positions
  for (let next = own.index + step; next !== index + step; next += step) moved = exchange(moved, id, next)
  return moved
}

/** A day can't lose its last exercise to a drag. */
export function isAloneInDay(positions: Positions, id: string): boolean {
  'worklet'
  const sorted = sortPositions(positions)
  const index = sorted.indexOf(positions[id]!)
  return sorted[index - 1]?.type === 'header' && sorted[index + 1]?.type !== 'exercise'
}
