/*
 * Decides which sets of a card get a header and writes its title and lines. getSetHeader goes by
 * position: the first set is handed to getFirstHeader, which chooses by exercise type, and later
 * sets get a header only where a new group begins. The builders share getPieces for the reps, unit
 * and side and put their lines together with join. Undefined means that no header is shown.
 */
import type { LiftKind } from '#/engine/older/liftKinds'
import type { SetValue } from '#/engine/older/setValue'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { formatRange } from '#/model/numberLists'
import type { ProgramDayLift } from '#/model/types'

// What stands above a group of the older engine's sets.

interface SetHeaderContent {
  title?: string
  lines: string[]
}

export interface SetHeaderInput {
  sets: readonly SetValue[]
  /** Position of the set that the header stands above. */
  index: number
  lift: Pick<
    ProgramDayLift,
    'amrap' | 'totalReps' | 'restTime' | 'repsPerSet' | 'time' | 'timing' | 'intensity'
  >
  exerciseType: LiftKind
  exerciseDetails: Pick<ExerciseSettings, 'style' | 'primaryCategory'>
}

/**
 * Leaves out undefined, false and empty pieces but keeps 0, so callers can pass conditions
 * straight in: 3, 'sets', 'x', 8, false becomes "3 sets x 8".
 */
const join = (...pieces: (string | number | undefined | false)[]) =>
  pieces.filter(piece => piece || piece === 0).join(' ')

const range = (values: readonly number[] | undefined) => values && formatRange(values)

/**
 * A first rep count of -1 marks a set without a fixed number, which is written as AMRAP.
 */
const isOpen = ({ reps }: SetValue) => reps[0] === -1

/**
 * Needs an index that lies within the sets; getSetHeader returns early for others.
 */
function getPieces({ sets, index, exerciseDetails }: SetHeaderInput) {
  const set = sets[index]!
  return {
    set,
    reps: isOpen(set) ? 'AMRAP' : range(set.reps),
    unit: exerciseDetails.style === 'TUT' ? 'seconds' : 'reps',
    side: set.isPerSide && 'per side',
  }
}

function topSet(input: SetHeaderInput, isAmrap: boolean): SetHeaderContent {
  const { set, reps, unit, side } = getPieces(input)
  // For a set counted in reps, a plus takes the place of the unit: 5 reps give "1 set x 5 +". An
  // open set gets neither, as AMRAP already says it.
  const counted = unit === 'reps' && isAmrap ? '+' : unit
  const word = set.reps[0] === 1 ? 'rep' : !isOpen(set) && counted
  return { title: 'Top Set', lines: [join('1 set x', reps, word, side)] }
}

function straightSets(input: SetHeaderInput, hasOwnAmrap: boolean, isTopAmrap: boolean): SetHeaderContent {
  const { set, reps, unit, side } = getPieces(input)
  const isTop = isTopAmrap && set.set === 1
  // The set's own range comes first. Without one, all sets are counted except an AMRAP set under
  // its own header, so 4 sets give 3. A top AMRAP set stands for itself alone.
  const count = isTop ? 1 : (range(set.setRange) ?? input.sets.length - (hasOwnAmrap ? 1 : 0))
  const word = unit === 'seconds' ? unit : isTop ? '+' : !isOpen(set) && unit
  // The count may be a number or a formatted range, hence the comparison as text.
  return { lines: [join(count, String(count) === '1' ? 'set' : 'sets', 'x', reps, word, side)] }
}

function dropSets(input: SetHeaderInput): SetHeaderContent {
  const { reps, unit, side } = getPieces(input)
  // Counts the drop sets of the whole card, not just those from this position on.
  const count = input.sets.filter(({ type }) => type === 'dropSet').length
  return { title: 'Drop Sets', lines: [join(count, count > 1 ? 'sets' : 'set', 'x', reps, unit, side)] }
}

function bridgeLift(input: SetHeaderInput): SetHeaderContent {
  const { reps, unit, side } = getPieces(input)
  const { totalReps, restTime } = input.lift
  const lines = [join(totalReps, 'total reps', side), join(reps, unit, 'per set')]
  // A rest time of 0 or none at all leaves out the third line.
  return { title: 'Main Lift', lines: restTime ? [...lines, `${restTime} seconds rest`] : lines }
}

function bridgeAccessory(input: SetHeaderInput): SetHeaderContent {
  const { reps, unit, side } = getPieces(input)
  const perSet = join(range(input.lift.repsPerSet), unit, 'per set')
  return { title: 'Accessory', lines: [join(reps, 'total', unit, side), perSet] }
}

function special(input: SetHeaderInput): SetHeaderContent | undefined {
  const { set, reps, unit, side } = getPieces(input)
  const { time, timing, intensity } = input.lift
  const count = input.sets.length
  // Any other category returns undefined, on which getFirstHeader relies to fall back to a regular
  // main lift.
  switch (input.exerciseDetails.primaryCategory) {
    case 'CE':
      return {
        title: 'Carrying Exercise',
        lines: [join(reps, 'yards', side), join(count, 'x', time, 'min', timing)],
      }
    case 'JP': {
      // Intensity may be a list, of which the first entry counts, or a single value: 0.35 gives
      // 35, and a missing one gives 0.
      const percent = Math.round(100 * Number(Array.isArray(intensity) ? intensity[0] : (intensity ?? 0)))
      return { title: 'Jumping Exercise', lines: [join(count, 'x', reps, side, `(${percent}% of max)`)] }
    }
    case 'AB':
      return { title: 'Accessory', lines: [join(range(set.setRange), 'sets'), join(reps, unit, side)] }
    default:
      return undefined
  }
}

function getFirstHeader(input: SetHeaderInput): SetHeaderContent | undefined {
  const { lift, sets, exerciseType } = input
  // A missing value and the text 'None' both mean no AMRAP.
  const hasAmrap = !!lift.amrap && lift.amrap !== 'None'
  const isTopAmrap = lift.amrap === 'firstSet'
  const type = sets[0]!.type
  const straight = () => straightSets(input, hasAmrap, isTopAmrap)
  switch (exerciseType) {
    case 'bridgeMainLift':
      return bridgeLift(input)
    case 'bridgeAccessory':
      return bridgeAccessory(input)
    case 'specialBridgeMovement':
      // Calls itself once at most, because the type passed on never leads back to this case.
      return special(input) ?? getFirstHeader({ ...input, exerciseType: 'regularMainLift' })
    case 'regularAccessory':
      return straight()
    case 'regularMainLift':
      return type === 'topSet' || type === 'benchmarkSet' ? topSet(input, isTopAmrap) : straight()
    case 'setProgram':
      if (type === 'straightSets') return straight()
      // A program that opens with a drop set shows nothing above it.
      return type === 'dropSet' ? undefined : topSet(input, hasAmrap)
  }
}

/** Nothing above a set that belongs to the group before it. */
export function getSetHeader(input: SetHeaderInput): SetHeaderContent | undefined {
  const { sets, index, lift, exerciseType } = input
  const set = sets[index]
  if (!set) return undefined
  if (index === 0) return getFirstHeader(input)
  // The AMRAP set had the first header to itself, so the straight sets begin here, and the count
  // leaves it out. This check wins over the ones below.
  if (index === 1 && lift.amrap === 'firstSet') return straightSets(input, true, false)
  if (index === 1 && set.type === 'benchmarkSet') return topSet(input, false)
  if (exerciseType === 'regularMainLift' || exerciseType === 'setProgram') {
    // Drop sets may start at position 1 or 2, after one or two benchmark sets. Further drop sets
    // follow a drop set and so get no second header.
    const followsBenchmark = sets[index - 1]!.type === 'benchmarkSet' && set.type === 'dropSet'
    if ((index <= 2 && followsBenchmark) || (index === 1 && set.hasDrop)) return dropSets(input)
  }
  // Only reached by a last set that has not already opened another group above.
  return index === sets.length - 1 && lift.amrap === 'lastSet' ? topSet(input, true) : undefined
}
