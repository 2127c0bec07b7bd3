import { withAllSets, withAllStatuses } from '#/model/storedDays'
import type { ProgramDay, ProgramWeek } from '#/model/types'
import { fieldsOf, type DocumentData, type DocumentSnapshot } from './firebase/client'

/** A document's fields, with what each of the lifter's devices has written there. */
export function readDocument(snapshot: DocumentSnapshot): DocumentData | undefined {
  const fields = fieldsOf(snapshot)
  const collection = snapshot.ref.parent.id
  if (fields && collection === 'programDays') return withAllSets(fields as ProgramDay)
  if (fields && collection === 'programWeeks') return withAllStatuses(fields as ProgramWeek)
  return fields
}
