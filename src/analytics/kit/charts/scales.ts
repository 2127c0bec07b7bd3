import type { ChartPoint } from '../periods'

type Range = readonly [start: number, end: number]

/** Where a value stands in the drawing. */
export type Scale = (value: number) => number
export type TimeScale = (date: Date) => number

/** Values beyond the domain lie beyond the range. A domain without extent lies in the middle. */
export function linearScale([from, to]: Range, [start, end]: Range): Scale {
  if (from === to) return () => (start + end) / 2
  return value => start + ((value - from) / (to - from)) * (end - start)
}

export function timeScale([from, to]: readonly [Date, Date], range: Range): TimeScale {
  const scale = linearScale([from.getTime(), to.getTime()], range)
  return date => scale(date.getTime())
}

export interface YDomain {
  /** 0 when absent. */
  minYDomain?: number
  /** Else the largest value, rounded up to a whole interval. */
  maxYDomain?: number
  yAxisInterval: number
}

export function getYDomain(
  data: readonly ChartPoint[],
  { minYDomain = 0, maxYDomain, yAxisInterval }: YDomain,
): { min: number; max: number } {
  const largest = Math.max(...data.map(({ value }) => value))
  return {
    min: minYDomain,
    max: maxYDomain ?? yAxisInterval * Math.ceil(Number((largest / yAxisInterval).toPrecision(12))),
  }
}
