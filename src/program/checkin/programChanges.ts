import type { ProgramModifier, WaitingCheckin } from '#/state/slices/endOfWeekSheet'

/** What a lifter asks to change at the end of a week. Only the answers that `programModifiers` names count. */
export type ProgramChanges = Pick<
  WaitingCheckin,
  'programModifiers' | 'newTrainingDays' | 'newWeaknesses' | 'newTechnique' | 'newPBFocuses'
>

export const getChanges = ({
  programModifiers,
  newTrainingDays,
  newWeaknesses,
  newTechnique,
  newPBFocuses,
}: ProgramChanges): ProgramChanges => ({
  programModifiers,
  newTrainingDays,
  newWeaknesses,
  newTechnique,
  newPBFocuses,
})

function joinChanges(earlier: ProgramChanges, later: ProgramChanges): ProgramChanges {
  const asked = later.programModifiers
  const isAsked = (name: ProgramModifier) => asked[name] || earlier.programModifiers[name]
  return {
    programModifiers: {
      trainingDays: isAsked('trainingDays'),
      weaknesses: isAsked('weaknesses'),
      technique: isAsked('technique'),
      pbFocus: isAsked('pbFocus'),
      program: isAsked('program'),
    },
    newTrainingDays: (asked.trainingDays ? later : earlier).newTrainingDays,
    newWeaknesses: (asked.weaknesses ? later : earlier).newWeaknesses,
    newTechnique: (asked.technique ? later : earlier).newTechnique,
    newPBFocuses: (asked.pbFocus ? later : earlier).newPBFocuses,
  }
}

/**
 * What is asked for in a new check-in, the last of these, and in those that still wait for the server. It goes with the new
 * one. Of two answers to one question the later counts.
 */
export function collectChanges(
  checkins: readonly (ProgramChanges & Pick<WaitingCheckin, 'withProgramModifications'>)[],
): ProgramChanges | undefined {
  const changes = checkins.filter(each => each.withProgramModifications).map(getChanges)
  return changes.length ? changes.reduce(joinChanges) : undefined
}
