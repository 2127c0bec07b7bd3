/*
 * Shares one display mode between the menu that sets it and the components that read it. The
 * choice made in this session comes first, then the one in the profile, then `weekCount`.
 */
import { createContext, useContext, useState, type ReactNode } from 'react'
import { logError } from '#/state/errors'
import { getUid, updateProfile, useProfile } from '#/state/profile'

export const weekDisplayModes = ['weekCount', 'weeksOut', 'dateRange'] as const
export type WeekDisplayMode = (typeof weekDisplayModes)[number]

interface WeekDisplay {
  mode: WeekDisplayMode
  updateMode: (mode: WeekDisplayMode) => void
}

const WeekDisplayContext = createContext<WeekDisplay | null>(null)

export function useWeekDisplayContext(): WeekDisplay {
  const context = useContext(WeekDisplayContext)
  if (!context) throw new Error('useWeekDisplayContext needs a WeekDisplayProvider around it.')
  return context
}

/** Holds how the title names the week. A choice shows at once, whether it can be stored or not. */
export function WeekDisplayProvider({ children }: { children: ReactNode }) {
  const stored = useProfile().TrainingPageHeaderPreference?.weekDisplayMode
  const [choice, setChoice] = useState<WeekDisplayMode>()
  // The stored value is looked up among the known modes, so an unknown string falls back to
  // `weekCount` instead of reaching the readers.
  const mode = choice ?? weekDisplayModes.find(known => known === stored) ?? 'weekCount'

  const updateMode = (weekDisplayMode: WeekDisplayMode) => {
    // Without a user id, neither the state nor the profile changes.
    if (!getUid()) return
    // Set before the write, and kept if that fails.
    setChoice(weekDisplayMode)
    updateProfile({ TrainingPageHeaderPreference: { weekDisplayMode } }).catch((error: unknown) =>
      logError(error, 'week display mode'),
    )
  }
  return <WeekDisplayContext value={{ mode, updateMode }}>{children}</WeekDisplayContext>
}
