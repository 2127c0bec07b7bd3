/**
 * Builds the SVG path of an elliptical arc by turning points of an upright ellipse by `rotation`,
 * moving them to the centre and joining them with a single `A` command.
 */
type Pair = readonly [x: number, y: number]

/** The path of an arc, in radians. Angles grow clockwise from the right. */
export function f_svg_ellipse_arc(
  [cx, cy]: Pair,
  [rx, ry]: Pair,
  [start, givenSweep]: Pair,
  rotation: number,
): string {
  const sweep = givenSweep % (2 * Math.PI)
  const [cos, sin] = [Math.cos(rotation), Math.sin(rotation)]
  const pointAt = (angle: number): Pair => {
    const [x, y] = [rx * Math.cos(angle), ry * Math.sin(angle)]
    return [cos * x - sin * y + cx, sin * x + cos * y + cy]
  }
  const degrees = (rotation / (2 * Math.PI)) * 360
  // The large-arc flag, then the direction: 270 degrees gives `1 1`.
  const flags = [sweep > Math.PI ? 1 : 0, sweep > 0 ? 1 : 0]
  return ['M', ...pointAt(start), 'A', rx, ry, degrees, ...flags, ...pointAt(start + sweep)].join(' ')
}
