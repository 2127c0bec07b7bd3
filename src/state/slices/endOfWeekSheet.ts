import type { UnknownAction } from '@reduxjs/toolkit'
import type { CompetitionLift, MainLift, ProgramWeek, TrainingDays } from '#/model/types'

export type ProgramModifier = 'trainingDays' | 'weaknesses' | 'technique' | 'pbFocus' | 'program'

type AccessoryGroup =
  | 'abs'
  | 'back'
  | 'biceps'
  | 'chest'
  | 'shoulders'
  | 'triceps'
  | 'calves'
  | 'glutes'
  | 'hamstrings'
  | 'quads'

interface PowerbuildingFocuses {
  plFocus?: number
  upperFocus?: number
  lowerFocus?: number
}

/** The week that is being checked in, and the lifter's answers. The empty text stands for "no week yet". */
interface CheckInAnswers {
  week: number | ''
  blockType: string
  blockVolume: unknown
  cycleID: number | ''
  programModifiers: Record<ProgramModifier, boolean>
  /** 1: very tough, 5: too easy. */
  mainLiftsReport: Record<MainLift, number>
  accessoriesReport: Record<AccessoryGroup, number>
  mindset: string
}

interface ProgramAnswers {
  newTechnique: Partial<Record<CompetitionLift, number>>
  newTrainingDays: Partial<TrainingDays>
  newWeaknesses: Partial<Record<CompetitionLift, number>>
  newPBFocuses: PowerbuildingFocuses
}

/** A check-in that the device has saved, until the server has done its part. */
export interface WaitingCheckin
  extends
    Pick<CheckInAnswers, 'blockVolume' | 'programModifiers' | 'accessoriesReport'>,
    ProgramAnswers,
    Pick<ProgramWeek, 'blockType' | 'cycleID'> {
  week: number
  /** That of the week's `checkIn`. */
  number: number
  /** Another program has no use for it. */
  programNumber: number
  /** How the week went, by lift: 1 very hard, 3 as planned, 5 too easy. */
  scores: Record<MainLift, number>
  withProgramModifications: boolean
}

export interface EndOfWeekSheetState extends CheckInAnswers, ProgramAnswers {
  /** The other values stand for a moment only, when a check-in has ended: listen for them in store middleware. */
  action: 'close_end_of_week_sheet' | 'end_of_week_complete' | 'end_of_block_complete' | 'check_in_postponed'
  /** In the order of their weeks. */
  waiting: readonly WaitingCheckin[]
  /** The complete week that the lifter has decided to check in anew, which clears what follows it. */
  weekToRepeat: number | null
}

export type EndOfWeekAction =
  | ({ type: 'END_OF_WEEK_MODIFICATION' } & CheckInAnswers)
  | { type: 'MODIFY_TECHNIQUE'; newTechnique: EndOfWeekSheetState['newTechnique'] }
  | { type: 'MODIFY_TRAINING_DAYS'; newTrainingDays: EndOfWeekSheetState['newTrainingDays'] }
  | { type: 'MODIFY_WEAKNESSES'; newWeaknesses: EndOfWeekSheetState['newWeaknesses'] }
  | { type: 'MODIFY_POWERBUILDING_PL_FOCUS'; plFocus: number }
  | { type: 'MODIFY_POWERBUILDING_UPPER_FOCUS'; upperFocus: number }
  | { type: 'MODIFY_POWERBUILDING_LOWER_FOCUS'; lowerFocus: number }
  | { type: 'FINISH_ENDOFWEEK_UPDATE' }
  | { type: 'FINISH_ENDOFBLOCK_UPDATE'; cycleID?: number }
  | { type: 'RESET_ENDOFWEEK' }
  /** The lifter does without the server for now. */
  | { type: 'POSTPONE_CHECKIN' }
  /** "Proceed" in the dialog that a complete week opens sends this; nothing else makes a second check-in of a week. */
  | { type: 'REPEAT_CHECKIN'; week: number }
  /** It brings the changes of all others that wait. */
  | { type: 'CHECKIN_SAVED'; checkin: WaitingCheckin }
  /** The server has done it, or nobody needs it any more. */
  | { type: 'CHECKIN_DONE'; checkin: WaitingCheckin }

const initialState: EndOfWeekSheetState = {
  action: 'close_end_of_week_sheet',
  week: '',
  blockType: '',
  blockVolume: '',
  cycleID: '',
  programModifiers: {
    trainingDays: false,
    weaknesses: false,
    technique: false,
    pbFocus: false,
    program: false,
  },
  newTechnique: {},
  newTrainingDays: {},
  newWeaknesses: {},
  newPBFocuses: {},
  mainLiftsReport: { squat: 3, bench: 3, deadlift: 3, upperPull: 3 },
  accessoriesReport: {
    abs: 3,
    back: 3,
    biceps: 3,
    chest: 3,
    shoulders: 3,
    triceps: 3,
    calves: 3,
    glutes: 3,
    hamstrings: 3,
    quads: 3,
  },
  mindset: '',
  waiting: [],
  weekToRepeat: null,
}

/** The end-of-week check-in in progress. */
export function endOfWeekSheet(state = initialState, unknownAction: UnknownAction): EndOfWeekSheetState {
  const action = unknownAction as EndOfWeekAction
  switch (action.type) {
    case 'END_OF_WEEK_MODIFICATION': {
      const { type, ...answers } = action
      return { ...state, ...answers }
    }
    case 'MODIFY_TECHNIQUE':
      return { ...state, newTechnique: action.newTechnique }
    case 'MODIFY_TRAINING_DAYS':
      return { ...state, newTrainingDays: action.newTrainingDays }
    case 'MODIFY_WEAKNESSES':
      return { ...state, newWeaknesses: action.newWeaknesses }
    case 'MODIFY_POWERBUILDING_PL_FOCUS':
    case 'MODIFY_POWERBUILDING_UPPER_FOCUS':
    case 'MODIFY_POWERBUILDING_LOWER_FOCUS': {
      const { type, ...focus } = action
      return { ...state, newPBFocuses: { ...state.newPBFocuses, ...focus } }
    }
    case 'FINISH_ENDOFWEEK_UPDATE':
      return { ...state, action: 'end_of_week_complete' }
    case 'FINISH_ENDOFBLOCK_UPDATE':
      return { ...state, action: 'end_of_block_complete', cycleID: action.cycleID ?? state.cycleID }
    case 'POSTPONE_CHECKIN':
      return { ...state, action: 'check_in_postponed' }
    case 'RESET_ENDOFWEEK':
      return { ...initialState, waiting: state.waiting }
    case 'REPEAT_CHECKIN':
      return { ...state, weekToRepeat: action.week }
    case 'CHECKIN_SAVED': {
      const others = state.waiting
        .filter(({ programNumber }) => programNumber === action.checkin.programNumber)
        .map(other => ({ ...other, withProgramModifications: false }))
      const waiting = [...others, action.checkin].sort((a, b) => a.week - b.week)
      return { ...state, waiting, weekToRepeat: null }
    }
    case 'CHECKIN_DONE':
      return { ...state, waiting: state.waiting.filter(each => each !== action.checkin) }
    default:
      return state
  }
}
