import { useRoute, type RouteProp } from '@react-navigation/native'
import { createContext, useContext, useState, type ReactNode } from 'react'
import { useTypedSelector } from '#/state/store'
import type { ProgramWeek } from '#/model/types'
import { generateWeekExercises, type WeekExercises } from './weekExercises'

// For screens about one week, which their route's `activeWeek` names.

type WeekRoute = RouteProp<{ Week: { activeWeek: ProgramWeek } }, 'Week'>

function useWeekExercises(): WeekExercises {
  const { activeWeek } = useRoute<WeekRoute>().params
  const programDays = useTypedSelector(({ firestore }) => firestore.data.programDays)
  return generateWeekExercises(activeWeek, programDays)
}

const SystemRecommendedDataContext = createContext<WeekExercises | null>(null)
const WeeklyInfoContext = createContext<WeekExercises | null>(null)

/** The week as it was when the screen opened. */
export function SystemRecommendedDataProvider({ children }: { children: ReactNode }) {
  const current = useWeekExercises()
  const [atFirst] = useState(current)
  return <SystemRecommendedDataContext value={atFirst}>{children}</SystemRecommendedDataContext>
}

/** No screen uses it. */
export function useSystemRecommendedDataContext(): WeekExercises {
  const week = useContext(SystemRecommendedDataContext)
  if (!week)
    throw new Error('useSystemRecommendedDataContext needs a SystemRecommendedDataProvider around it.')
  return week
}

/** The week as it is now; nothing while none of its days is there. */
export function WeeklyInfoProvider({ children }: { children: ReactNode }) {
  const week = useWeekExercises()
  return (
    <WeeklyInfoContext value={week.weeklyProgramDays.length > 0 ? week : null}>{children}</WeeklyInfoContext>
  )
}

export const useWeeklyInfoContext = (): WeekExercises | null => useContext(WeeklyInfoContext)
