/*
 * Computes targets from the sign-up answers and optional manual macros, and shows them as a
 * strategy title, calories, macros and a summary. The override sheet feeds its values back into
 * local state, which recomputes everything on the page. The store receives the targets only on
 * submit, which then sends them off, ends the navigation flow and closes the questionnaire.
 */
import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { getModifiedTargets, storeTargetsAndExpenditure } from '#/program/targets/modifiedTargets'
import { submitModifiedData } from '#/program/making/programChanges'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { resetNavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { HeaderText2, LabelLargeText } from '#/theme/Text'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { DailyCaloricTarget } from './results/DailyCaloricTarget'
import { MacroNutrients } from './results/MacroNutrients'
import { ManualOverrideBottomSheet } from './results/ManualOverrideBottomSheet'
import { getStrategy } from './results/strategy'
import { Summary } from './results/Summary'

/** Shows the targets that follow from the nutrition answers. "Next" stores them. */
export function ModifyNutritionResultsScreen() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const sheet = useRef<SheetHandle>(null)
  // Undefined until the sheet saves something, and lost if the screen is left without submitting.
  const [manualMacros, setManualMacros] = useState<ManualMacros>()
  // The selector depends on local state as well as on the store, and shallowEqual avoids a render
  // when the fields of a new result are unchanged.
  const results = useTypedSelector(state => getModifiedTargets(state, manualMacros), shallowEqual)
  const { differenceBetweenTdeeAndDailyTarget, weightChangePerWeek } = results

  async function submit() {
    // Takes the same manual macros as the selector above, so an override on the page also counts
    // for what is stored. It comes before the submission, which is given no targets of its own.
    dispatch(storeTargetsAndExpenditure(manualMacros))
    await dispatch(submitModifiedData())
    dispatch(resetNavigationFlow())
    // The lifter may have moved on during the await, and going back then would close some other
    // page. The parent is used so that the whole questionnaire closes, not just this step.
    if (navigation.isFocused()) navigation.getParent()?.goBack()
  }
  return (
    <>
      <QuestionnaireForm
        title={
          <View style={{ paddingBottom: spacing.l, gap: spacing.xs }}>
            <LabelLargeText semanticColor="onSurfaceVariant">Overall nutritional strategy</LabelLargeText>
            <HeaderText2 role="heading">
              {getStrategy(weightChangePerWeek, differenceBetweenTdeeAndDailyTarget)}
            </HeaderText2>
          </View>
        }
        onSubmit={submit}
      >
        <DailyCaloricTarget macros={results} difference={differenceBetweenTdeeAndDailyTarget} />
        <MacroNutrients macros={results} onManualOverridePress={() => sheet.current?.expand()} />
        <Summary
          tdee={results.currentTdee}
          weightChangePerWeek={weightChangePerWeek}
          dailyCalorieTarget={results.dailyCalorieTarget}
        />
      </QuestionnaireForm>
      <ManualOverrideBottomSheet
        sheet={sheet}
        macros={results}
        difference={differenceBetweenTdeeAndDailyTarget}
        onSave={setManualMacros}
      />
    </>
  )
}
