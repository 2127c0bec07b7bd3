import { getOrvaneSystemAdvisedFrequency, type AdvisedFrequency } from '#/engine/split/advisedFrequency'
import { useTypedSelector } from '#/state/store'
import { selectProgram } from '../documents/programDocuments'

/**
 * The weekly sessions that the newer engine advises this lifter: by their program, or by their answers before they have
 * one.
 */
export function useOrvaneSystemAdvisedFrequency(): AdvisedFrequency {
  const details = useTypedSelector(state => selectProgram(state).programDetails)
  const questionnaire = useTypedSelector(({ signUp }) => signUp)
  return getOrvaneSystemAdvisedFrequency(details, questionnaire)
}
