import { setDoc, type DocumentReference } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import {
  slotChanged,
  slotRefused,
  slotStored,
  type SlotField,
  type SlotFields,
} from '#/state/slices/slotChanges'
import { Store } from '#/state/store'
import { inTurn, userDoc } from '../documents/documents'
import { operation } from '../documents/operation'
import { selectSlot, slotPath } from './slotPreferences'
import type { SetGroupName, SetGroupPreference, SlotPreferences } from '#/model/slotTypes'

type SlotValue<Field extends SlotField> = Field extends keyof SlotPreferences
  ? SlotPreferences[Field]
  : SetGroupPreference

const DELAY = 300
const waiting = new Map<string, { timer: ReturnType<typeof setTimeout>; fields: SlotFields }>()

/** Named fields are replaced whole, and a missing document is started with them. */
function writeFields(slot: DocumentReference, fields: SlotFields): Promise<void> {
  const record: Record<string, unknown> = {}
  const volume: Record<string, unknown> = {}
  for (const [path, value] of Object.entries(fields)) {
    const [field, group] = path.split('.') as [string, string?]
    if (group) record[field] = Object.assign(volume, { [group]: value })
    else record[field] = value
  }
  return setDoc(slot, record, { mergeFields: Object.keys(fields) })
}

const storeFields = operation(
  {
    name: 'slot preferences',
    failure:
      'Unable to save your preference, please try again. If this problem persists please reach out to our team.',
    quietWhenSignedOut: true,
  },
  async ({ dispatch, settle }, slot: DocumentReference, fields: SlotFields) => {
    const change = { path: slot.path, fields }
    try {
      await inTurn(() => settle(writeFields(slot, fields), slot))
      dispatch(slotStored(change))
    } catch (error) {
      dispatch(slotRefused(change))
      throw error
    }
  },
)

/**
 * Changes a field of a slot's preferences: everyone who shows the slot sees it at once. It is stored a moment after the
 * last change to the slot, so that turning a wheel makes one write, and everything changed meanwhile arrives together.
 */
export function updateFirebase<Field extends SlotField>(
  value: SlotValue<Field>,
  field: Field,
  blockType: string,
  slotKey: string,
): void {
  if (!getUid()) return
  const slot = userDoc(slotPath(blockType, slotKey))
  const earlier = waiting.get(slot.path)
  clearTimeout(earlier?.timer)
  const isWorkSets = field === 'volume.orvaneWorkSets' && value // they are always in use
  const changed = { [field]: isWorkSets ? { ...(value as SetGroupPreference), wsIsUsed: true } : value }
  const fields = { ...earlier?.fields, ...changed }
  Store.dispatch(slotChanged({ path: slot.path, fields: changed }))
  const timer = setTimeout(() => {
    waiting.delete(slot.path)
    void Store.dispatch(storeFields(slot, fields))
  }, DELAY)
  waiting.set(slot.path, { timer, fields })
}

/** Changes some fields of one of a slot's set groups. */
export function changeSetGroup(
  changes: SetGroupPreference,
  group: SetGroupName,
  blockType: string,
  slotKey: string,
): void {
  if (!blockType || !slotKey) return
  const newest = selectSlot(Store.getState(), blockType, slotKey)?.volume?.[group]
  updateFirebase({ ...newest, ...changes }, `volume.${group}`, blockType, slotKey)
}
