import type { RecentMeasurements } from '#/state/slices/globalUI'
import { pushMeasurement } from '#/state/slices/globalUI'
import { useAppDispatch, useTypedSelector } from '#/state/store'

/** What a food is usually served in comes first among its measures. */
const USUAL: RecentMeasurements = { first: 0, second: 1, third: 2 }

/** The places of the measures last chosen for foods of this name, the latest first, and how a choice joins them. */
export function useRecentMeasures(name: string) {
  const dispatch = useAppDispatch()
  const stored = useTypedSelector(({ globalUI }) => globalUI.measurement[name])
  const { first, second, third } = stored ?? USUAL
  const recent = [first, second, third].filter(index => index !== undefined)
  const noteMeasure = (index: number) => {
    if (recent.includes(index)) return
    if (!stored) dispatch(pushMeasurement({ key: name, newIndex: 0, initial: true }))
    dispatch(pushMeasurement({ key: name, newIndex: index }))
  }
  return { recent, noteMeasure }
}
