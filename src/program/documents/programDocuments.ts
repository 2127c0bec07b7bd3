import { isNewerEngine } from '#/model/engines'
import type { ProgramDocuments } from '#/state/mirror/documents'
import type { RootState } from '#/state/store'

type StoredDocuments = Pick<RootState, 'firestore'>

const none: ProgramDocuments = {}

/** The store's copies of the documents in `program`, as far as they have arrived. */
export const selectProgram = ({ firestore }: StoredDocuments): ProgramDocuments =>
  firestore.data.userProgram ?? none

/** Tells the program from all others of the lifter; undefined until it has arrived. */
export const selectProgramNumber = (state: StoredDocuments): number | undefined => {
  const { cycleStructure } = selectProgram(state)
  return cycleStructure && (cycleStructure.programNumber ?? 0)
}

export const selectProgramData = (state: StoredDocuments) =>
  selectProgram(state).programDetails?.userProgramData

export const selectIsNewerEngine = (state: StoredDocuments): boolean =>
  isNewerEngine(selectProgramData(state))

/** The program's blocks by their keys. */
export const selectCycleStructure = (state: StoredDocuments) =>
  selectProgram(state).cycleStructure?.cycleStructure

/** How many weeks the program has. The final phase is one document, but often lasts longer than a week. */
export const selectWeekCount = (state: StoredDocuments): number =>
  selectProgram(state).cycleStructure?.cycleWeeks ?? state.firestore.ordered.programWeeks?.length ?? 0
