/*
 * Asks for the preferred protein level on a slider and stores it together with the band it falls
 * in. The slider works in the lifter's unit, grams per pound or per kilogram, while the store
 * holds grams per kilogram, so the value is converted on the way in and again on the way out.
 * Nothing is stored while the slider moves; that waits until the lifter leaves the step.
 */
import { useState } from 'react'
import { roundDecimals } from '#/model/numbers'
import { getShownUnit } from '#/model/shownWeight'
import { checkMacrosSoon } from '#/program/targets/checkMacros'
import {
  PROTEIN_HIGH_PREFERENCE,
  PROTEIN_VERY_HIGH_PREFERENCE,
  PROTEIN_VERY_LOW_PREFERENCE,
} from '#/program/targets/constants'
import { updateNutritionData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useNextStep, type StepProps } from '../flow/LegacyStack'
import { StyledSectionDescription, StyledSectionHeader } from '../kit/page'
import { Amount } from './Amount'
import { GradientSlider } from './GradientSlider'
import { InfoDrawer } from '../kit/InfoDrawer'
import { getProteinBand, toShownProtein, toStoredProtein } from './proteinPerWeight'
import { StepPage } from '../kit/StepPage'
import { Tag } from './Tag'

const help = 'Your preference will be used to inform some of your dietary targets.'

export function Protein({ header, footer, ...step }: StepProps) {
  const dispatch = useAppDispatch()
  const openNextStep = useNextStep(step)
  const unitsIndex = useTypedSelector(({ signUp }) => signUp.userBioData.unitsIndex)
  const stored = useTypedSelector(({ signUp }) => signUp.userNutritionData.protein) ?? 0
  // Read once, when the step mounts. A stored level of zero counts as no answer, and the slider
  // then starts at the high preference.
  const [level, setLevel] = useState(
    toShownProtein(stored > 0 ? stored : PROTEIN_HIGH_PREFERENCE, unitsIndex),
  )
  // Worked out on each render, so the tag and the stored index match the slider. In pounds, 0.81
  // is above the Low limit of 0.71 and within the Moderate limit of 0.86, which gives index 2.
  const band = getProteinBand(level, unitsIndex)

  function goOn() {
    dispatch(checkMacrosSoon()) // the last step records the week's averages
    // In pounds 0.81 is stored as 0.81 * 2.205 = 1.78605; in kilograms the level is stored
    // unchanged.
    const protein = toStoredProtein(level, unitsIndex)
    dispatch(updateNutritionData({ protein, proteinThresholdIndex: band.index }))
    openNextStep()
  }
  return (
    <StepPage header={header} footer={footer} onPress={goOn}>
      <StyledSectionHeader icon={<InfoDrawer title="Why are we asking this">{help}</InfoDrawer>}>
        What is your preferred protein level?
      </StyledSectionHeader>
      <StyledSectionDescription>{help}</StyledSectionDescription>
      <Amount label={`Per ${getShownUnit(unitsIndex)}`}>{`${roundDecimals(level, 2)}g`}</Amount>
      <Tag>{band.text}</Tag>
      <GradientSlider
        min={toShownProtein(PROTEIN_VERY_LOW_PREFERENCE, unitsIndex)}
        max={toShownProtein(PROTEIN_VERY_HIGH_PREFERENCE, unitsIndex)}
        step={0.01}
        value={level}
        accessibilityLabel="Protein level"
        onValueChange={setLevel}
      />
    </StepPage>
  )
}
