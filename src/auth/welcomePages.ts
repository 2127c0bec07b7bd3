/*
 * Holds what the welcome pages show as plain data, one entry a page in array order: a picture, a
 * title and a description. The pictures come from the shared `pictures` object, so an entry names
 * its picture by key instead of by a path.
 */
import { pictures } from '#/ui/pictures'

export const welcomePages = [
  {
    picture: pictures.welcomeStrength,
    title: 'Strength training and nutrition for all.',
    description:
      'Tovrin combines expert knowledge, the latest exercise science research and an in-house algorithm to perfect your training.',
  },
  {
    picture: pictures.welcomeCoaching,
    title: 'AI and expert coaching, seamlessly integrated',
    description:
      'By learning from your feedback, it changes your training exercises, sets, reps, and more to keep you on track.',
  },
  {
    picture: pictures.welcomeNutrition,
    title: 'Personalized training & nutrition under one roof',
    description:
      'Combining both strength training and nutrition, we’re able to see the full picture to help you achieve your fitness and health goals.',
  },
]
