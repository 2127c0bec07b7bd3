import { withAllSets } from '#/model/storedDays'
import type { ProgramDay } from '#/model/types'
import { fieldsOf, type DocumentData, type DocumentSnapshot } from './firebase/client'

/** A document's fields, with what each of the lifter's devices has written there. */
export function readDocument(snapshot: DocumentSnapshot): DocumentData | undefined {
  const fields = fieldsOf(snapshot)
  return fields && snapshot.ref.parent.id === 'programDays' ? withAllSets(fields as ProgramDay) : fields
}
