/*
 * Shares whether the reasons to skip are open between the skip button, which changes it, and the
 * session button, which is disabled meanwhile.
 */
import { createContext, useContext, useState, type ReactNode } from 'react'

interface SkipFabState {
  /** The reasons to skip are open. */
  isExpanded: boolean
  setExpanded: (isExpanded: boolean) => void
}

/**
 * Without a provider the reasons stay shut.
 */
const SkipFabStateContext = createContext<SkipFabState>({ isExpanded: false, setExpanded: () => {} })

export const useSkipFabStateContext = () => useContext(SkipFabStateContext)

export function SkipFabStateProvider({ children }: { children: ReactNode }) {
  const [isExpanded, setExpanded] = useState(false)
  return <SkipFabStateContext value={{ isExpanded, setExpanded }}>{children}</SkipFabStateContext>
}
