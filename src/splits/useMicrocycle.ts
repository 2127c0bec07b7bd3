/*
 * Reads the lifter's own training splits from the store, all of them or one by its name.
 */
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'

/**
 * One shared object, so that the selector gives the same result each time while there are none.
 */
const none: Readonly<Record<string, CustomTrainingSplit>> = {}

/** The lifter's own training splits by their names, drafts included. */
export const useMicrocycles = () =>
  useTypedSelector(state => selectProgramData(state)?.customTrainingSplits?.manuallyCreated ?? none)

export const useMicrocycle = (programName: string | undefined): CustomTrainingSplit | undefined =>
  useMicrocycles()[programName ?? '']
