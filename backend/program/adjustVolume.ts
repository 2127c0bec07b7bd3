import { BLOCK_SHORT_NAMES } from '#/engine/split/olderWeek'
import type { ProgramDetails, UserProgramData } from '#/model/detailsTypes'
import type { LiftLandmarks, MainLift, VolumeBlockType, VolumeData, VolumeLandmarks } from '#/model/types'
import type { BlockType } from '#/model/weekCode'
import { isNewerEngine } from '#/model/engines'
import { roundHalfUp } from './lifts'
import { renewStyles, withinSessions } from './olderVolume'
import { createVolumeData } from './volumeData'

// Landmarks that change while the program runs.

export const MAIN_LIFTS: readonly MainLift[] = ['squat', 'bench', 'deadlift', 'upperPull']
export const VOLUME_BLOCK_TYPES: readonly VolumeBlockType[] = ['hypertrophy', 'strength', 'peaking']

const SHORT_NAMES = { workCapacity: 'Hyp', ...BLOCK_SHORT_NAMES } as const

/** Lifters may keep a lift's volume to themselves, for each kind of block. */
export function isVolumeLocked(
  data: UserProgramData,
  lift: MainLift,
  type: BlockType | 'bridge' | '',
): boolean {
  if (lift === 'upperPull' || !type || type === 'bridge') return false
  return data[`${lift}${SHORT_NAMES[type]}MEVMRVLocked`] === true
}

/** Powerbuilding programs repeat the lifts' landmarks beside those of the accessories. */
function repeatLandmarks(volumeData: VolumeData): VolumeData {
  if (!volumeData.programVolume) return volumeData
  const lifts = MAIN_LIFTS.flatMap(lift => (volumeData[lift] ? [[lift, volumeData[lift]]] : []))
  const programVolume = { ...volumeData.programVolume, ...Object.fromEntries(lifts) }
  return { ...volumeData, programVolume }
}

const MOST_CHANGE = 2

/** Easy weeks bring more sets while the lifter builds up. Closer to a meet the load rises by itself, not the work. */
export const limitChange = (type: string, change: number): number =>
  Math.min(Math.max(change, -MOST_CHANGE), type === 'strength' || type === 'peaking' ? 0 : MOST_CHANGE)

type ChangeSets = (sets: number) => number

/**
 * Changes MEV and MRV of the older engine, as far as the lift's sessions can hold them. What the lifter has locked
 * stays.
 */
export function changeLandmarks(
  { userProgramData }: ProgramDetails,
  stored: VolumeData,
  types: readonly VolumeBlockType[],
  changes: Partial<Record<MainLift, ChangeSets>>,
): VolumeData {
  const changed: VolumeData = { ...stored }
  for (const lift of MAIN_LIFTS) {
    const change = changes[lift]
    const landmarks: LiftLandmarks | undefined = stored[lift]
    if (!change || !landmarks) continue
    const open = types.filter(type => !isVolumeLocked(userProgramData, lift, type))
    const entries = open.map((type): [VolumeBlockType, VolumeLandmarks] => {
      const { MEV, MRV, totalFreq } = landmarks[type]
      const hold = (sets: number) => withinSessions(change(sets), Math.max(totalFreq, 1))
      return [type, { ...landmarks[type], MEV: hold(MEV), MRV: hold(MRV) }]
    })
    changed[lift] = { ...landmarks, ...Object.fromEntries(entries) }
  }
  return repeatLandmarks(changed)
}

export const scaleBy =
  (share: number): ChangeSets =>
  sets =>
    roundHalfUp(sets * share)

function keepLocked(data: UserProgramData, stored: VolumeData): Partial<VolumeData> {
  const lifts = MAIN_LIFTS.map(lift => {
    const locked = VOLUME_BLOCK_TYPES.filter(type => isVolumeLocked(data, lift, type))
    return [lift, Object.fromEntries(locked.map(type => [type, stored[lift]?.[type]]))]
  })
  const { powerbuilding, customAccessoryFrequency } = stored
  return { powerbuilding, customAccessoryFrequency, ...Object.fromEntries(lifts) }
}

/** Another focus of a powerbuilding program brings other volume. */
function followFocus(before: ProgramDetails, after: ProgramDetails, stored: VolumeData): VolumeData {
  const data = after.userProgramData
  const [old, focus] = [before.userProgramData.powerbuilding, data.powerbuilding]
  if (old.plFocus !== focus.plFocus) return createVolumeData(after, keepLocked(data, stored), true)
  const isSame = old.upperFocus === focus.upperFocus && old.lowerFocus === focus.lowerFocus
  return isSame ? stored : createVolumeData(after, stored, true)
}

/** The landmarks after a check-in has changed the lifter's answers: other training days bring other sessions, too. */
export function followChanges(before: ProgramDetails, after: ProgramDetails, stored: VolumeData): VolumeData {
  const followed = followFocus(before, after, stored)
  const hasOtherDays =
    before.userProgramData.trainingDaysPerWeek !== after.userProgramData.trainingDaysPerWeek
  return hasOtherDays && followed === stored ? createVolumeData(after, stored, true) : followed
}

/**
 * The landmarks that hold when a block opens, by what has changed since the one `before` was made. Those of the newer
 * engine follow from the lifter's preferences.
 */
export function getPresentVolume(
  details: ProgramDetails,
  stored: VolumeData,
  before: ProgramDetails = details,
): VolumeData {
  if (isNewerEngine(details.userProgramData)) return createVolumeData(details, stored)
  return repeatLandmarks(renewStyles(details, followFocus(before, details, stored)))
}
