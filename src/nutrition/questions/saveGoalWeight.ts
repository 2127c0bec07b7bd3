import { openScreen } from '#/navigation/openScreen'
import { submitModifiedData } from '#/program/making/programChanges'
import { resetNavigationFlow } from '#/state/slices/signUp'
import type { AppThunk } from '#/state/store'

/** The end of the questions on a new goal weight. The targets stay until they are fine-tuned. */
export const saveGoalWeight = (): AppThunk<Promise<void>> => async dispatch => {
  await dispatch(submitModifiedData())
  openScreen('ProfileTab')
  dispatch(resetNavigationFlow())
}
