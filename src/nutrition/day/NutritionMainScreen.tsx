/*
 * Shows one day of the food log and lets the lifter move between days. The shown day comes from
 * one hook, and everything else hangs on it: the header, the switcher, the timeline with its
 * totals, and the days that are read ahead. A press in the switcher changes that day, after which
 * the log is read for the new one. While a day isn't known yet, the page stays usable under a
 * loading indicator.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import type { NutritionRoutes } from '#/navigation/routes'
import { getFoodLogKey, setFastingDay } from '#/program/food/foodLog'
import { useFoodLogDay } from '#/program/food/useFoodLogDay'
import { checkMacrosSoon } from '#/program/targets/checkMacros'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { MainContainer } from '#/ui/layout/MainContainer'
import { useAllCustomFoods } from '../search/customFoods'
import { NutritionTabHeader } from '../search/NutritionTabHeader'
import { DailyTotalsHeader } from './DailyTotalsHeader'
import { DaySwitcher } from './DaySwitcher'
import { FoodLogTimeline } from './FoodLogTimeline'
import { useShownDay } from './useShownDay'

/** One day of eating: what was logged at which hour, and what it adds up to. */
export default function NutritionMainScreen({
  route,
}: NativeStackScreenProps<NutritionRoutes, 'NutritionMain'>) {
  const dispatch = useAppDispatch()
  // shownDay is a time within the day, not its start, and it goes on as the current date to the
  // tab header. A timestamp in the route decides the first day.
  const { shownDay, showDay } = useShownDay(route.params?.timestamp)
  // Until isKnown is true, the totals get no onFast, so no fasting day can be set over a log that
  // hasn't been read.
  const { items, fasting, isKnown } = useFoodLogDay(shownDay)
  // Comparing with true makes missing macro data count as false and keeps the selected value a
  // plain boolean.
  const canUpdateMacros = useTypedSelector(({ macros }) => macros.data?.canUpdateMacros === true)
  useAllCustomFoods() // for a search without a connection
  // Runs once when the screen mounts, not for each day that is shown.
  useEffect(() => {
    dispatch(checkMacrosSoon())
  }, [dispatch])

  return (
    <MainContainer>
      <NutritionTabHeader shouldShowBack={false} currentDate={shownDay} isFasting={fasting} />
      <DaySwitcher timestamp={shownDay} onChange={showDay} />
      <View style={styles.day}>
        <FoodLogTimeline shownDay={shownDay} items={items}>
          <DailyTotalsHeader
            isFasting={fasting}
            onFast={isKnown ? () => void dispatch(setFastingDay(shownDay, true)) : undefined}
            items={items}
            canUpdateMacros={canUpdateMacros}
          />
        </FoodLogTimeline>
        {!isKnown && <LateIndicator />}
      </View>
      <NearbyDays shownDay={shownDay} />
    </MainContainer>
  )
}

/** Most days are there before anybody would see it. It's in nobody's way: food and weight can be logged meanwhile. */
function LateIndicator() {
  const { colors } = useAppTheme()
  return (
    <Animated.View entering={FadeIn.delay(300)} style={styles.indicator}>
      <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
    </Animated.View>
  )
}

/** The days to which the next presses lead are read ahead. */
function NearbyDays({ shownDay }: { shownDay: number }) {
  // Keyed by day, so a step keeps most readers mounted: from March 4 to 5 the days 2 to 6 become 3
  // to 7, and only March 7 is read anew while March 2 is let go.
  return [-2, -1, 0, 1, 2].map(distance => {
    const date = new Date(shownDay)
    date.setDate(date.getDate() + distance)
    return <ReadDay key={getFoodLogKey(date.getTime())} timestamp={date.getTime()} />
  })
}

/**
 * A component of its own because a hook can't be called in a loop. It draws nothing and exists to
 * keep the day's log in use.
 */
function ReadDay({ timestamp }: { timestamp: number }) {
  useFoodLogDay(timestamp)
  return null
}

/**
 * The indicator covers the whole day, so without pointerEvents set to none it would swallow the
 * touches meant for the timeline.
 */
const styles = StyleSheet.create({
  day: { flex: 1 },
  indicator: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
})
