import type { SlotType } from '#/model/slotTypes'

export type SlotKind = 'strength' | 'lowerRep' | 'higherRep' | 'supplement'

const KINDS: readonly SlotKind[] = ['strength', 'lowerRep', 'higherRep', 'supplement']

/** What the tens digit of a slot type stands for. */
export function getSlotKind(type: SlotType): SlotKind {
  return KINDS[Math.floor(Number(type) / 10)]!
}

/** 1 is the highest priority, 6 the lowest. */
export function getSlotPriority(type: SlotType): number {
  return Number(type) % 10
}
