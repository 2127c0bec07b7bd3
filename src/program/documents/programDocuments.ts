import type { RootState } from '#/state/store'
import type { ProgramDetails, ProgramDetails2 } from '#/model/detailsTypes'
import type { CycleStructure, VolumeData } from '#/model/types'

/** The store's copies of the documents in `program`, as far as they exist and have arrived. */
export interface ProgramDocuments {
  programDetails?: ProgramDetails
  programDetails2?: ProgramDetails2
  cycleStructure?: CycleStructure
  volumeData?: VolumeData
}

type StoredDocuments = Pick<RootState, 'firestore'>

const none: ProgramDocuments = {}

export const selectProgram = ({ firestore }: StoredDocuments): ProgramDocuments =>
  firestore.data.userProgram ?? none

export const selectProgramData = (state: StoredDocuments) =>
  selectProgram(state).programDetails?.userProgramData

/** The program's blocks by their keys. */
export const selectCycleStructure = (state: StoredDocuments) =>
  selectProgram(state).cycleStructure?.cycleStructure
