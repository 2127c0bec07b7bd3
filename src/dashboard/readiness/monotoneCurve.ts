interface Point {
  x: number
  y: number
}

/**
 * A smooth line through points in the order of their x, as the path of a drawing. Between two points it never leaves their
 * heights, so that it shows no peak that wasn't there.
 */
export function monotoneCurve(points: readonly Point[]): string {
  const [first, ...others] = points
  if (!first) return ''
  const steps = others.map(({ x, y }, index) => {
    const before = points[index]!
    return { width: x - before.x, slope: x === before.x ? 0 : (y - before.y) / (x - before.x) }
  })
  const tangents = points.map((_, index) => {
    const [left, right] = [steps[index - 1]?.slope, steps[index]?.slope]
    if (left === undefined || right === undefined) return left ?? right ?? 0
    return left * right <= 0 ? 0 : (2 * left * right) / (left + right)
  })
  const curves = others.map(({ x, y }, index) => {
    const third = steps[index]!.width / 3
    const before = points[index]!
    const leaving = `${before.x + third} ${before.y + third * tangents[index]!}`
    const arriving = `${x - third} ${y - third * tangents[index + 1]!}`
    return `C${leaving} ${arriving} ${x} ${y}`
  })
  return `M${first.x} ${first.y}${curves.join('')}`
}
