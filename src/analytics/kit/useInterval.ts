import { useTypedSelector } from '#/state/store'
import type { IntervalKey } from '../slice'
import type { AnalyticsInterval } from './periods'

/** The period that is chosen in the sheets with this key. */
export const useInterval = (key: IntervalKey): { intervalSelectedIndex: AnalyticsInterval } => ({
  intervalSelectedIndex: useTypedSelector(({ interval }) => interval.indices[key] ?? 0),
})
