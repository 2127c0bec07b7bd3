/*
 * Turns one of three goals into a set of questionnaire answers. The goal picks a preset, whose
 * values are spread over the personal and the program answers; the rest, lifts included, is the
 * same for each goal. The result is partial and is meant to be laid over a complete set of
 * answers.
 */
import type { LiftData, UserBioData, UserProgramData } from '#/model/detailsTypes'
import { createPowerbuildingFocus } from '#/model/detailsDefaults'
import type { CompetitionLift } from '#/model/types'

interface Preset {
  repPreference: number
  historicWorkload: number
  historicRecovery: number
  sleep: number
  intensity: number
  program: 'powerlifting' | 'powerbuilding'
}

/**
 * `satisfies` checks each preset but keeps the three keys as literal types, from which `goal` gets
 * its permitted values.
 */
const presets = {
  strength: {
    repPreference: 0,
    historicWorkload: 2,
    historicRecovery: 2,
    sleep: 1,
    intensity: 2,
    program: 'powerlifting',
  },
  muscle: {
    repPreference: 0,
    historicWorkload: 3,
    historicRecovery: 3,
    sleep: 2,
    intensity: 1,
    program: 'powerbuilding',
  },
  tone: {
    repPreference: 1,
    historicWorkload: 3,
    historicRecovery: 3,
    sleep: 2,
    intensity: 0,
    program: 'powerbuilding',
  },
} satisfies Record<string, Preset>

interface QuickStartAnswers {
  userBioData: Partial<UserBioData>
  userLiftingData: Record<CompetitionLift, Omit<LiftData, 'class'>>
  userProgramData: Partial<UserProgramData>
}

/** Answers for a lifter who wants to start without questions. */
export function quickStartAnswers(goal: keyof typeof presets): QuickStartAnswers {
  // Whatever isn't named here lands in `bio` and so in `userBioData`; a new program field in a
  // preset must be taken out here as well. 'tone' gives `repPreference` 1 and `sleep` 2 to the
  // personal answers, and intensity 0 with `programIndex` 1 to the program.
  const { intensity, program, ...bio }: Preset = presets[goal]
  return {
    userBioData: {
      ...bio,
      deloadPreference: 1,
      blockLengthPreference: 0,
      blockOrDUPPreference: 0,
      compPreference: 0,
      trainingHistory: 0,
      lifeStress: 0,
    },
    userLiftingData: {
      squat: { style: 0, max: 0, weakness: 1 },
      bench: { style: 0, max: 0, weakness: 2 },
      deadlift: { style: 0, max: 0, weakness: 0 },
    },
    userProgramData: {
      frequencyPreferencePowerlifting: 0,
      frequencyPreferencePowerbuilding: 0,
      intensity,
      program,
      programIndex: program === 'powerlifting' ? 0 : 1,
      bridgeBlocksYN: 0,
      periodizationYN: 0,
      powerbuilding: createPowerbuildingFocus(),
    },
  }
}
