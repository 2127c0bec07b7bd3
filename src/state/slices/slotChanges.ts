import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { SetGroupName, SlotPreferences } from '#/model/slotTypes'
import { received } from '../mirror/slice'

export type SlotField = Exclude<keyof SlotPreferences, 'volume'> | `volume.${SetGroupName}`
export type SlotFields = Readonly<Partial<Record<SlotField, unknown>>>

interface SlotChange {
  /** The slot document's whole path, which is also the name of its listener. */
  path: string
  fields: SlotFields
}

/** A lifter has changed fields of a slot's preferences. */
export const slotChanged = createAction<SlotChange>('slotChanges/changed')
/** The database holds them, too. */
export const slotStored = createAction<SlotChange>('slotChanges/stored')
/** The database didn't take them. */
export const slotRefused = createAction<SlotChange>('slotChanges/refused')

interface Changes {
  /** What is shown in place of the slot's own fields. */
  shown: SlotFields
  /** Those of them that the database holds. */
  stored: SlotFields
}

type SlotChanges = Readonly<Record<string, Changes>>

/** Ends changes. A field that was changed again since then stays. */
function end(state: SlotChanges, path: string, fields: SlotFields): SlotChanges {
  const { [path]: changes, ...others } = state
  const shown = Object.entries(changes?.shown ?? {}).filter(
    ([name, value]) => fields[name as SlotField] !== value,
  )
  return shown.length ? { ...others, [path]: { shown: Object.fromEntries(shown), stored: {} } } : others
}

/** What lifters have changed in their slots and the slots' listeners don't tell yet, by the document's path. */
export function slotChanges(state: SlotChanges = {}, action: UnknownAction): SlotChanges {
  if (slotChanged.match(action)) {
    const { path, fields } = action.payload
    const changes = state[path]
    return { ...state, [path]: { stored: {}, ...changes, shown: { ...changes?.shown, ...fields } } }
  }
  if (slotStored.match(action)) {
    const { path, fields } = action.payload
    const changes = state[path]
    return changes ? { ...state, [path]: { ...changes, stored: { ...changes.stored, ...fields } } } : state
  }
  if (slotRefused.match(action)) return end(state, action.payload.path, action.payload.fields)
  // What the slot's listener tells after that is newer, whoever has changed the slot.
  if (received.match(action)) {
    const { name } = action.payload
    const stored = state[name]?.stored ?? {}
    return Object.keys(stored).length ? end(state, name, stored) : state
  }
  return state
}
