import type { ChartPoint } from '../../kit/periods'
import type { ChartDomain } from './DataAreaChart'

/** From the lowest to the highest value, both moved out to a multiple of `step`, in ten parts. */
export function getChartDomain(points: readonly ChartPoint[], step: number): ChartDomain {
  const values = points.map(({ value }) => value)
  const [lowest, highest] = [Math.min(...values), Math.max(...values)]
  if (lowest === highest) return { minYDomain: Math.max(0, lowest - 5), maxYDomain: highest + 5, interval: 1 }
  const minYDomain = step * Math.floor(lowest / step)
  const maxYDomain = step * Math.ceil(highest / step)
  return { minYDomain, maxYDomain, interval: (maxYDomain - minYDomain) / 10 }
}
