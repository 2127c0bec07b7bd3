/*
 * Asks for a goal weight, either typed or picked on a slider, and derives from it whether the
 * lifter wants to lose, maintain or gain. Both inputs write the same text, and the goal, the diet
 * goal and the estimate in weeks are read from that text on every render. Submitting checks the
 * text, switches the flow and stores the answers. Then it either opens the next step or, at the
 * end of a flow, submits the changes and opens the profile.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { dietGoalString } from '#/model/dietGoals'
import { readTypedNumber, roundDecimals } from '#/model/numbers'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { openScreen } from '#/navigation/openScreen'
import { getGoalWeightRules } from '#/nutrition/questions/goalWeight'
import { checkNumber, getSliderEnds } from '#/nutrition/questions/numberRules'
import { submitModifiedData } from '#/program/making/programChanges'
import { showAlert } from '#/state/platform/alert'
import { resetWeightChangeData, updateBioData, updateFlow, updateNutritionData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Typography } from '#/ui/text/Typography'
import { getNewFlow } from '../flow/flowSwitching'
import { useNextStep, type StepProps } from '../flow/LegacyStack'
import { StyledSectionDescription, StyledSectionHeader } from '../kit/page'
import { getPreviousGoal, getShownBodyWeight, readGoal } from './goalWeight'
import { GradientSlider } from './GradientSlider'
import { InfoDrawer } from '../kit/InfoDrawer'
import { StepPage } from '../kit/StepPage'
import { Tag } from './Tag'
import { goalWeightHelp, WeightAmount } from './WeightAmount'

/**
 * The slider's ends are computed with the same step that the slider moves by, so both take it from
 * here.
 */
const STEP = 0.1

export function UpdateGoalWeight({ header, footer, ...step }: StepProps) {
  const dispatch = useAppDispatch()
  const openNextStep = useNextStep(step)
  // The cast isn't checked at run time: whoever opens this step has to pass endOfFlow, which
  // decides between saving and going on.
  const { endOfFlow } = step.route.params as { endOfFlow: boolean }
  const flow = useTypedSelector(({ signUp }) => signUp.flow)
  const { unitsIndex, goalWeight, ...bio } = useTypedSelector(({ signUp }) => signUp.userBioData)
  // Kept from the first render, because submit overwrites goalWeight in the store and the line
  // about the previous goal would otherwise change to the new one.
  const [previousGoal] = useState(goalWeight)
  const storedRate = useTypedSelector(({ signUp }) => signUp.userNutritionData.targetRateOfChange)

  const bodyweight = bio.bodyweight ?? 0 // asked before
  // In pounds this is rounded to the nearest five, so 80 kg reads as 175. The goal is compared
  // with this number and not with the exact weight.
  const current = getShownBodyWeight(bodyweight, unitsIndex)
  // The field starts at the current weight and not at the previous goal, so an untouched answer
  // means maintenance.
  const [text, setText] = useState(String(current))
  const goal = readTypedNumber(text)
  const rules = getGoalWeightRules(current, unitsIndex)
  const answer = readGoal(goal, bodyweight, unitsIndex)
  const isMaintain = dietGoalString(answer.currentDietGoal) === 'maintain'
  // Rounded in the shown unit, as is the difference it divides: from 175 to 160 at 1 a week makes
  // 15 weeks. A rate that rounds to zero hides the estimate, which also avoids a division by zero.
  const rate = roundDecimals(toShownWeight(storedRate, unitsIndex), 2)

  async function submit() {
    // Any result from checkNumber counts as a problem, and nothing is stored then. The check is
    // needed here because the keyboard's submit key calls this function too.
    if (checkNumber(text, rules)) {
      await showAlert(goalWeightHelp)
      return
    }
    const newFlow = getNewFlow({ current: flow, maintain: isMaintain })
    // This has to come before the updates below, so that the reset can't undo the goal they store.
    if (/maintain/i.test(newFlow)) dispatch(resetWeightChangeData())
    dispatch(updateFlow(newFlow))
    dispatch(updateBioData({ goalWeight: answer.goalWeight }))
    dispatch(updateNutritionData({ currentDietGoal: answer.currentDietGoal }))
    if (!endOfFlow) return openNextStep()
    // Awaited so that the profile opens after the submission and not while it is still running.
    await dispatch(submitModifiedData())
    openScreen('ProfileTab')
  }
  return (
    <StepPage header={header} footer={footer} action={endOfFlow ? 'SAVE' : 'NEXT'} onPress={submit}>
      <StyledSectionHeader icon={<InfoDrawer>{goalWeightHelp}</InfoDrawer>}>
        What is your goal weight?
      </StyledSectionHeader>
      {!!previousGoal && (
        <StyledSectionDescription>
          Previous goal: {getPreviousGoal(previousGoal, unitsIndex)} {getShownUnit(unitsIndex)}
        </StyledSectionDescription>
      )}
      <View style={{ gap: spacing.m }}>
        <WeightAmount weight={text} unitsIndex={unitsIndex} onChangeText={setText} onSubmit={submit} />
        <GradientSlider
          {...getSliderEnds(rules, STEP)}
          step={STEP}
          value={goal}
          accessibilityLabel="Goal Weight"
          onValueChange={picked => setText(String(picked))}
        />
        {rate > 0 && (
          <Typography variant="targetEstimated" textAlign="center">
            Estimated Weeks to Goal:
            {!isMaintain && `\n${Math.abs(Math.round((goal - current) / rate))} Weeks To Goal`}
          </Typography>
        )}
        {isMaintain && <Tag>Maintenance Mode</Tag>}
        {(goal === rules.min || goal === rules.max) && <Tag>Maximum Recommended Weight Change</Tag>}
      </View>
    </StepPage>
  )
}
