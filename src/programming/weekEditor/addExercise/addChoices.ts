import { getAllAvailableExerciseCodes } from '#/engine/split/containers'
import { orvaneFullNames } from '#/model/orvaneMovements'
import type { MovementCode, SlotType, TrainingStructure } from '#/model/slotTypes'
import type { NewLift } from './addedLift'

// How the lifter describes an exercise that they add. Each choice is a position in its list, -1 when there is none.

export const MOVEMENTS = Object.keys(orvaneFullNames) as MovementCode[]
export const TYPES = Object.values(orvaneFullNames)
/** Each stands for ten slot types. */
export const STYLES = [
  'Strength',
  'Lower Rep Accessory',
  'Higher Rep Accessory',
  'Equipped/Strength Supplement',
]
export const SET_COUNTS = ['1', '2', '3', '4', '5', '6']
export const PRIORITIES = ['Highest', 'High', 'Medium-High', 'Medium', 'Low', 'Lowest']

export interface AddChoices {
  type: number
  style: number
  sets: number
  priority: number
}

export const NO_CHOICES: AddChoices = { type: -1, style: -1, sets: -1, priority: -1 }

const getSlotType = (style: number, priority: number) => String(10 * style + priority + 1) as SlotType

const positionsWhere = (list: readonly unknown[], isMeant: (position: number) => boolean) =>
  [...list.keys()].filter(isMeant)

/** What can't be chosen, because the week has all such slots already. */
export function findDisabledChoices({ type, style }: AddChoices, week: TrainingStructure) {
  const freeOf = (movement: MovementCode | undefined): readonly string[] =>
    (movement && getAllAvailableExerciseCodes(movement, week)) ?? []
  const free = freeOf(MOVEMENTS[type])
  const isTaken = (ofStyle: number, priority: number) =>
    !free.includes(`${MOVEMENTS[type]}${getSlotType(ofStyle, priority)}`)
  return {
    types: positionsWhere(TYPES, position => !freeOf(MOVEMENTS[position]).length),
    styles: positionsWhere(STYLES, position =>
      PRIORITIES.every((_, priority) => isTaken(position, priority)),
    ),
    priorities: positionsWhere(PRIORITIES, priority => isTaken(style, priority)),
  }
}

/** What the choices stand for, once all are made. */
export function toNewLift({ type, style, sets, priority }: AddChoices): NewLift | undefined {
  if (Math.min(type, style, sets, priority) < 0) return undefined
  return { movement: MOVEMENTS[type]!, type: getSlotType(style, priority), sets: sets + 1 }
}
