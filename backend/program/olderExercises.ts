import { exerciseData, findExercise } from '#/data/exercises/catalogue'
import type { OlderMovement } from '#/engine/split/olderWeek'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { ExerciseDataEntry } from '#/model/exerciseTypes'
import type { OlderSlotType } from '#/model/types'
import { getLifts } from './answers'
import { isTaken } from './lifts'

/** For slots that the catalogue has no exercise for. */
const EXERCISES: Readonly<Record<OlderMovement, Partial<Record<OlderSlotType, string>>>> = {
  SQ: { A: 'SQ0', B: 'SQ3', C: 'SQ5', D: 'SQ11', E: 'SQ1', L: 'PC38', M: 'SQ1' },
  BN: { A: 'BN0', B: 'BN47', C: 'BN52', D: 'BN310', E: 'BN54', L: 'TR90', M: 'BN54' },
  DL: { A: 'DL0', B: 'DL126', C: 'DL118', D: 'DL14', E: 'DL150', L: 'PC38', M: 'HM15' },
  UP: { A: 'DL21', B: 'LT18', C: 'LT193' },
}

/** Block pulls and deficit deadlifts in the lifter's own stance. */
const SUMO_VARIATIONS: Readonly<Record<string, string>> = { DL126: 'DL137', DL118: 'DL132' }

/** What the competition deadlift is called beside the other stance: conventional, then sumo. */
const STANCES = ['DL102', 'DL101']

/** Few beginners can pull up their own weight for sets, let alone more: they pull down as much as they can. */
const PULLDOWNS: Readonly<Record<string, string>> = { LT193: 'LT191', LT194: 'LT191' }

let exercisesBySlot: Map<string, ExerciseDataEntry> | undefined

/** The catalogue names the slots that an exercise is best for; the first exercise of a slot counts. */
function findBestExercise(slot: string) {
  if (!exercisesBySlot) {
    exercisesBySlot = new Map()
    for (const exercise of exerciseData.toReversed())
      for (const code of [...exercise.optimalCategories, ...exercise.pbOptimalCategories])
        exercisesBySlot.set(code, exercise)
  }
  return exercisesBySlot.get(slot)
}

interface SlotOfLift {
  movement: OlderMovement
  type: OlderSlotType
  /** The slot's code in the catalogue. */
  category: string
  isPeaking: boolean
}

/** The slot's best exercise that the day doesn't have yet: two sessions of a lift may fall on one day. */
export function chooseOlderExercise(
  { movement, type, category, isPeaking }: SlotOfLift,
  taken: readonly string[],
  details: ProgramDetails,
): ExerciseDataEntry {
  const { A: first, ...others } = EXERCISES[movement]
  const wantsLessVariation = details.userBioData.compPreference === 1
  // A lift gets better by practice, and its sets tell the lifter's present max: each week has it.
  const isPractice =
    type === 'A' ||
    type === 'T' ||
    (type === 'B' && wantsLessVariation) ||
    (isPeaking && (type === 'D' || type === 'E'))
  const isCompetitionLift = isPractice && movement !== 'UP'
  const isBeginner = details.userBioData.trainingHistory === 0
  const isSumo = movement === 'DL' && getLifts(details).deadlift.style === 1
  const codes = [EXERCISES[movement][type], ...Object.values(others)]
  const candidates = [
    isCompetitionLift ? first : undefined,
    findBestExercise(category)?.exerciseShortcode,
    ...codes.map(code => (isSumo && SUMO_VARIATIONS[code ?? '']) || code),
  ]
    .filter(code => code !== undefined)
    .map(code => (code === STANCES[isSumo ? 1 : 0] ? 'DL0' : code))
    .map(code => (isBeginner && PULLDOWNS[code]) || code)
  return findExercise(candidates.find(code => !isTaken(code, taken)) ?? candidates[0])!
}
