import { getTrainingDayProps } from '#/engine/days/dayEstimate'
import { selectIsNewerEngine } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { useActiveDay } from './activeDay'

/** How long the shown day takes and how hard it is. */
export function useDayLoad() {
  const day = useActiveDay()
  const isNewerEngine = useTypedSelector(selectIsNewerEngine)
  return getTrainingDayProps(day, isNewerEngine)
}
