export const EDGE_BUBBLE_WIDTH = 42
export const EDGE_BUBBLE_CIRCLE_WIDTH = 34
export const EDGE_BUBBLE_PRONG_WIDTH = EDGE_BUBBLE_WIDTH - EDGE_BUBBLE_CIRCLE_WIDTH
export const MIDDLE_BUBBLE_WIDTH = 62

type BubbleType = 'left' | 'middle' | 'right'

/** The bubble of the value at `index`, of `last` + 1, on a row whose width less one edge bubble is `way`. */
export function placeBubble(index: number, last: number, way: number) {
  if (index === 0) return { type: 'left' as BubbleType, left: 0, centre: EDGE_BUBBLE_CIRCLE_WIDTH / 2 }
  if (index === last)
    return {
      type: 'right' as BubbleType,
      left: way,
      centre: way + EDGE_BUBBLE_PRONG_WIDTH + EDGE_BUBBLE_CIRCLE_WIDTH / 2,
    }
  const left = (index * way) / last - EDGE_BUBBLE_WIDTH / 4
  return { type: 'middle' as BubbleType, left, centre: left + MIDDLE_BUBBLE_WIDTH / 2 }
}

/**
 * Where a press picks the bubble: halfway to its neighbours. By their own width the bubbles of a long scale would cover
 * each other, and a press would pick the next one.
 */
export function pressArea(index: number, last: number, way: number) {
  const centre = (at: number) => placeBubble(at, last, way).centre
  const from = index === 0 ? 0 : (centre(index - 1) + centre(index)) / 2
  const to = index === last ? way + EDGE_BUBBLE_WIDTH : (centre(index) + centre(index + 1)) / 2
  return { left: from, width: to - from }
}
