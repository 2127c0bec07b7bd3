/*
 * Adds up the present squat, bench and deadlift maxes and turns the total into DOTS and Wilks
 * scores for the lifter's sex and bodyweight.
 */
import { calculateDOTSScore, calculateWilksScore } from '#/engine/split/strength'
import { selectProgram } from '#/program/documents/programDocuments'
import { selectPresentLifts } from '#/program/exercises/competitionMaxes'
import { useTypedSelector } from '#/state/store'

/** How strong the lifter is beside others of their weight, by their present maxes. */
export function useDotsScore(): { DOTSScore: number; wilksScore: number; sex: 'male' | 'female' } {
  const { userBioData } = useTypedSelector(selectProgram).programDetails ?? {}
  const { squat, bench, deadlift } = useTypedSelector(selectPresentLifts) ?? {}
  // Any index but 0, a missing one included, counts as female.
  const sex = userBioData?.genderIndex === 0 ? 'male' : 'female'
  // A lift without a max adds 0, so the total may cover fewer than three lifts.
  const total = (squat?.max ?? 0) + (bench?.max ?? 0) + (deadlift?.max ?? 0)
  const bodyweight = userBioData?.bodyweight ?? 0
  return {
    DOTSScore: calculateDOTSScore(sex, total, bodyweight),
    wilksScore: calculateWilksScore(sex, total, bodyweight),
    sex,
  }
}
