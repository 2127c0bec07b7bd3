import { findExercise } from '#/data/exercises/catalogue'
import { fitAccessories } from '#/engine/split/fitAccessories'
import { getDefaultAccessories } from '#/engine/split/olderAccessories'
import { getSplitStyle, LAYOUT_DAYS, type OlderWeekChoices } from '#/engine/split/olderWeek'
import type { ProgramDetails } from '#/model/detailsTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type { LiftMovementCode, ProgramDayLift, VolumeBlockType } from '#/model/types'
import { getLowerFocus, getUpperFocus } from './answers'
import { isTaken } from './lifts'
import { getPowerliftingFocus } from './olderVolume'

// The older engine's accessory work.

/** What each group trains, in turn through the week. */
// prettier-ignore
const EXERCISES: Partial<Record<LiftMovementCode, readonly string[]>> = {
  QD: ['QD33', 'QD36', 'QD35'],
  BK: ['LT204', 'LT18', 'LT191'],
  LT: ['LT204', 'LT18', 'LT191'],
  PC: ['PC38', 'HM15', 'PC208'],
  SH: ['SH86', 'SH307', 'SH214'],
  TR: ['TR230', 'TR90', 'TR301'],
  BI: ['BI162', 'BI161', 'BI165'],
  AB: ['AB154', 'AB158', 'AB156'],
  CH: ['BN54', 'BN57', 'BN55'],
  HM: ['HM300', 'HM15'],
  GL: ['DL26', 'PC300'],
  CF: ['CL0', 'CL1'],
}

interface Accessory {
  movement: LiftMovementCode
  sets: number
  /** Accessories of one day with the same value are done together. */
  accID?: string
  /** The lifter wants most of its muscle, or of the one that it is paired with. */
  isChosen?: boolean
}

const SETS = 3
const FEW_SETS = 2

/** Beginners grow from little, and who peaks needs their strength for the lifts. Light weeks have a set less. */
const getSets = ({ isLight, type }: AccessoryWeek, isBeginner: boolean): number =>
  (isBeginner || type === 'peaking' ? FEW_SETS : SETS) - (isLight ? 1 : 0)

/** Tires what the deadlift needs: the day before its heaviest session has another exercise of the group. */
const ROMANIAN_DEADLIFT = 'HM15'

/**
 * Gives each entry of the week the next exercise of its group, if the day doesn't have it yet. The next block
 * of the kind begins with another one. The day before the heaviest deadlift chooses first: what it can't have is left
 * to the others.
 */
function createLifts(
  week: readonly (readonly Accessory[])[],
  { taken, version, beforeDeadlift }: AccessoryWeek,
): ProgramDayLift[][] {
  const turns: Partial<Record<LiftMovementCode, number>> = {}
  const lifts: ProgramDayLift[][] = []
  const choosesFirst = (day: number) =>
    day === beforeDeadlift &&
    week[day]!.some(({ movement }) => EXERCISES[movement]!.includes(ROMANIAN_DEADLIFT))
  const days = [...week.keys()]
  for (const dayIndex of [...days.filter(choosesFirst), ...days.filter(day => !choosesFirst(day))]) {
    const today = [...(taken[dayIndex] ?? [])]
    if (choosesFirst(dayIndex)) today.push(ROMANIAN_DEADLIFT)
    lifts[dayIndex] = week[dayIndex]!.map(({ movement, sets, accID }, liftID): ProgramDayLift => {
      const exercises = EXERCISES[movement]!
      const turn = (turns[movement] ?? version - 1) % exercises.length
      const codes = [...exercises.slice(turn), ...exercises.slice(0, turn)]
      const code = codes.find(each => !isTaken(each, today)) ?? codes[0]!
      turns[movement] = exercises.indexOf(code) + 1
      today.push(code)
      const { exerciseShortcode, exerciseName } = findExercise(code)!
      return {
        liftID,
        ...(accID && { accID }),
        movement,
        isAccessory: true,
        sets,
        // Reps in reserve.
        intensity: [2, 3],
        exercise: {
          movement,
          exerciseShortcode,
          exerciseName,
          weakness: 0,
          category: movement,
          blockPreferenceExerciseShortcode: null,
        },
        volume: { HR: [10, 15], MR: [8, 12], LR: [6, 10], TUT: [30, 45] },
      }
    })
  }
  return lifts
}

/** Of a day. Far more than anybody trains. */
const MOST_ENTRIES = 100

/** The lifter's own layout for this kind of block, when there is one. They may want no accessories at all. */
function getCustomLayout({ volumeData, type, dayCount }: OlderWeekChoices): string[][] | undefined {
  const key = `${dayCount}Day${type[0]!.toUpperCase()}${type.slice(1)}`
  const layout = volumeData?.customAccessoryFrequency?.[key] as Record<string, unknown> | null | undefined
  if (!layout) return undefined
  return LAYOUT_DAYS.map(day => {
    const entries = layout[day]
    return Array.isArray(entries) ? entries.slice(0, MOST_ENTRIES).map(String) : []
  })
}

interface AccessoryWeek {
  type: VolumeBlockType
  /** Counts the blocks of this kind. */
  version: number
  isLight: boolean
  /** Shortcodes of the main lifts of each training day. */
  taken: readonly (readonly string[])[]
  /** Their movements. */
  movements: readonly (readonly (string | undefined)[])[]
  /** Sets of the main lifts of each training day. */
  mainSets: readonly number[]
  /** The training day right in front of the heaviest deadlift. */
  beforeDeadlift?: number
}

const countSets = (accessories: readonly Accessory[]): number =>
  accessories.reduce((sum, { sets }) => sum + sets, 0)

/** The week's accessories, with no more sets than fit beside the main lifts. Chosen muscles give way last. */
const fitWeek = (week: readonly (readonly Accessory[])[], { mainSets }: AccessoryWeek): Accessory[][] =>
  week.map((day, index) => {
    const fitted = day.map(accessory => ({ ...accessory }))
    const chosen = fitted.filter(({ isChosen }) => isChosen)
    for (const group of [fitted.filter(({ isChosen }) => !isChosen), chosen]) {
      const others = mainSets[index]! + countSets(fitted) - countSets(group)
      const sets = fitAccessories(
        others,
        group.map(accessory => accessory.sets),
      )
      group.forEach((accessory, place) => (accessory.sets = sets[place]!))
    }
    return fitted
  })

export function planPowerliftingAccessories(
  week: AccessoryWeek,
  { userBioData }: ProgramDetails,
  choices: OlderWeekChoices,
): ProgramDayLift[][] {
  const layout = getCustomLayout(choices) ?? getDefaultAccessories(choices) ?? []
  const sets = getSets(week, userBioData.trainingHistory === 0)
  const movements = layout
    .slice(0, choices.dayCount)
    .map(day =>
      day
        .map(entry => entry.split(' ')[0] as LiftMovementCode)
        .filter(movement => Object.hasOwn(EXERCISES, movement)),
    )
  // Who benches three times a week needs their back to keep up.
  const backDays = movements.flat().filter(movement => movement === 'BK').length
  const moreForTheBack = Math.max(3 - backDays, 0)
  const accessories = movements.map(day =>
    day.map(movement => ({ movement, sets: movement === 'BK' ? sets + moreForTheBack : sets })),
  )
  return createLifts(fitWeek(accessories, week), week)
}

/** Muscles that don't get in each other's way are done together: the first of one half with the first of the other. */
const HALVES = {
  lower: ['QD', 'HM', 'GL', 'CF', 'AB'],
  upper: ['LT', 'CH', 'SH', 'BI', 'TR'],
} satisfies Record<string, readonly LiftMovementCode[]>
type Half = keyof typeof HALVES

/** Of a week that is split into upper and lower days; some days have both. */
function findHalf(movements: readonly (string | undefined)[]): Half | undefined {
  const isLower = movements.map(movement => movement === 'SQ' || movement === 'DL')
  if (!isLower.includes(true)) return 'upper'
  return isLower.includes(false) ? undefined : 'lower'
}

/** Gives one pair after the other, of the day's half if it has one. Chosen muscles come first. */
function createTurns(chosen: readonly LiftMovementCode[]): (half?: Half) => readonly LiftMovementCode[] {
  const turns = { both: 0, lower: 0, upper: 0 }
  const order = (muscles: readonly LiftMovementCode[]) =>
    muscles.toSorted((a, b) => Number(chosen.includes(b)) - Number(chosen.includes(a)))
  const halves = { lower: order(HALVES.lower), upper: order(HALVES.upper) }
  const take = (half: Half, turn: number) => halves[half][turn % halves[half].length]!
  return half => {
    if (half) return [take(half, turns[half]++), take(half, turns[half]++)]
    const turn = turns.both++
    return [take('lower', turn), take('upper', turn)]
  }
}

/** By how much of a bodybuilder the lifter is. */
const PAIRS_A_DAY = [2, 2, 3, 3, 4]
const MOST_PAIRS_A_DAY = 4

/** A main lift takes as long as two pairs: days with many of them leave the accessories to the others. */
function sharePairs(mainLifts: readonly number[], pairsADay: number): number[] {
  const pairs = mainLifts.map(() => pairsADay)
  for (;;) {
    const work = pairs.map((count, day) => (count ? count + 2 * mainLifts[day]! : 0))
    const [most, least] = [Math.max(...work), Math.min(...work.filter(Boolean))]
    if (most - least < 2) return pairs.map(count => Math.min(count, MOST_PAIRS_A_DAY))
    pairs[work.indexOf(most)]!--
    pairs[work.indexOf(least)]!++
  }
}

/** Upper and lower days share the accessories evenly, however many there are of each. */
function sharePairsByHalf(
  mainLifts: readonly number[],
  pairsADay: number,
  halves: readonly (Half | undefined)[],
): number[] {
  if (!halves.length || halves.includes(undefined)) return sharePairs(mainLifts, Math.ceil(pairsADay))
  const shareHalf = (half: Half) => {
    const own = mainLifts.filter((_, day) => halves[day] === half)
    const share = Math.round((pairsADay * mainLifts.length) / 2 / own.length)
    return sharePairs(own, Math.min(share, MOST_PAIRS_A_DAY))
  }
  const pairs = { lower: shareHalf('lower'), upper: shareHalf('upper') }
  return halves.map(half => pairs[half!].shift()!)
}

/** Of a muscle. What it does beyond them it doesn't recover from. */
const MOST_WEEKLY_SETS = 12

/** Takes sets from the muscles that have too many, the longest and latest accessories first. */
function limitWeek(week: readonly (readonly Accessory[])[]): void {
  for (const muscle of [...HALVES.lower, ...HALVES.upper]) {
    const own = week.flat().filter(({ movement }) => movement === muscle)
    let extra = countSets(own) - MOST_WEEKLY_SETS
    while (extra-- > 0) {
      const longest = own.reduce((found, each) => (each.sets >= found.sets ? each : found))
      if (longest.sets <= FEW_SETS) break
      longest.sets--
    }
  }
}

/** Muscle groups that don't get in each other's way, in turn through the week. */
function planPairs(
  mainLifts: readonly number[],
  usualSets: number,
  { userProgramData }: ProgramDetails,
  share = 1,
  halves: readonly (Half | undefined)[] = [],
): Accessory[][] {
  const chosen: LiftMovementCode[] = [getUpperFocus(userProgramData), getLowerFocus(userProgramData)]
  const pairsADay = share * PAIRS_A_DAY[getPowerliftingFocus(userProgramData)]!
  const takePair = createTurns(chosen)
  const counts = sharePairsByHalf(mainLifts, pairsADay, halves)
  const planDay = (day: number) =>
    Array.from({ length: counts[day]! }, (_, index) => {
      const pair = takePair(halves[day])
      const isChosen = pair.some(movement => chosen.includes(movement))
      const sets = usualSets + (isChosen && usualSets === SETS ? 1 : 0)
      return pair.map((movement): Accessory => ({ movement, sets, accID: String(index + 1), isChosen }))
    }).flat()
  // Where few accessories stand they have the most sets: from there the turns go backwards, the chosen muscles first.
  const shortest = counts.indexOf(Math.min(...counts.filter(Boolean)))
  const week: Accessory[][] = []
  for (const turn of counts.keys()) {
    const day = (shortest - turn + counts.length) % counts.length
    week[day] = planDay(day)
  }
  limitWeek(week)
  return week
}

export const planPowerbuildingAccessories = (
  week: AccessoryWeek,
  details: ProgramDetails,
  choices: OlderWeekChoices,
): ProgramDayLift[][] => {
  const mainLifts = week.taken.map(codes => codes.length)
  const halves = getSplitStyle(choices) === 1 ? week.movements.map(findHalf) : []
  const sets = getSets(week, details.userBioData.trainingHistory === 0)
  return createLifts(
    fitWeek(planPairs(mainLifts, sets, details, week.type === 'peaking' ? 0.5 : 1, halves), week),
    week,
  )
}

const GROUP_NAMES: Partial<Record<LiftMovementCode, string>> = {
  AB: 'Abs',
  BI: 'Biceps',
  CF: 'Calves',
  CH: 'Chest',
  GL: 'Glutes',
  HM: 'Hamstrings',
  LT: 'Lats',
  QD: 'Quads',
  SH: 'Shoulders',
  TR: 'Triceps',
}

/** The weekly sets of each muscle group in a powerbuilding program, under the names that lifters read. */
export function getAccessoryVolume(details: ProgramDetails): Record<string, number> {
  const anyWeek = sortTrainingDays(details.userProgramData.trainingDays).map(() => 0)
  const volume: Record<string, number> = {}
  for (const { movement, sets } of planPairs(anyWeek, SETS, details).flat()) {
    const name = GROUP_NAMES[movement]!
    volume[name] = (volume[name] ?? 0) + sets
  }
  return volume
}
