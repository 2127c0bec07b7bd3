import type { CustomTrainingSplit, UserProgramData } from '#/model/detailsTypes'
import { saveMicrocycle } from '#/program/week/trainingSplits'
import { logError } from '#/state/errors'
import { showAlert } from '#/state/platform/alert'
import { WEBSITE } from '#/state/settings'
import { createWeek } from './createWeek'
import type { SplitValues } from './formValues'

type Saved = Promise<CustomTrainingSplit | undefined>

/** Stores a new split with the week that its days and frequencies ask for. A draft has none yet. */
export async function saveDataToFirebase(
  values: SplitValues,
  userProgramData: Partial<UserProgramData>,
  isDraft = false,
): Saved {
  const newStructure = isDraft ? null : createWeek(values, userProgramData)
  if (!isDraft && !newStructure) {
    logError(new Error('No week fits a new training split.'), 'saveDataToFirebase')
    void showAlert(
      'Error',
      `Something went wrong. If the problem persists, please contact support at ${WEBSITE}.`,
    )
    return undefined
  }
  return saveMicrocycle({ ...trimTexts(values), newStructure, isDraft })
}

/** Stores a copy of a split, which keeps its week. */
export const saveDuplicateDataToFirebase = (values: SplitValues, source: CustomTrainingSplit): Saved => {
  const { programName, description, trainingDays } = trimTexts(values)
  return saveMicrocycle({ ...source, programName, description, trainingDays, isDraft: false })
}

const trimTexts = (values: SplitValues): SplitValues => ({
  ...values,
  programName: values.programName.trim(),
  description: values.description.trim(),
})
