/*
 * Asks for the current bodyweight and stores it in kilograms. The typed text is local state, and
 * storeWeight reads it both when the field loses focus and when the lifter goes on. A weight
 * outside the accepted range sets an error, which blocks the step until the text changes.
 */
import { useState } from 'react'
import { readTypedNumber } from '#/model/numbers'
import { getShownUnit } from '#/model/shownWeight'
import { updateBioData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useNextStep, type StepProps } from '../flow/LegacyStack'
import {
  InputContentWrapper,
  LeftInputWrapper,
  StyledSectionDescription,
  StyledSectionHeader,
  StyledTextInput,
  UnitLabel,
} from '../kit/page'
import { getShownBodyWeight, readBodyWeight } from './goalWeight'
import { StepPage } from '../kit/StepPage'

export function UserWeight({ header, footer, ...step }: StepProps) {
  const dispatch = useAppDispatch()
  const openNextStep = useNextStep(step)
  const { unitsIndex, bodyweight } = useTypedSelector(({ signUp }) => signUp.userBioData)
  // A missing weight shows as 0, which counts as unanswered and keeps the step disabled.
  const storedText = String(getShownBodyWeight(bodyweight ?? 0, unitsIndex))
  const [text, setText] = useState(storedText)
  const [error, setError] = useState<string>()

  /** False for a weight that can't be. */
  function storeWeight(): boolean {
    // For example, 80 kg is shown as 175 lb, and reading that back would store 79 kg, though the
    // lifter changed nothing.
    if (text === storedText) return true // rounded: the weight itself is more exact
    const typed = readBodyWeight(text, unitsIndex)
    if (typed === undefined) setError('Invalid weight entered')
    else dispatch(updateBioData({ bodyweight: typed }))
    return typed !== undefined
  }

  // Covers text without a usable number; the range is checked later, in storeWeight.
  const isDisabled = !!error || !readTypedNumber(text)
  function goOn() {
    // The keyboard's submit key gets here without the button, so the check is repeated. It must
    // come first, because storeWeight accepts an untouched 0 as unchanged.
    if (!isDisabled && storeWeight()) openNextStep()
  }
  return (
    <StepPage header={header} footer={footer} isDisabled={isDisabled} onPress={goOn}>
      <StyledSectionHeader>What is your current weight?</StyledSectionHeader>
      <StyledSectionDescription>Weight</StyledSectionDescription>
      <InputContentWrapper>
        <LeftInputWrapper>
          <StyledTextInput
            accessibilityLabel="Weight"
            keyboardType="decimal-pad"
            value={text}
            error={error}
            hasError={!!error}
            onChangeText={typed => {
              setText(typed)
              // Without this the step would stay disabled after a mistake, even once the text is
              // right.
              setError(undefined)
            }}
            onBlur={storeWeight}
            onSubmitEditing={goOn}
          />
        </LeftInputWrapper>
        <UnitLabel>{getShownUnit(unitsIndex)}</UnitLabel>
      </InputContentWrapper>
    </StepPage>
  )
}
