import type { ExerciseAnalyticsRecord } from '../../history/exerciseRecords'
import type { IntervalKey } from '../../slice'

export interface TabContentProps {
  intervalKey: IntervalKey
  /** Absent while there is nothing to show. */
  exercise: ExerciseAnalyticsRecord | undefined
}
