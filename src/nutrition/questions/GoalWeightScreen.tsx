/*
 * Asks for the goal weight and derives the diet goal from its distance to the current weight. The
 * question works in the shown unit, while the store keeps its own unit, so values are converted on
 * the way in and out. After storing the answers, the active navigation flow decides what follows:
 * submit at once and return to the profile, skip ahead to the diet question, or go on as usual.
 */
import { getDietGoalIndex, dietGoalString } from '#/model/dietGoals'
import { getShownUnit, toShownWeight, toStoredWeight } from '#/model/shownWeight'
import { openScreen } from '#/navigation/openScreen'
import { submitModifiedData } from '#/program/making/programChanges'
import {
  resetNavigationFlow,
  resetWeightChangeData,
  updateBioData,
  updateNutritionData,
} from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { isStandard } from '#/model/units'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { getGoalWeightAdvice, getGoalWeightRules } from './goalWeight'
import { NumberQuestion } from './NumberQuestion'
import { getStartRate, toStoredRate } from './rateOfChange'

export function GoalWeightScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const navigationFlow = useTypedSelector(({ signUp }) => signUp.navigationFlow)
  const { unitsIndex, goalWeight, ...bio } = useTypedSelector(({ signUp }) => signUp.userBioData)
  const rate = useTypedSelector(({ signUp }) => signUp.userNutritionData.targetRateOfChange)
  const bodyWeight = bio.bodyweight ?? 0 // asked before
  const currentWeight = toShownWeight(bodyWeight, unitsIndex)
  const storedGoal = toShownWeight(goalWeight ?? bodyWeight, unitsIndex)
  const rules = getGoalWeightRules(currentWeight, unitsIndex)
  // A goal can fall out of reach when the body weight has changed. At 100 kg the reach is 85 to
  // 115, so a stored goal of 80 is dropped and the question starts at 100.
  const isWithinReach = rules.min <= storedGoal && storedGoal <= rules.max

  async function submit(typedGoal: number) {
    const goal = toStoredWeight(typedGoal, unitsIndex)
    // Both weights are in the stored unit here, so the result does not depend on rounding for
    // display.
    const currentDietGoal = getDietGoalIndex(goal, bodyWeight)
    const isMaintain = dietGoalString(currentDietGoal) === 'maintain'
    if (isMaintain) dispatch(resetWeightChangeData())
    dispatch(updateBioData({ goalWeight: goal }))
    dispatch(updateNutritionData({ currentDietGoal }))

    // The rate tested below is the one from the last render, before the dispatches above.
    if (navigationFlow === 'Modify Goal Weight') {
      // Who has kept their weight so far has no rate, and would keep it for ever.
      if (!isMaintain && !rate)
        dispatch(
          updateNutritionData(
            toStoredRate(getStartRate(0, currentWeight, unitsIndex), unitsIndex, bodyWeight),
          ),
        )
      await dispatch(submitModifiedData()) // the targets stay until they are fine-tuned
      openScreen('ProfileTab')
      // Cleared only in this branch, after the submission. The other branches leave the flow set
      // for the screens that follow.
      dispatch(resetNavigationFlow())
    } else if (navigationFlow === 'Modify Nutrition Program' && isMaintain) {
      // Someone who maintains has no weekly rate to choose, so the flow jumps to the diet
      // question.
      goOn('PreferredDietScreen')
    } else {
      goOn()
    }
  }

  // Wording only. The reach repeats the 30 and 15 of goalWeight.ts and has to change with them,
  // and the maintenance margin is decided by getDietGoalIndex.
  const [reach, maintenance] = isStandard(unitsIndex) ? ['±30 lbs', '2 lbs'] : ['±15 kg', '1 kg']
  return (
    <NumberQuestion
      sectionLabel="Nutrition"
      title="What is your goal weight?"
      name="Goal weight"
      unit={getShownUnit(unitsIndex)}
      value={isWithinReach ? storedGoal : currentWeight}
      rules={rules}
      tag={goal => getGoalWeightAdvice(currentWeight, goal, unitsIndex)}
      slider={{ step: 0.5, minLabel: 'Low val', maxLabel: 'High val' }}
      onSubmit={submit}
    >
      <ExplainerText>
        Please enter a goal {reach} from your current weight. If you select a goal within {maintenance} of
        your current weight, this is considered as maintaining your current bodyweight.
      </ExplainerText>
    </NumberQuestion>
  )
}
