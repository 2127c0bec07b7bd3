/*
 * Opens the override screen with the ratings that useReadiness gives at the moment of the last
 * render.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { TrainingRoutes } from '#/navigation/routes'
import { IconButton } from '#/ui/buttons/IconButton'
import { useReadiness } from './useReadiness'

/** Leads to the day's ratings, which the lifter can override. */
export function ReadinessButton() {
  const navigation = useNavigation<NativeStackNavigationProp<TrainingRoutes>>()
  const { programReadiness } = useReadiness()
  return (
    <IconButton
      variant="text"
      size="medium"
      icon="battery-2"
      accessibilityLabel="Adjust Readiness Ratings"
      onPress={() => navigation.navigate('AdjustReadinessRatingsScreen', { programReadiness })}
    />
  )
}
