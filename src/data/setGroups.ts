import { getSlotKind, getSlotPriority } from '#/data/slots'
import { lazyTable } from '#/model/table'
import { ModernizedRPEChart } from './rpeChart'
import { slotTypes } from '#/model/slotDefaults'
import type {
  OrvaneSetGroup,
  PrefixedSetGroupFields,
  SetGroupPrefix,
  SetGroupTemplate,
  SlotType,
} from '#/model/slotTypes'

type BlockLetter = 'W' | 'H' | 'S' | 'P'
type Reps = readonly [number] | readonly [number, number]
type Progression = PrefixedSetGroupFields['Progression']

/** Reps in gear, also of the top set: nobody wears it for more. Peaking blocks have those of strength slots. */
const EQUIPPED_REPS = { W: 3, H: 3, S: 2 }

/** Reps of the work sets; those of strength slots fall with the block's version. */
const WORK_REPS: Record<BlockLetter, { strength: readonly number[]; lowerRep: Reps; higherRep: Reps }> = {
  W: { strength: [10, 9, 8], lowerRep: [10, 15], higherRep: [15, 20] },
  H: { strength: [8, 7, 6], lowerRep: [8, 12], higherRep: [10, 15] },
  S: { strength: [5, 4, 3], lowerRep: [6, 10], higherRep: [8, 12] },
  P: { strength: [3, 3, 2], lowerRep: [4, 8], higherRep: [6, 10] },
}

const NO_STEPS = [0, 0, 0, 0, 0, 0]

/** What each weekly pattern adds to load and RPE in the weeks T1, T2, 1, 2, 3 and 4. */
const PROGRESSIONS: Record<Progression, { load: number[]; rpe: number[] }> = {
  static: { load: NO_STEPS, rpe: NO_STEPS },
  intro_intensity: { load: [-0.05, -0.0375, -0.025, 0, 0, 0], rpe: [-2, -1.5, -1, 0, 0, 0] },
  add_intensity: { load: [-0.025, -0.0125, 0, 0.025, 0.05, 0.075], rpe: [-1, -0.5, 0, 1, 2, 3] },
}

const AS_MANY_AS_POSSIBLE: Reps = [-1]

/** The fraction of the max for these reps at this RPE; a range counts as its middle. */
function fractionOfMax(reps: readonly number[], rpe: number): number {
  const [low = 0, high = low] = reps
  const percentage = ModernizedRPEChart[Math.floor((low + high) / 2)]?.[rpe] ?? 0
  return Math.round(percentage * 100) / 10000
}

type GroupPlan = { reps: Reps; rpe: number; rest: number; progression?: Progression }

/** A set group; one without a progression is not performed, but keeps its values for the lifter to switch on. */
function setGroup(prefix: SetGroupPrefix, { reps, rpe, rest, progression }: GroupPlan): OrvaneSetGroup {
  const steps = PROGRESSIONS[progression ?? 'static']
  const fields: Partial<PrefixedSetGroupFields> = {
    IsUsed: progression !== undefined,
    LoadProgression: steps.load,
    RepProgression: NO_STEPS,
    Progression: progression ?? 'static',
    Protocol: progression === undefined ? 'na' : reps.length === 2 ? 'range' : 'rir',
    RpeProgression: steps.rpe,
    RirProgression: steps.rpe.map(step => (step === 0 ? 0 : -step)),
  }
  return {
    ...Object.fromEntries(Object.entries(fields).map(([name, value]) => [prefix + name, value])),
    reps: [...reps],
    rest: [rest],
    percentage: [fractionOfMax(reps, rpe)],
    rpe: [rpe],
    rir: [10 - rpe],
  }
}

function setGroups(work: GroupPlan, top: GroupPlan): SetGroupTemplate['volume'] {
  const harder = { ...work, rpe: Math.min(work.rpe + 2, 10), progression: undefined }
  return {
    orvaneIntermediateSets: setGroup('is', harder),
    orvaneTopSets: setGroup('ts', top),
    orvaneWorkSets: setGroup('ws', work),
    orvaneLastSets: setGroup('ls', { ...harder, reps: AS_MANY_AS_POSSIBLE }),
  }
}

/** Strength slots of these priorities are the heavy ones: they have a top set, and start a little easier. */
const TOP_SETS: Partial<Record<number, Pick<GroupPlan, 'rpe' | 'progression'>>> = {
  1: { rpe: 6, progression: 'add_intensity' },
  3: { rpe: 7, progression: 'intro_intensity' },
}

function volumeOf(letter: BlockLetter, version: number, type: SlotType): SetGroupTemplate['volume'] {
  const reps = WORK_REPS[letter]
  const effort = letter === 'P' ? 0 : 1
  const kind = getSlotKind(type)
  if (kind === 'lowerRep' || kind === 'higherRep') {
    const [rpe, rest] = kind === 'lowerRep' ? [7, 3] : [8, 2]
    const work: GroupPlan = { reps: reps[kind], rpe: rpe + effort, rest, progression: 'intro_intensity' }
    return setGroups(work, { ...work, progression: undefined })
  }

  const equippedReps = kind === 'supplement' && letter !== 'P' ? EQUIPPED_REPS[letter] : undefined
  const workReps = equippedReps ?? reps.strength[version - 1]!
  const top = TOP_SETS[getSlotPriority(type)]
  return setGroups(
    { reps: [workReps], rpe: (top ? 6 : 7) + effort, rest: 4, progression: 'intro_intensity' },
    { reps: [equippedReps ?? Math.max(workReps - 2, 1)], rpe: 6, rest: 4, ...top },
  )
}

const FOUR_WEEK_BLOCKS = (['W', 'H', 'S', 'P'] as const).flatMap(letter =>
  [1, 2, 3].map(version => ({ letter, version })),
)

/** Weeks in front of a block keep their whole code as the key, and train by the block that they lead into. */
const BLOCKS_BY_KEY: Readonly<Record<string, { letter: BlockLetter; version: number }>> = Object.fromEntries([
  ...FOUR_WEEK_BLOCKS.flatMap(block =>
    ['4', '4T1', '4T2'].map(weeks => [`${block.letter}${weeks}_${block.version}`, block]),
  ),
  ...['W', 'H', 'S'].map(letter => [`R${letter}1_1`, { letter, version: 1 }]),
])

/**
 * The set groups that a slot starts with, for each kind of block: the week's code without its week digit, such as
 * "P4_3", gives one row for each slot type.
 */
export const setGroupVolumeTemplates: Readonly<Record<string, readonly SetGroupTemplate[]>> = lazyTable(
  Object.keys(BLOCKS_BY_KEY),
  key => {
    const { letter, version } = BLOCKS_BY_KEY[key]!
    return slotTypes.map(type => ({ type, volume: volumeOf(letter, version, type) }))
  },
)

export function findSetGroupTemplate(weekCode: string, type: string): SetGroupTemplate | undefined {
  const key = weekCode.replace(/(\w\d+)\d_/, '$1_')
  return setGroupVolumeTemplates[key]?.find(row => row.type === type)
}

/**
 * A lift's heaviest session while peaking is one point of RPE harder than its slot asks for, so that its last single is
 * a heavy one. A session of one set is that single: where work sets aren't asked for, the top set comes first.
 */
export function peakSetGroups(volume: SetGroupTemplate['volume']): SetGroupTemplate['volume'] {
  const harder = (group: OrvaneSetGroup): OrvaneSetGroup => {
    const rpe = Math.min(group.rpe![0]! + 1, 10)
    return { ...group, rpe: [rpe], rir: [10 - rpe], percentage: [fractionOfMax(group.reps!, rpe)] }
  }
  return {
    orvaneIntermediateSets: harder(volume.orvaneIntermediateSets),
    orvaneTopSets: harder(volume.orvaneTopSets),
    orvaneWorkSets: { ...harder(volume.orvaneWorkSets), wsIsUsed: false },
    orvaneLastSets: harder(volume.orvaneLastSets),
  }
}
