import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

/** The calling screen's place in its stack, whose routes are registered in the order of the questions. */
export function useStackNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>()
  const { name } = useRoute()

  const getCurrentScreenName = () => name
  const getNextScreen = (): string | undefined => {
    const { routeNames } = navigation.getState()
    return routeNames[routeNames.indexOf(name) + 1]
  }
  /** How much of the stack has been answered with this screen, in whole percent. */
  const getProgressPercentage = () => {
    const { routeNames } = navigation.getState()
    return Math.floor(((routeNames.indexOf(name) + 1) / routeNames.length) * 100)
  }
  /** Opens the screen that was named, or the next one of the stack. After the last one it stays where it is. */
  const goOn = (screen = getNextScreen()) => {
    if (screen) navigation.navigate(screen)
  }
  return { getCurrentScreenName, getNextScreen, getProgressPercentage, goOn }
}
