/** The slots of a program that hold its main lifts; accessories stand in others. */
const MAIN_SLOT_TYPES = new Set([
  ...['A', 'B', 'C', 'D', 'E'],
  ...['1', '2', '3', '4', '5', '6'],
  ...['11', '12', '13', '14', '15', '16'],
])

/**
 * The match is by exact string: '16' is a main slot, while '21' and the empty string are not.
 */
export const isMainSlot = (slotType: string): boolean => MAIN_SLOT_TYPES.has(slotType)

export const VOLUME_MOVEMENTS = ['SQ', 'BN', 'DL', 'OP'] as const
export type VolumeMovement = (typeof VOLUME_MOVEMENTS)[number]

/**
 * Narrows a free string to the union without a cast; 'UP' comes out as undefined, as does a
 * missing code.
 */
export const findVolumeMovement = (code: string | undefined): VolumeMovement | undefined =>
  VOLUME_MOVEMENTS.find(movement => movement === code)

/**
 * Written out key by key, so that the compiler reports a movement that is missing here.
 */
export const createByMovement = <Value>(
  create: (movement: VolumeMovement) => Value,
): Record<VolumeMovement, Value> => ({
  SQ: create('SQ'),
  BN: create('BN'),
  DL: create('DL'),
  OP: create('OP'),
})
