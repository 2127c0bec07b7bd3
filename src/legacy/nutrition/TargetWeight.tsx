/*
 * Asks how much weight the lifter wants to lose or gain in a week. The slider's rate is local
 * state in the shown unit, and the percentage, the advice tag and the estimated targets are worked
 * out from it on every render. Leaving the step stores the percentage and the rate, the latter
 * converted from the shown unit, before the next step opens.
 */
import { useState } from 'react'
import { dietGoals } from '#/model/dietGoals'
import { roundDecimals } from '#/model/numbers'
import { getShownUnit, toShownWeight, toStoredWeight } from '#/model/shownWeight'
import {
  getMaxRecommendedTargetRateOfChange,
  getMaxTargetRateOfChange,
  getMinRecommendedTargetRateOfChange,
  getMinTargetRateOfChange,
  getStartRate,
  getWeightRate,
  inputTagUiData,
} from '#/nutrition/questions/rateOfChange'
import { updateNutritionData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useNextStep, type StepProps } from '../flow/LegacyStack'
import { StyledSectionDescription, StyledSectionHeader } from '../kit/page'
import { Amount } from './Amount'
import { EstimatedTargets } from './EstimatedTargets'
import { GradientSlider } from './GradientSlider'
import { InfoDrawer } from '../kit/InfoDrawer'
import { StepPage } from '../kit/StepPage'
import { Tag } from './Tag'

const help =
  'Select your optimal weekly weight loss or gain rate with our calculator, backed by scientific research. Strike a balance between achieving your goals and preserving your health, minimizing muscle loss during weight loss or avoiding excessive fat gain during weight gain. Our approach to weight management prioritizes your well-being and helps you stay motivated towards your goals, while promoting a healthy lifestyle.'

export function TargetWeight({ header, footer, ...step }: StepProps) {
  const dispatch = useAppDispatch()
  const openNextStep = useNextStep(step)
  const { unitsIndex, bodyweight } = useTypedSelector(({ signUp }) => signUp.userBioData)
  const { currentDietGoal, targetRateOfChange } = useTypedSelector(({ signUp }) => signUp.userNutritionData)
  // The recommended and the outer limits all follow from this weight, so they are in the shown
  // unit as well and can be compared with the rate directly.
  const shownWeight = toShownWeight(bodyweight ?? 0, unitsIndex) // asked before
  const slowest = getMinRecommendedTargetRateOfChange(shownWeight)
  const fastest = getMaxRecommendedTargetRateOfChange(shownWeight)
  // An earlier answer is turned back into the shown unit and rounded to the slider's two decimals.
  // Without one, the slider starts at the upper recommended rate. Later changes in the store don't
  // move it.
  const [rate, setRate] = useState(
    targetRateOfChange > 0
      ? roundDecimals(getStartRate(targetRateOfChange, shownWeight, unitsIndex), 2)
      : fastest,
  )
  // Both arguments are in the shown unit. Passing the stored kilograms here would mix units for
  // lifters who see pounds.
  const percent = getWeightRate(rate, shownWeight)
  const unit = getShownUnit(unitsIndex)
  // The tag's colour below depends on this being exactly 'Recommended', so a change to that
  // wording must be made in both places.
  const advice = inputTagUiData(rate, slowest, fastest)
  // Only 'lose' gets the words for losing; a missing goal falls back to index 1, and every other
  // goal reads as a gain.
  const [verb, noun] = dietGoals[currentDietGoal ?? 1] === 'lose' ? ['lose', 'loss'] : ['gain', 'gain']

  function goOn() {
    // Five decimals keep neighbouring slider positions apart: a step of 0.01 lb is only about
    // 0.0045 kg, which two decimals would round away.
    dispatch(
      updateNutritionData({
        targetRateOfChangePercent: percent,
        targetRateOfChange: roundDecimals(toStoredWeight(rate, unitsIndex), 5),
      }),
    )
    openNextStep()
  }
  return (
    <StepPage header={header} footer={footer} onPress={goOn}>
      <StyledSectionHeader icon={<InfoDrawer>{help}</InfoDrawer>}>
        How fast do you want to {verb} weight?
      </StyledSectionHeader>
      <StyledSectionDescription>Set your desired rate of weight {noun}.</StyledSectionDescription>
      <Amount label="Per Week" unit={unit}>
        {String(rate)}
      </Amount>
      <Tag tone={advice === 'Recommended' ? 'pink' : 'purple'}>{advice}</Tag>
      <GradientSlider
        min={getMinTargetRateOfChange(shownWeight)}
        max={getMaxTargetRateOfChange(shownWeight)}
        step={0.01}
        value={rate}
        accessibilityLabel="Per Week"
        onValueChange={setRate}
      />
      <EstimatedTargets rate={rate} percent={percent} />
    </StepPage>
  )
}
