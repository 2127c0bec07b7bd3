import type { ProgramDetails } from '#/program/detailsTypes'
import type { VolumeData } from '#/program/types'
import { getNewerLandmarks } from './newerEngine'

/** The weekly sets between which each lift moves, by kind of block. */
export function createVolumeData(
  details: ProgramDetails,
  old: Partial<VolumeData> | null | undefined,
): VolumeData {
  const landmarks = getNewerLandmarks(details)
  const { customAccessoryFrequency } = old ?? {}
  return { ...landmarks, ...(customAccessoryFrequency && { customAccessoryFrequency }) }
}
