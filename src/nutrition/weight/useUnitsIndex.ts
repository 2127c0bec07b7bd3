import { METRIC_INDEX, STANDARD_INDEX } from '#/model/units'
import { selectProgram } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'

/** The units in which the lifter reads and types their weight: kilograms unless they have chosen pounds. */
export const useUnitsIndex = () =>
  useTypedSelector(state =>
    selectProgram(state).programDetails?.userBioData?.unitsIndex === STANDARD_INDEX
      ? STANDARD_INDEX
      : METRIC_INDEX,
  )
