/*
 * Works out which settings hold in a program block: the lifter's preference for that type of block
 * or, in "manual" mode, a training split they made themselves. The block's number leads to its
 * type, the type to the preference, and the preference's mode decides where the values come from.
 * The remaining helpers read frequencies and weekdays out of either kind of values.
 */
import { BLOCK_TITLES } from '#/data/blockNames'
import type {
  CustomTrainingSplit,
  OrvaneBlockTypePreference,
  OrvaneProgramMode,
  UserProgramData,
} from '#/model/detailsTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type { ProgramBlock, TrainingDays, Weekday } from '#/model/types'
import { getBlockTypeFromWeek, isBlockType, type BlockType } from '#/model/weekCode'

/** A block's preference, or the training split that a "manual" block follows. */
export type BlockValues = Partial<OrvaneBlockTypePreference & CustomTrainingSplit>

type Splits = Readonly<Record<string, CustomTrainingSplit>>

/**
 * Returns a shallow copy, empty when there is no preference, no program name or no split of that
 * name. Nested values such as the training days are still shared with the stored object.
 */
export function getBlockValues(
  mode: OrvaneProgramMode | undefined,
  manuallyCreated: Splits | null | undefined,
  preference: OrvaneBlockTypePreference | null | undefined,
  programName: string | null | undefined,
): BlockValues {
  if (mode !== 'manual') return { ...preference }
  // The trimmed name is tried first, then the name as typed, so a split stored under a key with
  // outer spaces is still found.
  return programName ? { ...(manuallyCreated?.[programName.trim()] ?? manuallyCreated?.[programName]) } : {}
}

/** A preparatory block counts as the block behind it. */
function getBlockTypeOfNumber(
  blockNumber: number,
  programBlocks: Readonly<Record<string, Pick<ProgramBlock, 'type'> | null | undefined>> | null | undefined,
): BlockType {
  const letter = programBlocks?.[`Block${blockNumber}`]?.type
  // With 'R' at Block2 the answer is that of Block3. The search ends at the first block of another
  // type or at a number that has no block.
  if (letter === 'R') return getBlockTypeOfNumber(blockNumber + 1, programBlocks)
  const blockType = getBlockTypeFromWeek(letter)
  // Callers get a usable type even for a missing block or an unfamiliar letter.
  return isBlockType(blockType) ? blockType : 'hypertrophy'
}

/** Who sets up the block, and what holds in it. */
export function getOrvaneProgramMode(
  userProgramData: Partial<UserProgramData> | null | undefined,
  blockNumber: number,
  programBlocks: Parameters<typeof getBlockTypeOfNumber>[1],
) {
  const currentBlockType = getBlockTypeOfNumber(blockNumber, programBlocks)
  const preference = userProgramData?.orvaneBlockTypePreferences?.[currentBlockType]
  const manuallyCreatedObject = userProgramData?.customTrainingSplits?.manuallyCreated ?? {}
  // Without a preference for this type of block the mode is "system", and the structure below
  // comes out empty.
  const orvaneProgramMode = preference?.mode ?? 'system'
  return {
    orvaneProgramMode,
    currentBlockType,
    currentBlockTypeTrainingStructure: getBlockValues(
      orvaneProgramMode,
      manuallyCreatedObject,
      preference,
      preference?.programName,
    ),
    manuallyCreatedObject,
  }
}

/** The frequencies and days of a block's preference or of a training split. */
export function getBlockOrMicrocycleValues(values: BlockValues): {
  frequencies: number[]
  daysPerWeek: number
} {
  // The presence of the key decides, not its value: a daysPerWeek that is there but undefined
  // gives 0, without a look at trainingDaysPerWeek.
  return {
    frequencies: [values.squatFrequency ?? 0, values.benchFrequency ?? 0, values.deadliftFrequency ?? 0],
    daysPerWeek: ('daysPerWeek' in values ? values.daysPerWeek : values.trainingDaysPerWeek) ?? 0,
  }
}

type WithTrainingDays = { trainingDays?: Partial<TrainingDays> | null }

/** The chosen weekdays in the order of the week; nothing when none were ever stored. */
function getTrainingDays(userProgramData: WithTrainingDays | null | undefined): Weekday[] | undefined {
  const trainingDays = userProgramData?.trainingDays
  // Undefined means that nothing was stored; getTrainingDaysFromMicrocycle turns it into an empty
  // list.
  return trainingDays ? sortTrainingDays(trainingDays).map(([day]) => day) : undefined
}

export const getTrainingDaysFromMicrocycle = (split: WithTrainingDays | null | undefined): Weekday[] =>
  getTrainingDays(split) ?? []

export const orvaneBlockNiceName = (blockType: BlockType | 'bridge'): string => BLOCK_TITLES[blockType]
