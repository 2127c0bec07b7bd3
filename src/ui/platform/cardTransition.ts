import { LinearTransition } from 'react-native-reanimated'

/** Lets a card grow and shrink smoothly. */
export const cardTransition = LinearTransition
