import { useEffect } from 'react'
import { shallowEqual } from 'react-redux'
import { logError } from '#/state/errors'
import { setDoc } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import type { SlotFields } from '#/state/slices/slotChanges'
import { mirror, useTypedSelector, type RootState } from '#/state/store'
import { inTurn, newestFields, userDoc } from '../documents/documents'
import { isDeletedExercise } from '../exercises/exerciseSettings'
import { slotExerciseAndProtocolPreferences } from '#/model/slotDefaults'
import type { SlotPreferences } from '#/model/slotTypes'

/** Below the signed-in user. `blockType` is the name that `getBlockTypeFromWeek` gives. */
export const slotPath = (blockType: string, slotKey: string) =>
  `blockPreferences/${blockType}/slots/${slotKey}` as const

/** Its document's whole path is the name of a slot's listener: everyone who shows the slot shares it. */
const nameOf = ({ firebase }: RootState, blockType: string, slotKey: string) =>
  `users/${firebase.auth.uid}/${slotPath(blockType, slotKey)}` as const

/** By the changes: nothing is put together twice. */
const changedSlots = new WeakMap<SlotFields, { stored: SlotPreferences | null; changed: SlotPreferences }>()

/** A slot's preferences with fields that the lifter has changed since. */
function withChanges(stored: SlotPreferences | null, fields: SlotFields): SlotPreferences {
  const known = changedSlots.get(fields)
  if (known?.stored === stored) return known.changed
  const changed: Record<string, unknown> = { ...stored }
  for (const [path, value] of Object.entries(fields)) {
    const [field, group] = path.split('.') as [string, string?]
    changed[field] = group ? { ...(changed[field] as object | undefined), [group]: value } : value
  }
  changedSlots.set(fields, { stored, changed })
  return changed
}

/** By the slots as they are stored: nothing is put together twice. */
const vacatedSlots = new WeakMap<SlotPreferences, SlotPreferences>()

/** An exercise that the lifter has deleted fills no slot any more: the program's own does. */
export function withoutDeletedExercise(state: RootState, slot: SlotPreferences): SlotPreferences {
  const chosen = slot.exercises?.exerciseShortcode
  if (!chosen || !isDeletedExercise(state, chosen)) return slot
  const vacated = vacatedSlots.get(slot) ?? { ...slot, exercises: { exerciseShortcode: null } }
  vacatedSlots.set(slot, vacated)
  return vacated
}

/**
 * What the store holds of a slot, with what the lifter has just changed: null when there is no such document, undefined
 * as long as nobody knows.
 */
export function selectSlot(
  state: RootState,
  blockType: string,
  slotKey: string,
): SlotPreferences | null | undefined {
  const name = nameOf(state, blockType, slotKey)
  const stored = state.firestore.data[name]
  const changes = state.slotChanges[name]
  const slot = changes && stored !== undefined ? withChanges(stored, changes.shown) : stored
  if (slot) return withoutDeletedExercise(state, slot)
  return slot === null && !state.firestore.answered[name] ? undefined : slot
}

/** Keeps the preferences of some slots in the store while the caller is shown. */
export function useSlotListeners(blockType: string | undefined, slotKeys: readonly string[]): void {
  const names = useTypedSelector(
    state =>
      blockType && state.firebase.auth.uid ? slotKeys.map(slotKey => nameOf(state, blockType, slotKey)) : [],
    shallowEqual,
  )
  useEffect(() => {
    const leave = names.map(path => mirror.listen({ path, storeAs: path, isShared: true }))
    return () => leave.forEach(close => close())
  }, [names])
}

/** The preferences of one slot; null when it has none, undefined until that is known and without a slot. */
export function useSlotPreferences(
  blockType: string | undefined,
  slotKey: string | null | undefined,
): SlotPreferences | null | undefined {
  useSlotListeners(blockType, slotKey ? [slotKey] : [])
  return useTypedSelector(state => (blockType && slotKey ? selectSlot(state, blockType, slotKey) : undefined))
}

const creating = new Set<string>()

/** Starts a slot's missing document; the program's own exercise goes on until the lifter chooses another one. */
export async function createSlot(blockType: string, slotKey: string): Promise<void> {
  if (!getUid()) return // the store hears of a sign-out a moment later
  const slot = userDoc(slotPath(blockType, slotKey))
  if (creating.has(slot.path)) return
  creating.add(slot.path)
  try {
    // What the lifter has chosen since the store last looked stays.
    const { stored } = await inTurn(async () => ({
      stored: (await newestFields(slot))
        ? undefined
        : setDoc(slot, { ...slotExerciseAndProtocolPreferences, createdAt: new Date(), isDefault: true }),
    }))
    await stored
  } catch (error) {
    logError(error, 'slot preferences')
  } finally {
    creating.delete(slot.path)
  }
}
