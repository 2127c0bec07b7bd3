import type { ImageSourcePropType } from 'react-native'

/** The app's own pictures, sources for any image widget. The two backgrounds are translucent, for either theme. */
export const pictures = {
  welcomeStrength: require('../../assets/pictures/welcome-strength.jpg'),
  welcomeCoaching: require('../../assets/pictures/welcome-coaching.jpg'),
  welcomeNutrition: require('../../assets/pictures/welcome-nutrition.jpg'),
  nutrition: require('../../assets/pictures/nutrition.jpg'),
  signIn: require('../../assets/pictures/sign-in.jpg'),
  checkpointBackground: require('../../assets/pictures/checkpoint-background.png'),
  summaryOfTrainingBackground: require('../../assets/pictures/summary-of-training-background.png'),
  workoutBackground: require('../../assets/pictures/workout-background.jpg'),
  workoutGradient: require('../../assets/pictures/workout-gradient.jpg'),
  athletesProgressLight: require('../../assets/pictures/athletes-progress-light.jpg'),
  athletesProgressDark: require('../../assets/pictures/athletes-progress-dark.jpg'),
  healthBenefits: require('../../assets/pictures/health-benefits.jpg'),
  testimonialWoman: require('../../assets/pictures/testimonial-woman.jpg'),
  testimonialMan: require('../../assets/pictures/testimonial-man.jpg'),
  stressRecoveryAdaptation: require('../../assets/pictures/stress-recovery-adaptation.jpg'),
  microcycle: require('../../assets/pictures/microcycle.jpg'),
} satisfies Record<string, ImageSourcePropType>
