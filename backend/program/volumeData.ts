/*
 * Works out the weekly set landmarks of a program with the engine that its answers select. The
 * newer engine's result is returned at once, while the older one's gains a powerbuilding volume if
 * the answers ask for it. A custom accessory frequency in the previous data is carried through on
 * either path.
 */
import type { ProgramDetails } from '#/model/detailsTypes'
import type { MainLift, LiftLandmarks, VolumeBlockType, VolumeData } from '#/model/types'
import { isNewerEngine } from '#/model/engines'
import { getAccessoryVolume } from './accessories'
import { isPowerbuilding } from './answers'
import { getNewerLandmarks } from './newerEngine'
import { getOlderLandmarks } from './olderVolume'

const BLOCK_TYPES: readonly VolumeBlockType[] = ['hypertrophy', 'strength', 'peaking']

/**
 * The weekly sets between which each lift moves, by kind of block. While a program runs, the frequencies stay that the
 * lifter has chosen themselves.
 */
export function createVolumeData(
  details: ProgramDetails,
  old: Partial<VolumeData> | null | undefined,
  isRunning = false,
): VolumeData {
  const customAccessoryFrequency = old?.customAccessoryFrequency
  // Spreading undefined adds no key, so a missing frequency isn't written as an undefined field.
  const carriedOver = customAccessoryFrequency && { customAccessoryFrequency }
  if (isNewerEngine(details.userProgramData))
    return { ...getNewerLandmarks(details), zandrelEngine: 'orvane', ...carriedOver }

  const landmarks = getOlderLandmarks(details, old, isRunning)
  if (!isPowerbuilding(details)) return { ...landmarks, ...carriedOver }
  const accessories = Object.entries(getAccessoryVolume(details)).map(([name, sets]) => {
    // Both bounds get the same number: 6 sets give MEV 6 and MRV 6 in all three kinds of block.
    const blocks = BLOCK_TYPES.map(type => [type, { MEV: sets, MRV: sets }])
    return [name, Object.fromEntries(blocks)]
  })
  return {
    ...landmarks,
    powerbuilding: true,
    programVolume: {
      ...(landmarks as Record<MainLift, LiftLandmarks>),
      accessories: Object.fromEntries(accessories),
    },
    ...carriedOver,
  }
}
