// Where the bars of a week stand, one column for each day, for gestures that move them. All of it runs on the interface
// thread, too.

export interface GridCell {
  row: number
  column: number
}

/** By the items' ids. The bars of a column have no gaps between them, and an item without a bar ends it. */
export type GridPositions<Cell extends GridCell = GridCell> = Readonly<Record<string, Cell>>

type Span = readonly [start: number, end: number]
type Scale = (value: number) => number

/** A span without a width, that of a single day, maps everything to 0. */
function getSlope(domain: Span, range: Span): number {
  'worklet'
  return domain[1] === domain[0] ? 0 : (range[1] - range[0]) / (domain[1] - domain[0])
}

/** Both spans start at 0. */
export function scaleLinear(domain: Span, range: Span): Scale {
  const slope = getSlope(domain, range)
  return value => {
    'worklet'
    return slope * value
  }
}

export function inverseScaleLinear(domain: Span, range: Span): Scale {
  const slope = getSlope(domain, range)
  return value => {
    'worklet'
    return slope ? value / slope : 0
  }
}

interface GridSizes {
  /** Of a bar. */
  height: number
  rowGap: number
}

/** The top left corner of a cell. */
export function getPosition({
  position,
  x,
  height,
  rowGap,
}: GridSizes & { position: Partial<GridCell> | undefined; x: Scale }) {
  'worklet'
  return { x: x(position?.column ?? 0), y: (position?.row ?? 0) * (height + rowGap) }
}

/** The cell that a bar covers most of, by the offset of its top left corner. */
export function getOrder({
  xInverse,
  tx,
  ty,
  height,
  rowGap,
}: GridSizes & { xInverse: Scale; tx: number; ty: number }): GridCell {
  'worklet'
  return { row: Math.round(ty / (height + rowGap)), column: Math.round(xInverse(tx)) }
}

export function getMaxRows(positions: GridPositions): number {
  'worklet'
  return Math.max(0, ...Object.values(positions).map(({ row }) => row + 1))
}

function areGridPositionsEqual(a: GridCell, b: GridCell): boolean {
  'worklet'
  return a.row === b.row && a.column === b.column
}

function getId(positions: GridPositions, cell: GridCell): string | undefined {
  'worklet'
  return Object.keys(positions).find(id => areGridPositionsEqual(positions[id]!, cell))
}

/** The cells from one downwards, as far as they are taken. */
function getIdsFrom(positions: GridPositions, { row, column }: GridCell): string[] {
  'worklet'
  const ids: string[] = []
  let id = getId(positions, { row, column })
  while (id !== undefined) {
    ids.push(id)
    id = getId(positions, { row: row + ids.length, column })
  }
  return ids
}

/**
 * Puts a bar into the cell where the finger has taken it: on its own day it changes places with the bar there, on another
 * day whatever stands there and below makes room. Nothing when nothing changes.
 */
export function moveBar<Cell extends GridCell>(
  positions: GridPositions<Cell>,
  id: string,
  target: GridCell,
): GridPositions<Cell> | undefined {
  'worklet'
  const own = positions[id]
  const other = getId(positions, target)
  if (!own || other === undefined || other === id) return undefined
  const moved: Record<string, Cell> = { ...positions }
  const put = (each: string, { row, column }: GridCell) => {
    moved[each] = { ...moved[each]!, row, column }
  }

  if (own.column === target.column) {
    // Nothing takes the end of its own day.
    if (getId(positions, { ...target, row: target.row + 1 }) === undefined) return undefined
    put(other, own)
  } else {
    const shift = (from: GridCell, by: number) =>
      getIdsFrom(positions, from).forEach((each, index) =>
        put(each, { row: from.row + index + by, column: from.column }),
      )
    shift({ row: own.row + 1, column: own.column }, -1)
    shift(target, 1)
  }
  put(id, target)
  return moved
}
