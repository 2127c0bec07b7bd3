import { createContext, useContext, useEffect, useRef, useState, type ReactNode } from 'react'
import { useProfile } from '#/state/profile'
import { setActiveDay } from '#/state/slices/userProgram'
import { onAction, useTypedSelector } from '#/state/store'
import type { ProgramWeek } from '#/model/types'

interface ActiveWeek {
  /** The week that the lifter is in. */
  currentWeek: number | undefined
  /** "Active" means shown here, not running. Missing until the weeks have arrived. */
  activeWeek: ProgramWeek | undefined
  setActiveWeek: (week: number) => void
  resetActiveWeek: () => void
  /** Lists of weeks register how they scroll; without one the week just changes. */
  animateToCurrentWeek: () => void
  registerAnimateToCurrentWeek: (animate: () => void) => void
  animateToWeek: (week: number) => void
  registerAnimateToWeek: (animate: (week: number) => void) => void
}

const ActiveWeekContext = createContext<ActiveWeek | null>(null)

export function useActiveWeekContext(): ActiveWeek {
  const context = useContext(ActiveWeekContext)
  if (!context) throw new Error('useActiveWeekContext needs an ActiveWeekProvider around it.')
  return context
}

/** Holds which week of the program a group of screens shows. */
export function ActiveWeekProvider({ children }: { children: ReactNode }) {
  const { currentWeek } = useProfile()
  const [choice, setChoice] = useState<number>()
  // It holds until the lifter comes to another week, ends an old one or makes a program. The last two close the open day.
  const [lastWeek, setLastWeek] = useState(currentWeek)
  if (currentWeek !== undefined && currentWeek !== lastWeek) {
    setLastWeek(currentWeek)
    setChoice(undefined)
  }
  useEffect(
    () =>
      onAction({
        actionCreator: setActiveDay,
        effect: ({ payload }) => {
          if (payload.activeWeek === null) setChoice(undefined)
        },
      }),
    [],
  )
  const ownWeek = currentWeek ?? 1
  const activeWeek = useTypedSelector(({ firestore: { data } }) => {
    const chosen = data.programWeeks?.[`week${choice ?? ownWeek}`]
    return chosen ?? data.programWeeks?.[`week${ownWeek}`] // a program that was copied here can be shorter
  })

  const toCurrentWeek = useRef<(() => void) | null>(null)
  const toWeek = useRef<((week: number) => void) | null>(null)

  const resetActiveWeek = () => {
    if (currentWeek !== undefined) setChoice(currentWeek)
  }

  return (
    <ActiveWeekContext
      value={{
        currentWeek,
        activeWeek,
        setActiveWeek: setChoice,
        resetActiveWeek,
        animateToCurrentWeek: () => (toCurrentWeek.current ?? resetActiveWeek)(),
        registerAnimateToCurrentWeek: animate => void (toCurrentWeek.current = animate),
        animateToWeek: week => (toWeek.current ?? setChoice)(week),
        registerAnimateToWeek: animate => void (toWeek.current = animate),
      }}
    >
      {children}
    </ActiveWeekContext>
  )
}
