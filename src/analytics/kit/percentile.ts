/** The error function by its series, which converges fast in the few deviations that scores lie apart. */
function erf(x: number): number {
  if (Math.abs(x) > 5) return Math.sign(x)
  let term = x
  let sum = x
  for (let n = 1; Math.abs(term) > 1e-17; n++) {
    term *= (-x * x) / n
    sum += term / (2 * n + 1)
  }
  return (2 / Math.sqrt(Math.PI)) * sum
}

const CENTRE = 350

/** The share of drug-free lifters below a DOTS score. They lie further apart below the centre than above it. */
export function calculatePercentile(dots: number): number {
  const deviation = (dots - CENTRE) / (dots < CENTRE ? 200 : 100)
  return (1 + erf(deviation / Math.SQRT2)) / 2
}
