import { roundDecimals } from '#/model/numbers'
import { db, writeBatch } from '#/state/firebase/client'
import { currentUserDocRef } from '#/state/profile'
import { updateMacros } from '#/state/slices/macros'
import { updateBioData, updateNutritionData } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'
import { operation } from '../documents/operation'
import { selectProgram } from '../documents/programDocuments'
import { QUESTIONNAIRE_FAILED, storeAnswers } from '../making/programChanges'
import { checkMacrosSoon } from './checkMacros'
import { getDateOfFinishTimestamp } from './dailyTargets'
import type { FineTunedTargets } from './fineTunedTargets'
import { rememberTargets } from './modifiedTargets'

/** Stores the questionnaire's body and nutrition answers after the targets have been fine-tuned. */
const submitUpdatedMacrosData = operation(
  {
    name: 'submitUpdatedMacrosData',
    failure: QUESTIONNAIRE_FAILED,
    overlay: 'generating the most nutritious program for you...',
  },
  async context => {
    const { dispatch, getState } = context
    const { signUp, macros } = getState()
    const batch = writeBatch(db)
    const bodyweight = { value: signUp.userBioData.bodyweight, units: 'kg' }
    batch.set(currentUserDocRef(), { bodyweight }, { merge: true })
    await storeAnswers(context, batch)
    // The check behind may have to wait for a connection, and the next time is in a week.
    if (macros.data) dispatch(updateMacros({ ...macros.data, canUpdateMacros: false }))
    dispatch(checkMacrosSoon())
  },
)

/** Stores new targets, with a record of the old ones. Everything else stays as it is stored. */
export const saveFineTunedTargets =
  ({ targets, currentTdee, avgWeight, weeksTilFinished }: FineTunedTargets): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { programDetails, programDetails2 } = selectProgram(getState())
    dispatch(rememberTargets())
    dispatch(updateBioData({ ...programDetails?.userBioData, bodyweight: roundDecimals(avgWeight, 1) }))
    dispatch(
      updateNutritionData({
        ...programDetails2?.userNutritionData,
        ...targets,
        currentTdee,
        dateOfFinishTimestamp: getDateOfFinishTimestamp(weeksTilFinished),
        lastFineTuneMacros: Date.now(),
      }),
    )
    return dispatch(submitUpdatedMacrosData())
  }
