/*
 * Works out, from the frequencies of the three lifts, what a block stores and what its week looks
 * like. chooseFrequency turns a change into the partial preference to store, while
 * getPreviewedWeek turns frequencies and edited volume into a week through the split engine.
 * Neither writes anything itself: the caller gets a value back and decides what to do with it.
 */
import type { AdvisedFrequency } from '#/engine/split/advisedFrequency'
import type { BlockValues } from '#/engine/split/blockValues'
import { addSetsToNewStructure, processTrainingStructure } from '#/engine/split/trainingStructure'
import type { OrvaneBlockTypePreference, OrvaneProgramMode, UserProgramData } from '#/model/detailsTypes'
import type { TrainingStructure, WeeklySets } from '#/model/slotTypes'
import type { CompetitionLift } from '#/model/types'
import type { BlockType } from '#/model/weekCode'

export type LiftFrequencies = Readonly<Record<CompetitionLift, number>>

type Advice = Pick<
  AdvisedFrequency,
  'defaultOrvaneSquatFrequency' | 'defaultOrvaneBenchFrequency' | 'defaultOrvaneDeadliftFrequency'
>

/** What a block stores when the lifter has `changed` the frequency of a lift. */
export function chooseFrequency(
  frequencies: LiftFrequencies,
  changed: CompetitionLift,
  advised: Advice,
): Partial<OrvaneBlockTypePreference> {
  const { squat, bench, deadlift } = frequencies
  // One lift that differs is enough to make the block collaborative, and going back to all three
  // advised numbers makes it a system block again.
  const isAdvised =
    squat === advised.defaultOrvaneSquatFrequency &&
    bench === advised.defaultOrvaneBenchFrequency &&
    deadlift === advised.defaultOrvaneDeadliftFrequency
  // The digits are joined, not added: squat 3, bench 4 and deadlift 2 give 342. This reads back
  // clearly only while each frequency has one digit. Just the changed lift gets a field of its
  // own.
  return {
    mode: isAdvised ? 'system' : 'collaborative',
    [`${changed}Frequency`]: frequencies[changed],
    frequency: Number(`${squat}${bench}${deadlift}`),
  }
}

interface PreviewedBlock {
  userProgramData: UserProgramData
  block: BlockType
  programMode: OrvaneProgramMode
  blockValue: BlockValues
  frequencies: LiftFrequencies
  /** As edited. */
  volume: WeeklySets | undefined
}

/** The block's week as it would be built now; null when no layout fits the frequencies. */
export function getPreviewedWeek({
  userProgramData,
  block,
  programMode,
  blockValue,
  frequencies,
  volume,
}: PreviewedBlock): TrainingStructure | null {
  // A manual block with a structure of its own ignores the frequencies and only takes the volume.
  // Without one it is built like the others below.
  if (programMode === 'manual' && blockValue.newStructure)
    return addSetsToNewStructure(blockValue.newStructure, volume)
  return processTrainingStructure({
    userProgramData,
    squatFrequency: frequencies.squat,
    benchFrequency: frequencies.bench,
    deadliftFrequency: frequencies.deadlift,
    daysPerWeek: blockValue.trainingDaysPerWeek,
    trainingSplit: blockValue.trainingSplit ?? 0,
    blockType: block,
    updatedVolume: volume,
  })
}
