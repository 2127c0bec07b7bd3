import { setDoc, type DocumentReference } from '#/state/firebase/client'
import { getUid } from '#/state/profile'
import { Store } from '#/state/store'
import { userDoc } from '../documents/documents'
import { operation } from '../documents/operation'
import { slotPath } from './slotPreferences'
import type { SetGroupName, SetGroupPreference, SlotPreferences } from '#/model/slotTypes'

type PlainField = Exclude<keyof SlotPreferences, 'volume'>
type SlotField = PlainField | `volume.${SetGroupName}`
type SlotFields = Partial<Record<SlotField, unknown>>

type SlotValue<Field extends SlotField> = Field extends PlainField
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
  ({ settle }, slot: DocumentReference, fields: SlotFields) => settle(writeFields(slot, fields), slot),
)

/**
 * Stores a field of a slot's preferences a moment after the last change to the slot, so that turning a wheel makes one
 * write, and everything changed meanwhile arrives together.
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
  const fields = {
    ...earlier?.fields,
    [field]: isWorkSets ? { ...(value as SetGroupPreference), wsIsUsed: true } : value,
  }
  const timer = setTimeout(() => {
    waiting.delete(slot.path)
    void Store.dispatch(storeFields(slot, fields))
  }, DELAY)
  waiting.set(slot.path, { timer, fields })
}
