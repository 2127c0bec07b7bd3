/*
 * Calculates new targets from the stored answers, lets the lifter override the macros, and submits
 * the result. An override stays in this component: saving it in the sheet sets `manualMacros`,
 * which runs the selector again and refreshes every figure on the page. Only the main button
 * writes to the store. The sheet is rendered beside the page, not in it, and is opened through a
 * ref.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { openScreen } from '#/navigation/openScreen'
import { getStrategy } from '#/nutrition/questions/results/strategy'
import { Summary } from '#/nutrition/questions/results/Summary'
import { submitModifiedData } from '#/program/making/programChanges'
import { getManualCalories, getModifiedTargets } from '#/program/targets/modifiedTargets'
import type { ManualMacros } from '#/state/slices/manualMacros'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { HeaderText1, OverlineText } from '#/theme/Text'
import type { SheetHandle } from '#/ui/platform/Sheet'
import type { StepProps } from '../flow/LegacyStack'
import { StepPage } from '../kit/StepPage'
import { Calories } from './results/Calories'
import { Capsule } from './results/Capsule'
import { MacroNutrients } from './results/MacroNutrients'
import { ManualOverrideBottomSheet } from './results/ManualOverrideBottomSheet'
import { storeTargetsOnly } from './storeTargetsOnly'

/** Shows the targets that follow from the answers, and stores them. */
export function ModifyNutritionResults({ header, footer }: StepProps) {
  const dispatch = useAppDispatch()
  const { Blue3: expenditure, Purple4: change, Pink4: caloriesColor } = useStyledTheme().color
  const sheet = useRef<SheetHandle>(null)
  // Undefined until the sheet saves something, and passed on like that to the calculation and to
  // the store.
  const [manualMacros, setManualMacros] = useState<ManualMacros>()
  // The selector closes over `manualMacros`, so a saved override takes effect at the next render.
  // `shallowEqual` keeps a fresh object with equal fields from causing another one.
  const results = useTypedSelector(state => getModifiedTargets(state, manualMacros), shallowEqual)
  const { differenceBetweenTdeeAndDailyTarget: difference, weightChangePerWeek } = results
  // Shown as the target and also used for the expenditure in the summary, which is this minus
  // `difference`: 2200 with a difference of -300 gives 2500. Taking both from one number keeps
  // them consistent on the page.
  const calories = getManualCalories(results) // of the rounded grams

  // The targets are stored before the submission starts, so that it finds them in the state. The
  // profile opens only once the submission has settled, and a rejection would leave the lifter on
  // this page.
  async function submit() {
    dispatch(storeTargetsOnly(manualMacros))
    await dispatch(submitModifiedData())
    openScreen('ProfileTab')
  }
  return (
    <>
      <StepPage header={header} footer={footer} action="MODIFY NUTRITION PROGRAM" onPress={submit}>
        <View style={{ gap: spacing.l, marginTop: spacing.m }}>
          <View style={{ gap: spacing.xs }}>
            <OverlineText semanticColor="onSurfaceVariant">Overall nutritional strategy</OverlineText>
            <HeaderText1 role="heading">{getStrategy(weightChangePerWeek, difference)}</HeaderText1>
          </View>
          <View style={{ gap: spacing.s }}>
            <Capsule>Daily Caloric Target</Capsule>
            <Calories calories={calories} difference={difference} />
          </View>
          <MacroNutrients macros={results} onManualOverridePress={() => sheet.current?.expand()} />
          <Summary
            tdee={calories - difference}
            weightChangePerWeek={weightChangePerWeek}
            dailyCalorieTarget={calories}
            colors={{ expenditure, change, calories: caloriesColor }}
          />
        </View>
      </StepPage>
      <ManualOverrideBottomSheet
        sheet={sheet}
        macros={results}
        difference={difference}
        onSave={setManualMacros}
      />
    </>
  )
}
