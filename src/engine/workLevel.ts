import type { ProgramDetails } from '#/model/detailsTypes'

/** How much work the lifter takes: 0 little, 1 normal, 2 much. Open questions count as an average answer. */
export function getWorkLevel({ userBioData }: Pick<ProgramDetails, 'userBioData'>): number {
  const { historicWorkload, historicRecovery, sleep, lifeStress } = userBioData
  const score = (historicWorkload ?? 2) + (historicRecovery ?? 2) + 2 * (sleep ?? 1) - (lifeStress ?? 2)
  if (score < 4) return 0
  return score >= 8 ? 2 : 1
}
