/*
 * Asks how much weight the lifter wants to lose or gain per week. Bounds, start value and advice
 * all derive from the current body weight in the shown unit, so they shift with the weight and not
 * only with the unit. While the number changes, a tag rates it and the estimates below follow the
 * raw text. On submit the rate is converted and stored, and the next question opens. A separate
 * sheet explains the choice.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { dietGoalString } from '#/model/dietGoals'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { updateNutritionData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { InfoButton } from '#/ui/buttons/InfoButton'
import { Tag } from '#/ui/chips/Tag'
import { FormTitle } from '#/ui/forms/FormTitle'
import { Row } from '#/ui/layout/Row'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { ExplainerSheet } from '#/ui/legacy/ExplainerSheet'
import { EstimatedTargets } from './EstimatedTargets'
import { NumberQuestion } from './NumberQuestion'
import { weightRules } from './numberRules'
import {
  getMaxRecommendedTargetRateOfChange,
  getMaxTargetRateOfChange,
  getMinRecommendedTargetRateOfChange,
  getMinTargetRateOfChange,
  getStartRate,
  inputTagUiData,
  toStoredRate,
} from './rateOfChange'

/**
 * EstimatedTargets accepts two decimals as well, with a number of its own. If only this one grows,
 * a rate valid here would show dashes there.
 */
const DECIMAL_DIGITS = 2
/**
 * Index into the diet goals, used for the title when no goal is stored.
 */
const MAINTAIN = 1

export function WeightChangeScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const [isExplained, setExplained] = useState(false)
  const { unitsIndex, bodyweight } = useTypedSelector(({ signUp }) => signUp.userBioData)
  const { currentDietGoal, targetRateOfChange } = useTypedSelector(({ signUp }) => signUp.userNutritionData)
  const bodyWeight = bodyweight ?? 0 // asked before
  // The rate functions below take this weight, because their results are compared with a typed
  // rate in the shown unit.
  const shownWeight = toShownWeight(bodyWeight, unitsIndex)
  // The bounds are a matter of validity and block the answer. The recommended limits further down
  // only change the tag. No slider step is passed, so the slider moves by 0.01.
  const rules = weightRules({
    min: getMinTargetRateOfChange(shownWeight),
    max: getMaxTargetRateOfChange(shownWeight),
    decimals: DECIMAL_DIGITS,
    unit: getShownUnit(unitsIndex),
  })

  function submit(typedRate: number) {
    // The typed rate is in the shown unit but the body weight in the stored one. toStoredRate gets
    // the units index to bring them together, and returns the fields to update.
    dispatch(updateNutritionData(toStoredRate(typedRate, unitsIndex, bodyWeight)))
    goOn()
  }
  return (
    <>
      <NumberQuestion
        title={
          <Row gap="xs" justifyContent="space-between" style={styles.title}>
            <FormTitle containerStyle={styles.titleText}>
              How fast do you want to {dietGoalString(currentDietGoal ?? MAINTAIN)} weight?
            </FormTitle>
            <InfoButton onPress={() => setExplained(true)} />
          </Row>
        }
        name="Per week"
        unit={getShownUnit(unitsIndex)}
        value={getStartRate(targetRateOfChange, shownWeight, unitsIndex)}
        rules={rules}
        tag={rate => (
          <Tag state="toggleOn" containerStyle={{ alignSelf: 'center' }}>
            {inputTagUiData(
              rate,
              getMinRecommendedTargetRateOfChange(shownWeight),
              getMaxRecommendedTargetRateOfChange(shownWeight),
            )}
          </Tag>
        )}
        onSubmit={submit}
      >
        {text => <EstimatedTargets typedRate={text} />}
      </NumberQuestion>
      <ExplainerSheet
        isVisible={isExplained}
        onClose={() => setExplained(false)}
        title="Choosing a rate of weight change"
        subTitle="Faster isn’t always better"
      >
        Select your optimal weekly weight loss or gain rate with our calculator, backed by scientific
        research. Strike a balance between achieving your goals and preserving your health, minimizing muscle
        loss during weight loss or avoiding excessive fat gain during weight gain. Our approach to weight
        management prioritizes your well-being and helps you stay motivated towards your goals, while
        promoting a healthy lifestyle.
      </ExplainerSheet>
    </>
  )
}

/**
 * The row carries the padding, so the title's own is set to zero. Shrinking lets a long question
 * wrap and leaves room for the info button.
 */
const styles = StyleSheet.create({
  title: { paddingTop: spacing.s, paddingBottom: spacing.l },
  titleText: { flexShrink: 1, paddingTop: 0, paddingBottom: 0 },
})
