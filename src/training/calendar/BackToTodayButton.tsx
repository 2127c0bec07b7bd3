/*
 * Fades a button in while the selected week differs from the current one, and out again otherwise.
 * Hidden, it takes neither touches nor focus.
 */
import { useEffect } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { Button } from '#/ui/buttons/Button'

/** Leads back to the week that the lifter is in. It keeps its place while it is hidden. */
export function BackToTodayButton() {
  const { activeWeek, currentWeek, animateToCurrentWeek } = useActiveWeekContext()
  // Without a current week there is nowhere to go back to. With current week 5, week 4 shows the
  // button, and so does having no week selected.
  const isShown = currentWeek !== undefined && activeWeek?.startingWeek !== currentWeek
  const opacity = useSharedValue(isShown ? 1 : 0)
  useEffect(() => opacity.set(withTiming(isShown ? 1 : 0, { duration: 200 })), [isShown, opacity])
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  return (
    <Animated.View aria-hidden={!isShown} style={[{ pointerEvents: isShown ? 'auto' : 'none' }, faded]}>
      <Button variant="primary" size="small" tabIndex={isShown ? 0 : -1} onPress={animateToCurrentWeek}>
        Today
      </Button>
    </Animated.View>
  )
}
