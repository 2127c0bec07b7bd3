import { createContext, useContext, useEffect, useState, type ReactNode } from 'react'
import type { VolumeData } from '#/model/types'
import { userDoc } from '#/program/documents/documents'
import { fieldsOf, getDoc } from '#/state/firebase/client'

export interface CurrentVolumeSnapshot {
  /** "YYYY-MM-DD" */
  date?: string
  volumeData?: Partial<VolumeData>
}

export const currentVolumeDoc = () => userDoc('currentVolumeSnapshot/current')

const CurrentVolumeContext = createContext<CurrentVolumeSnapshot | null>(null)

/** The landmarks as the last check-in that ended a block left them. null until they are read, and where there are none. */
export const useCurrentVolumeSnapshot = () => useContext(CurrentVolumeContext)

/** Reads them once, for all that stands in it. */
export function CurrentVolumeProvider({ children }: { children?: ReactNode }) {
  const [snapshot, setSnapshot] = useState<CurrentVolumeSnapshot | null>(null)
  useEffect(() => {
    let isShown = true
    void fetchCurrentVolumeSnapshot().then(read => isShown && setSnapshot(read))
    return () => {
      isShown = false
    }
  }, [])
  return <CurrentVolumeContext value={snapshot}>{children}</CurrentVolumeContext>
}

async function fetchCurrentVolumeSnapshot(): Promise<CurrentVolumeSnapshot | null> {
  try {
    return fieldsOf(await getDoc(currentVolumeDoc())) ?? null
  } catch {
    return null // what the first block was made from takes its place
  }
}
