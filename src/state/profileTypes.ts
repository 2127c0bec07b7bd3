import type { StoredDate } from '#/model/dates'
import type { Timestamp } from './firebase/client'

export type ThemeChoice = 'light' | 'dark' | 'system'
type WarmupStyle = 'Use Higher Reps' | 'Standard' | 'Use Lower Reps'

/** The document `users/{uid}`. Any field can be missing; everything is written by merges. */
export interface UserProfile {
  // Account and sign-up
  name?: string
  /** Missing counts as "user"; "admin" is given outside the app. */
  role?: 'user' | 'admin'
  isSignUpComplete?: boolean
  isPostSignUpComplete?: boolean
  lastSeen?: StoredDate
  terms?: boolean
  shareData?: boolean
  marketing?: boolean
  /** Written by the back end when it has made a program. */
  currentProgram?: 'powerlifting' | 'powerbuilding' | 'equipped' | null

  // Position in the program
  /** From 1. */
  currentWeek?: number
  /** From 0. */
  currentBlock?: number
  /** Tells the sessions of one program from those of the next; missing counts as 0. */
  currentMacrocycleNumber?: number
  programVersion?: 'PL1' | 'PB2'
  activeWorkout?: { week: number; day: number } | null
  hasAllBlockPreferences?: boolean

  // Body and preferences
  /** Legacy screens write the unit as 1 (kilograms) or 0. */
  bodyweight?: { value?: number; units?: 'kg' | 'lb' | 0 | 1 }
  height?: { value?: number; units?: 'cm' | 'in' | 0 | 1 }
  genderIndex?: 0 | 1
  birthday?: StoredDate
  /** 0 pounds and inches, 1 kilograms and centimetres. */
  units?: 0 | 1 | 'kg'
  warmups?: { units?: 'kg' | 'lb'; maxWarmupReps?: number; warmupStyle?: WarmupStyle }
  /** How many pairs of each special plate the user owns, as text. */
  specialtyPlates?: Partial<Record<'100 lb' | '55 lb' | '35 lb' | '50 kg', string>>
  /** Six shortcodes, empty texts for empty places. */
  favoriteCardExercises?: string[]
  /** Unit of the analytics charts: 0 pounds, else kilograms. */
  profileUnitSelectionPreference?: number
  persistentNotes?: { text: string; timestamp: Timestamp }
  /** An image in base64. */
  photo?: string
  theme?: ThemeChoice
  TrainingPageHeaderPreference?: { weekDisplayMode?: 'weekCount' | 'weeksOut' | 'dateRange' }
}
