/*
 * Asks for one of four diets and stores the choice as its position in the list. The stored answer
 * fills in the selection at first; after that, presses change local state only. The button writes
 * the selection to the store and then opens the next step, so leaving by another way keeps the old
 * answer. Moving an entry in the list would change what stored answers mean.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { updateNutritionData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useNextStep, type StepProps } from '../flow/LegacyStack'
import { StyledPadding, StyledSectionDescription, StyledSectionHeader } from '../kit/page'
import { PreferredDietItem } from './PreferredDietItem'
import { StepPage } from '../kit/StepPage'

/** By the index that is stored. */
const diets = [
  {
    icon: 'balance',
    title: 'Standard',
    description: 'A balanced mix of carbs and fats will be used.',
  },
  {
    icon: 'snack',
    title: 'Higher Carbs',
    description: 'Carbs and protein will be the priority, fats will be lowered.',
  },
  {
    icon: 'lowCarb',
    title: 'Higher Fats',
    description: 'Fats and protein will be the priority, carbs will be lowered.',
  },
  {
    icon: 'eggAndBacon',
    title: 'Ketogenic',
    description: 'Carbs will be restricted and fats will be increased based on the total calorie target.',
  },
] as const

/**
 * Matches no position in the list, so no row is selected and the button stays disabled.
 */
const UNANSWERED = -1

export function PreferredDiet({ header, footer, ...step }: StepProps) {
  const dispatch = useAppDispatch()
  const openNextStep = useNextStep(step)
  const stored = useTypedSelector(({ signUp }) => signUp.userNutritionData.preferredDiet)
  // It has to be `??`, because 0 is a real answer: with `||`, a stored 'Standard' would come back
  // as unanswered.
  const [selected, setSelected] = useState(stored ?? UNANSWERED)

  // Can't store UNANSWERED, as the button that calls it is disabled until a diet is selected. The
  // answer is dispatched first, so the next step opens with it already in the store.
  function goOn() {
    dispatch(updateNutritionData({ preferredDiet: selected }))
    openNextStep()
  }
  return (
    <StepPage header={header} footer={footer} isDisabled={selected === UNANSWERED} onPress={goOn}>
      <StyledSectionHeader>What is your preferred diet?</StyledSectionHeader>
      <StyledSectionDescription>
        Your preference will be used to determine the amount of fats and carbs you target.
      </StyledSectionDescription>
      <StyledPadding />
      <View role="radiogroup">
        {diets.map((diet, index) => (
          <PreferredDietItem
            key={diet.title}
            {...diet}
            isSelected={index === selected}
            onPress={() => setSelected(index)}
          />
        ))}
      </View>
    </StepPage>
  )
}
