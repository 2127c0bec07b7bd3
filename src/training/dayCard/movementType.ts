import type { ProgramDayLift } from '#/model/types'

/** How a planned lift's sets are done. */
export function findMovementType({ dropset, isBridge, isAccessory, exercise }: ProgramDayLift): string {
  if (dropset) return 'Top Set / Back-off Sets'
  if (isBridge) return isAccessory ? 'Bridge Accessory Set' : 'Bridge Set'
  if (isAccessory) return 'Accessory'
  return exercise?.type === 'T' ? 'Technique Sets' : 'Straight Sets'
}
