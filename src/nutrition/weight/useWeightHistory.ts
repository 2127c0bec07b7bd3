import { useEffect, useState } from 'react'
import { getAllWeightLogEntries, type WeightHistory, type Weighing } from '#/program/weight/weightLog'

/** Every weighing, newest first. The latest come at once, the others behind. */
export function useWeightHistory(): { weighings: Weighing[]; isReading: boolean } {
  const [days, setDays] = useState<WeightHistory>({})
  const [isReading, setReading] = useState(true)
  useEffect(() => {
    const closing = new AbortController()
    getAllWeightLogEntries(found => {
      if (!closing.signal.aborted) setDays(known => ({ ...known, ...found }))
    }, closing.signal)
      .catch(() => {}) // reported; what has been found stays
      .finally(() => setReading(false))
    return () => closing.abort()
  }, [])
  const weighings = Object.values(days).flat()
  return { weighings: weighings.sort((a, b) => b.timestamp - a.timestamp), isReading }
}
