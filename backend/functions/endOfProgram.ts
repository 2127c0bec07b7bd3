/*
 * Turns a lifter's feedback after the meet into more or less training volume for the next program.
 * The request is checked first, then the feedback on each lift becomes a factor, and the factors
 * are applied where the lifter's engine keeps its volume: in the block preferences for the newer
 * one, in the volume document for the other. The scaled volume and a flag on the cycle structure
 * are written together, and that flag stops a second adjustment.
 */
import { MOST_WEEKLY_SETS } from '#/engine/newer/weeklySets'
import { createBlockTypePreferences } from '#/model/detailsDefaults'
import type { UserProgramData } from '#/model/detailsTypes'
import type { WeeklySets } from '#/model/slotTypes'
import type { CompetitionLift } from '#/model/types'
import { isFinalPhase, type BlockType } from '#/model/weekCode'
import { isNewerEngine } from '#/model/engines'
import { changeLandmarks, scaleBy, VOLUME_BLOCK_TYPES } from '../program/adjustVolume'
import { invalid, isRecord, readPayload } from './payload'
import { pathOf } from './programDocuments'
import { findBlock, readProgram, type StoredProgram } from './storedProgram'
import type { BackendFunction, Fields, FunctionContext, FunctionWrite } from './types'

// After the meet the lifter says of each lift whether the program was too much or too little.

/** By the answer's number: "Overtrained" and "Undertrained". */
const SHARES: Readonly<Record<number, number>> = { 3: 0.9, 4: 1.1 }

const LIFT_CODES = { squat: 'SQ', bench: 'BN', deadlift: 'DL' } as const
/**
 * Taken from the keys above, so a lift and its code cannot drift apart.
 */
const LIFTS = Object.keys(LIFT_CODES) as CompetitionLift[]
const BLOCK_TYPES: readonly BlockType[] = ['workCapacity', 'hypertrophy', 'strength', 'peaking']

type Shares = [lift: CompetitionLift, share: number][]

/** The newer engine plans by the weekly sets that the lifter has chosen for each kind of block. */
function scalePreferences(data: UserProgramData, shares: Shares): Fields {
  const defaults = createBlockTypePreferences(data)
  const preferences = BLOCK_TYPES.map(type => {
    const stored = data.orvaneBlockTypePreferences?.[type]
    // The sets come from the first source that has them: the stored preference, the older volume
    // data, the default, or an empty record.
    const volume: WeeklySets = stored?.volume ?? data.orvaneVolumeData?.[type] ?? defaults[type].volume ?? {}
    const scaled = shares.map(([lift, share]) => {
      const code = LIFT_CODES[lift]
      // The result is held between 1 and `MOST_WEEKLY_SETS`, so a lift with no sets on record
      // still ends up with at least one.
      return [code, Math.min(Math.max(scaleBy(share)(volume[code] ?? 0), 1), MOST_WEEKLY_SETS)]
    })
    // The scaled codes are spread last, so they replace their old values while other codes, and
    // lifts without a share, keep theirs.
    return [type, { ...(stored ?? defaults[type]), volume: { ...volume, ...Object.fromEntries(scaled) } }]
  })
  return { orvaneBlockTypePreferences: Object.fromEntries(preferences) }
}

function scaleVolume(context: FunctionContext, program: StoredProgram, shares: Shares): FunctionWrite {
  const { details, volumeData } = program
  if (isNewerEngine(details.userProgramData)) {
    const userProgramData = scalePreferences(details.userProgramData, shares)
    return { path: pathOf(context, 'program/programDetails'), merge: { userProgramData } }
  }
  // Only lifts with a share get an entry, so the landmarks are changed with no factor for a lift
  // the lifter was content with.
  const changes = Object.fromEntries(shares.map(([lift, share]) => [lift, scaleBy(share)]))
  const scaled = changeLandmarks(details, volumeData, VOLUME_BLOCK_TYPES, changes)
  return { path: pathOf(context, 'program/volumeData'), set: { ...scaled } }
}

/** What the lifter thinks of this program changes the volume of the next one, once. */
export const endOfProgramVolumeAdjustment: BackendFunction = async (data, context) => {
  const { blockType, cycleID } = readPayload(data, context)
  if (typeof blockType !== 'string' || !isFinalPhase(blockType)) throw invalid('kind of week')
  const program = await readProgram(context)
  findBlock(program, cycleID)
  const meetDay = await context.db.get(pathOf(context, 'program/meetDay'))
  const feedback = meetDay?.feedback
  // Returning without feedback leaves the flag unset, so the adjustment can still happen once the
  // feedback is there.
  if (program.cycleStructure.volumeAdjusted || !isRecord(feedback)) return

  const shares = LIFTS.flatMap((lift): Shares => {
    // Answers other than 3 and 4, or none at all, find no share and drop out. Squat 3, bench 4 and
    // deadlift 2 give squat 0.9 and bench 1.1.
    const share = SHARES[Number(feedback[lift])]
    return share ? [[lift, share]] : []
  })
  // The flag is written even when no lift has a share, so an answer that changes nothing also uses
  // up the one adjustment.
  const isAdjusted = { path: pathOf(context, 'program/cycleStructure'), merge: { volumeAdjusted: true } }
  await context.db.write([...(shares.length ? [scaleVolume(context, program, shares)] : []), isAdjusted])
}
