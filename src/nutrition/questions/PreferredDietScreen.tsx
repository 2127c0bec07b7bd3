/*
 * Configures a single-choice question with four diets, each with a title, a description and an
 * icon. The shared factory builds the screen, and this code supplies the texts and the link to the
 * sign-up answers.
 */
import { updateNutritionData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'

/**
 * Shared by the four icons so that their lines look equally heavy.
 */
const strokeWidth = 1.25

export const PreferredDietScreen = singleChoiceScreen({
  sectionLabel: 'Nutrition',
  title: 'What is your preferred diet?',
  options: [
    {
      title: 'Standard',
      text: 'A balanced mix of carbs and fats will be used',
      icon: { type: 'balance-scale-2', strokeWidth },
    },
    {
      title: 'Higher carbs',
      text: 'Carbs and protein will be the priority, fats will be lowered',
      icon: { type: 'bread', size: 21, strokeWidth },
    },
    {
      title: 'Higher fats',
      text: 'Fats and protein will be the priority, carbs will be lowered',
      icon: { type: 'kebab', strokeWidth },
    },
    {
      title: 'Ketogenic',
      text: 'Carbs will be restricted and fats will be increased based on the total calorie target',
      icon: { type: 'egg', strokeWidth },
    },
  ],
  explainer: 'Your preference will be used to determine the amount of fats and carbs you target',
  // Must read the same field that the store function writes, or an earlier choice would not show.
  read: ({ userNutritionData }) => userNutritionData.preferredDiet,
  store: preferredDiet => updateNutritionData({ preferredDiet }),
})
