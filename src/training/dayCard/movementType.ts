import { isBenchmarkProgram } from '#/engine/older/liftKinds'
import type { ProgramDayLift } from '#/model/types'

/** How a planned lift's sets are done. */
export function findMovementType(lift: ProgramDayLift): string {
  const { dropset, isBridge, isAccessory, exercise } = lift
  // Behind a benchmark set come lighter ones, too.
  if (dropset || isBenchmarkProgram(lift)) return 'Top Set / Back-off Sets'
  if (isBridge) return isAccessory ? 'Bridge Accessory Set' : 'Bridge Set'
  if (isAccessory) return 'Accessory'
  return exercise?.type === 'T' ? 'Technique Sets' : 'Straight Sets'
}
