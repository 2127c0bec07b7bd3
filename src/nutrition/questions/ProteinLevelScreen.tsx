/*
 * Asks how much protein the lifter wants per unit of body weight. The store holds grams per
 * kilogram, while lifters with standard units see and type grams per pound, so the level is
 * converted when the question starts and again on submit. As the number changes, a tag names the
 * level it falls into.
 */
import { PROTEIN_HIGH_PREFERENCE } from '#/program/targets/constants'
import { getShownUnit } from '#/model/shownWeight'
import { updateNutritionData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { isStandard, toMetricProteinLevel, toStandardProteinLevel } from '#/model/units'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { Tag } from '#/ui/chips/Tag'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { NumberQuestion } from './NumberQuestion'
import { getProteinRules, toProteinLevel, toTagText } from './proteinLevel'

export function ProteinLevelScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const unitsIndex = useTypedSelector(({ signUp }) => signUp.userBioData.unitsIndex)
  // The default is in grams per kilogram like the stored level, since both go through the same
  // conversion below.
  const stored = useTypedSelector(({ signUp }) => signUp.userNutritionData.protein) ?? PROTEIN_HIGH_PREFERENCE
  const isPerPound = isStandard(unitsIndex)

  function submit(level: number) {
    // Undoes the conversion of the start value. Without it, 1 g per pound would be stored as 1 g
    // per kilogram, less than half of the roughly 2.2 that was meant.
    const protein = isPerPound ? toMetricProteinLevel(level) : level
    // The index is written along with the level, so that an earlier one does not remain beside a
    // typed number.
    dispatch(updateNutritionData({ protein, proteinThresholdIndex: -1 }))
    goOn()
  }
  return (
    <NumberQuestion
      sectionLabel="Nutrition"
      title="What is your preferred protein level?"
      name={`Per ${getShownUnit(unitsIndex)}`}
      unit="g"
      value={isPerPound ? toStandardProteinLevel(stored) : stored}
      rules={getProteinRules(unitsIndex)}
      tag={level => (
        <Tag state="toggleOn" containerStyle={{ alignSelf: 'center' }} textStyle={{ textAlign: 'center' }}>
          {toTagText(toProteinLevel(level, unitsIndex))}
        </Tag>
      )}
      onSubmit={submit}
    >
      <ExplainerText>
        {`Higher protein intake doesn’t always help you achieve your goals faster. While there are individuals who benefit from protein levels outside scientific recommendations, most athletes benefit from between ${isPerPound ? '0.7 - 1.1 g/lb' : '1.6 - 2.4 g/kg'} of protein per unit of bodyweight.\n\nChoosing lower protein levels means more daily calories are dedicated to carbohydrates and dietary fat.`}
      </ExplainerText>
    </NumberQuestion>
  )
}
