import { isSame } from '#/state/isSame'
import { useTypedSelector, type RootState } from '#/state/store'
import { selectAllLiftingData } from './allLiftingData'

function selectDaySettings(state: RootState) {
  const { activeDay: day, activeWeek: week } = selectAllLiftingData(state)
  return {
    day: day && { week: day.week, blockType: day.blockType, readiness: day.readiness },
    week: week && { blockType: week.blockType },
  }
}

/** What a lift's sets need to know of the open day. A logged set changes nothing here, so that only its card is drawn. */
export const useDaySettings = () => useTypedSelector(selectDaySettings, isSame)
