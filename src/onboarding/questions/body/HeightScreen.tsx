/*
 * Asks for the height with the pickers of the stored unit system, starting from the stored height
 * or the usual one. The pickers report whole centimetres or whole inches. Inches are converted
 * here, so the state and the store hold centimetres either way.
 */
import { useState } from 'react'
import { updateBioData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { convertCmToInches, convertInchesToCm, isStandard } from '#/model/units'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { Row } from '#/ui/layout/Row'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { MetricHeightPicker, StandardHeightPickers } from './HeightPickers'

/**
 * 5 feet 6 inches, converted because the state it seeds is in centimetres.
 */
const USUAL_HEIGHT = convertInchesToCm(66)

export function HeightScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const { unitsIndex, height: stored } = useTypedSelector(({ signUp }) => signUp.userBioData)
  /** Centimetres in both systems, so that a height that nobody touched stays exactly as it was. */
  const [height, setHeight] = useState(stored ?? USUAL_HEIGHT)

  function submit() {
    // Dispatched even when no wheel was turned: the stored height is then written back unchanged,
    // or the usual height is accepted as the answer.
    dispatch(updateBioData({ height }))
    goOn()
  }
  return (
    <QuestionnaireForm sectionLabel="Initial Data" title="What is your height?" onSubmit={submit}>
      <Row gap="m">
        {isStandard(unitsIndex) ? (
          <StandardHeightPickers
            height={convertCmToInches(height)}
            onHeightChange={inches => setHeight(convertInchesToCm(inches))}
          />
        ) : (
          <MetricHeightPicker height={height} onHeightChange={setHeight} />
        )}
      </Row>
      <ExplainerText>
        Your height will be used, in a very minor way, to inform some of your dietary targets.
      </ExplainerText>
    </QuestionnaireForm>
  )
}
