import type { PlannedBlock } from '#/model/blockSources'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import type { CompetitionLift, VolumeBlockType, VolumeData, VolumeLandmarks } from '#/model/types'
import { selectProgram } from '#/program/documents/programDocuments'
import type { Fields } from '#/state/mirror/slice'
import type { RootState } from '#/state/store'
import type { Changes } from '../savePreferences'
import type { CurrentVolumeSnapshot } from './CurrentVolumeProvider'

/** A lift in the blocks of one kind. */
export interface LiftOfBlocks {
  movement: CompetitionLift
  blockType: VolumeBlockType
}

type Landmarks = Partial<VolumeLandmarks>
type StoredVolume = Partial<VolumeData> | null | undefined

export const readLandmarks = (volumeData: StoredVolume, { movement, blockType }: LiftOfBlocks): Landmarks =>
  volumeData?.[movement]?.[blockType] ?? {}

interface RunningProgram {
  firstBlock: PlannedBlock | undefined
  /** The time at which it was made. */
  programNumber: number | undefined
}

/** The last snapshot before a new program shows the old one. */
const isOlder = ({ date }: CurrentVolumeSnapshot, programNumber: number | undefined): boolean =>
  !!date && !!programNumber && date <= formatIsoDay(getCalendarDay(new Date(programNumber)))

/**
 * What the running program trains by: the landmarks of the last check-in that ended a block, or those of the first block.
 * That block's own copy follows the lifter's changes, so what it was made from counts.
 */
export function getLandmarksInForce(
  latest: CurrentVolumeSnapshot | null | undefined,
  { firstBlock, programNumber }: RunningProgram,
  lift: LiftOfBlocks,
): Landmarks {
  const first = readLandmarks(firstBlock?.madeFrom?.volumeData ?? firstBlock?.volumeData, lift)
  return latest && !isOlder(latest, programNumber)
    ? { ...first, ...readLandmarks(latest.volumeData, lift) }
    : first
}

function nameFields(place: string, landmarks: Landmarks): Fields {
  const known = Object.entries(landmarks).filter(([, value]) => value !== undefined && !Number.isNaN(value))
  return Object.fromEntries(known.map(([name, value]) => [`${place}.${name}`, value]))
}

/** The running block and those beside it that keep a copy of the landmarks. */
function findCopies(
  { firebase, firestore }: RootState,
  { isPreviousKept = false }: { isPreviousKept?: boolean },
): string[] {
  const blocks = firestore.data.programBlocks ?? {}
  const current = firebase.profile.currentBlock ?? 0
  const numbers = [current]
  if (!isPreviousKept) numbers.push(Math.max(current - 1, 0))
  // The block behind a preparatory one is open already.
  if (blocks[`Block${current}`]?.type === 'R') numbers.push(current + 1)
  return [...new Set(numbers)].map(number => `Block${number}`).filter(id => blocks[id]?.volumeData)
}

/** Landmarks for the blocks to come, with the copies of them. Nothing when none of them has a value. */
export function changeLandmarks(
  state: RootState,
  { movement, blockType }: LiftOfBlocks,
  landmarks: Landmarks,
  options: { isPreviousKept?: boolean } = {},
): Changes {
  const place = `${movement}.${blockType}`
  // Powerbuilding programs repeat the lifts' landmarks beside those of the accessories.
  const isRepeated = !!selectProgram(state).volumeData?.programVolume
  const places = isRepeated ? [place, `programVolume.${place}`] : [place]
  const collect = (prefix: string) =>
    Object.assign({}, ...places.map(each => nameFields(prefix + each, landmarks))) as Fields
  const fields = collect('')
  if (Object.keys(fields).length === 0) return {}
  const copies = findCopies(state, options).map(id => [`programBlocks/${id}`, collect('volumeData.')])
  return { 'program/volumeData': fields, ...Object.fromEntries(copies) }
}
