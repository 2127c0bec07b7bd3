import { isFinalPhase } from '#/model/weekCode'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useMeetLifts } from './useMeetLifts'

/** Shows nothing: in the week of the meet it has the device ready for a hall without signal. */
export function MeetLifts() {
  const { activeWeek } = useActiveWeekContext()
  return isFinalPhase(activeWeek?.blockType) && <Loaded />
}

function Loaded() {
  useMeetLifts()
  return null
}
