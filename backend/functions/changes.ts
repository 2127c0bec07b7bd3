/*
 * Reads a lifter's new answers from a payload, applies them to a program and turns them into
 * writes. `readChanges` checks the answers and collects them in partial maps, `changeProgram` lays
 * these over the details and has the volume landmarks follow, and `storeChanges` writes both.
 * Moved training days depend on the program they are read for, so answers for another program have
 * to be read again with its details.
 */
import type { LiftData, ProgramDetails, UserProgramData } from '#/model/detailsTypes'
import { createTrainingDays, moveTraining, sortTrainingDays } from '#/model/trainingDays'
import type { CompetitionLift, TrainingDays } from '#/model/types'
import { followChanges } from '../program/adjustVolume'
import { invalid, isRecord } from './payload'
import { pathOf } from './programDocuments'
import type { StoredProgram } from './storedProgram'
import type { Fields, FunctionContext, FunctionWrite } from './types'

// What lifters change about their program at the end of a week.

const LIFTS = ['squat', 'bench', 'deadlift'] as const

type LiftCounts = Readonly<Record<CompetitionLift, number>>
/**
 * How many answers each question has: a squat style is 0 or 1, a bench style 0 to 2.
 */
const STYLE_COUNTS: LiftCounts = { squat: 2, bench: 3, deadlift: 2 }
const WEAKNESS_COUNTS: LiftCounts = { squat: 3, bench: 3, deadlift: 3 }

const readMap = (payload: Fields, name: string): Fields => {
  const map = payload[name]
  if (!isRecord(map)) throw invalid(name)
  return map
}

/** One of the answers to a question, from 0. */
function readChoice(choice: unknown, answerCount: number, name: string): number {
  // `isInteger` also turns away NaN and fractions, so the result can serve as an index below
  // `answerCount`.
  if (typeof choice !== 'number' || !Number.isInteger(choice) || choice < 0 || choice >= answerCount)
    throw invalid(name)
  return choice
}

function readTrainingDays(payload: Fields) {
  const chosen = sortTrainingDays(readMap(payload, 'newTrainingDays') as Partial<TrainingDays>)
  // Checked before the days are created, so that the count stored beside them is from 3 to 6, too.
  if (chosen.length < 3 || chosen.length > 6) throw invalid('newTrainingDays')
  return {
    trainingDays: createTrainingDays(...chosen.map(([day]) => day)),
    trainingDaysPerWeek: chosen.length,
  }
}

function readFocus(payload: Fields) {
  const { plFocus, upperFocus, lowerFocus } = readMap(payload, 'newPBFocuses')
  // 1 to 5 become 0 to 4, and a 0 becomes -1, which `readChoice` rejects. Anything but a number
  // goes on as it is and fails there under its own name.
  return {
    // Here the app counts from 1.
    plFocus: readChoice(typeof plFocus === 'number' ? plFocus - 1 : plFocus, 5, 'plFocus'),
    upperFocus: readChoice(upperFocus, 5, 'upperFocus'),
    lowerFocus: readChoice(lowerFocus, 4, 'lowerFocus'),
  }
}

interface Changes {
  userLiftingData: Partial<Record<CompetitionLift, Partial<LiftData>>>
  userProgramData: Partial<UserProgramData>
}

/** Only what `programModifiers` names counts: other answers may be left over from an earlier week. */
export function readChanges(payload: Fields, { userProgramData }: ProgramDetails): Changes {
  const modifiers = readMap(payload, 'programModifiers')
  const userLiftingData: Changes['userLiftingData'] = {}
  // All three lifts need a valid answer, or the whole payload is rejected. Spreading the lift's
  // entry keeps the style when the weakness is read after it.
  const readLifts = (name: string, field: 'style' | 'weakness', counts: LiftCounts) => {
    const choices = readMap(payload, name)
    for (const lift of LIFTS) {
      const choice = readChoice(choices[lift], counts[lift], name)
      userLiftingData[lift] = { ...userLiftingData[lift], [field]: choice }
    }
  }
  if (modifiers.technique === true) readLifts('newTechnique', 'style', STYLE_COUNTS)
  if (modifiers.weaknesses === true) readLifts('newWeaknesses', 'weakness', WEAKNESS_COUNTS)
  // Spreading `false` adds no key. That matters beyond this function: `storeChanges` skips maps
  // without keys, and `endOfWeekMods` rebuilds whole days as soon as `userProgramData` has one.
  return {
    userLiftingData,
    userProgramData: {
      ...(modifiers.trainingDays === true && moveTraining(userProgramData, readTrainingDays(payload))),
      ...(modifiers.pbFocus === true && { powerbuilding: readFocus(payload) }),
    },
  }
}

/** The program with the lifter's new answers, and with the landmarks that follow from them. */
export function changeProgram(program: StoredProgram, changes: Changes): StoredProgram {
  const { userBioData, userLiftingData, userProgramData } = program.details
  // Merged lift by lift, since spreading the changes over the whole map would leave a lift with
  // nothing but its new style or weakness.
  const lifts = LIFTS.map(lift => [lift, { ...userLiftingData[lift], ...changes.userLiftingData[lift] }])
  const details: ProgramDetails = {
    userBioData,
    userLiftingData: { ...userLiftingData, ...Object.fromEntries(lifts) },
    userProgramData: { ...userProgramData, ...changes.userProgramData },
  }
  return { ...program, details, volumeData: followChanges(program.details, details, program.volumeData) }
}

/**
 * Expects the program that `changeProgram` returned: its `volumeData` is written whole, while of
 * the details only the changes are merged.
 */
export function storeChanges(
  context: FunctionContext,
  changes: Changes,
  { volumeData }: StoredProgram,
): FunctionWrite[] {
  // Merging an empty map would empty the stored one.
  const changed = Object.entries(changes).filter(([, part]) => Object.keys(part as object).length > 0)
  if (!changed.length) return []
  return [
    { path: pathOf(context, 'program/programDetails'), merge: Object.fromEntries(changed) },
    { path: pathOf(context, 'program/volumeData'), set: { ...volumeData } },
  ]
}
