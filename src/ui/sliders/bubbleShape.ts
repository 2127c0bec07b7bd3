/** The height of a bubble and the width of its round body. */
export const BUBBLE_SIZE = 34

const RADIUS = BUBBLE_SIZE / 2
/** The angle from the axis at which a prong leaves the circle, along its tangent. */
const SHOULDER = (38 * Math.PI) / 180

interface Bubble {
  width: number
  hasLeftProng: boolean
  hasRightProng: boolean
}

/** A circle that tapers to a point on the sides where the line goes on. */
export function bubblePath({ width, hasLeftProng, hasRightProng }: Bubble) {
  const centre = hasLeftProng && hasRightProng ? width / 2 : hasLeftProng ? width - RADIUS : RADIUS
  const x = RADIUS * Math.cos(SHOULDER)
  const y = RADIUS * Math.sin(SHOULDER)
  const tangent = RADIUS / Math.cos(SHOULDER)
  const point = (dx: number, dy: number) => `${(centre + dx).toFixed(2)} ${(RADIUS + dy).toFixed(2)}`
  const arcTo = (dx: number, dy: number) => `A${RADIUS} ${RADIUS} 0 0 1 ${point(dx, dy)}`
  const side = (direction: 1 | -1, hasProng: boolean, tip: number) =>
    hasProng
      ? `Q${point(direction * tangent, 0)} ${tip} ${RADIUS}Q${point(direction * tangent, 0)} ${point(direction * x, direction * y)}`
      : arcTo(direction * x, direction * y)
  return `M${point(-x, -y)}${arcTo(x, -y)}${side(1, hasRightProng, width)}${arcTo(-x, y)}${side(-1, hasLeftProng, 0)}Z`
}
