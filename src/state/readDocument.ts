import { withAllSets, withAllStatuses } from '#/model/storedDays'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { ProgramDay, ProgramWeek } from '#/model/types'
import { fieldsOf, type DocumentData, type DocumentSnapshot } from './firebase/client'

/**
 * Without connection the database client makes an empty record of a split that was changed and then deleted, until the
 * server has both.
 */
function withoutDeletedSplits(details: ProgramDetails): ProgramDetails {
  const { userProgramData } = details
  const splits = userProgramData?.customTrainingSplits?.manuallyCreated
  if (!splits) return details
  const manuallyCreated = Object.fromEntries(Object.entries(splits).filter(([, split]) => split.programName))
  return {
    ...details,
    userProgramData: {
      ...userProgramData,
      customTrainingSplits: { ...userProgramData.customTrainingSplits, manuallyCreated },
    },
  }
}

/** A document's fields, with what each of the lifter's devices has written there. */
export function readDocument(snapshot: DocumentSnapshot): DocumentData | undefined {
  const fields = fieldsOf(snapshot)
  const collection = snapshot.ref.parent.id
  if (fields && collection === 'programDays') return withAllSets(fields as ProgramDay)
  if (fields && collection === 'programWeeks') return withAllStatuses(fields as ProgramWeek)
  if (fields && snapshot.id === 'programDetails') return withoutDeletedSplits(fields as ProgramDetails)
  return fields
}
