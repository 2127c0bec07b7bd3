/*
 * Asks for the body fat percentage and keeps the answer among the sign-up answers. The bounds feed
 * the rules, their messages and the slider labels alike, so a change to a constant reaches them
 * together. Submitting stores the number first and then moves on to the next question.
 */
import { DEFAULT_DECIMAL_DIGITS } from '#/model/numbers'
import { updateNutritionData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { FootnoteText } from '#/theme/Text'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { NumberQuestion } from './NumberQuestion'

const MIN = 4
const MAX = 44
/**
 * Start value when there is no stored answer or when it lies outside the bounds. A stored 50
 * starts the question at 24, not at 44.
 */
const USUAL = 24

const rules = {
  min: MIN,
  max: MAX,
  decimals: DEFAULT_DECIMAL_DIGITS,
  tooSmall: `Minimum value is ${MIN}%`,
  tooLarge: `Maximum value is ${MAX}%`,
}

export function BodyFatScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userNutritionData.bodyfat) ?? USUAL

  function submit(bodyfat: number) {
    dispatch(updateNutritionData({ bodyfat }))
    goOn()
  }
  return (
    <NumberQuestion
      sectionLabel="Nutrition"
      title="What is your body fat level?"
      hint={
        <FootnoteText semanticColor="onSurfaceVariant">Don’t worry about being too precise.</FootnoteText>
      }
      name="Body fat"
      unit="%"
      value={MIN <= stored && stored <= MAX ? stored : USUAL}
      rules={rules}
      slider={{ step: 0.5, minLabel: `${MIN}%`, maxLabel: `${MAX}%+` }}
      onSubmit={submit}
    >
      <ExplainerText>
        We use estimated body fat percentage to help determine your basal metabolic rate (BMR) which allows us
        to personalize your macronutrient targets.
      </ExplainerText>
    </NumberQuestion>
  )
}
