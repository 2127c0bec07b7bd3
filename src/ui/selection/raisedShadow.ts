import type { ViewStyle } from 'react-native'

/** Lifts the chosen option off the track on which the others lie. */
export const raisedShadow: ViewStyle = {
  shadowColor: 'black',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.25,
  shadowRadius: 4,
  elevation: 2,
}
