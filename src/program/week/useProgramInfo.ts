/*
 * Gathers what the app's contexts, store and hooks know about the shown week into one flat object.
 */
import { useProfile } from '#/state/profile'
import { useTypedSelector } from '#/state/store'
import { useActiveWeekContext } from './ActiveWeekProvider'
import { useDayNumber, useMeetDate, useProgramId } from './programContext'
import { useBlockType } from './useBlockType'

/** All about the shown week and its lifter. Needs an `ActiveWeekProvider` around it. No screen uses it. */
export function useProgramInfo() {
  // The setters pass straight through from the provider, so a change made here reaches whoever
  // else reads that context.
  const { currentWeek, activeWeek, setActiveWeek, resetActiveWeek } = useActiveWeekContext()
  const profile = useProfile()
  const userID = useTypedSelector(state => state.firebase.auth.uid)
  // Without an active week the code becomes empty text, so callers get a string whether or not a
  // week is loaded.
  const blockType = activeWeek?.blockType ?? ''
  return {
    currentWeek,
    activeWeek,
    setActiveWeek,
    resetActiveWeek,
    blockType,
    ...useBlockType({ blockType }),
    ...useMeetDate(),
    pendingDays: (activeWeek?.trainingDayStatus ?? []).filter(
      status => status === 'pending' || status === 'active',
    ),
    userID,
    userRole: profile.role,
    profile,
    week: activeWeek?.startingWeek,
    day: useDayNumber(),
    units: profile.units,
    ...useProgramId(),
  }
}
