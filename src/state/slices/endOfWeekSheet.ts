import type { UnknownAction } from '@reduxjs/toolkit'
import type { CompetitionLift, MainLift, TrainingDays } from '#/model/types'

export type ProgramModifier = 'trainingDays' | 'weaknesses' | 'technique' | 'pbFocus' | 'program'

export type AccessoryGroup =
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

export interface PowerbuildingFocuses {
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

export interface EndOfWeekSheetState extends CheckInAnswers {
  /** The two other values stand for a moment only, when a check-in has ended: listen for them in store middleware. */
  action: 'close_end_of_week_sheet' | 'end_of_week_complete' | 'end_of_block_complete'
  newTechnique: Partial<Record<CompetitionLift, number>>
  newTrainingDays: Partial<TrainingDays>
  newWeaknesses: Partial<Record<CompetitionLift, number>>
  newPBFocuses: PowerbuildingFocuses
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
  | { type: 'FINISH_ENDOFBLOCK_UPDATE' }
  | { type: 'RESET_ENDOFWEEK' }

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
      return { ...state, action: 'end_of_block_complete' }
    case 'RESET_ENDOFWEEK':
      return initialState
    default:
      return state
  }
}
