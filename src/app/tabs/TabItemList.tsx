/*
 * Lays out the tab bar and decides what a press does. A press is first emitted as an event that a
 * listener may prevent; then it leads to the tab, or on the training tab to the running workout if
 * there is one. Apart from presses, an effect sets the selected day in the store to that of the
 * running workout, unless the training tab is on a screen where a day is chosen. Both ways derive
 * the day with the same helper.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ProgramWeek } from '#/model/types'
import { setActiveDay } from '#/state/slices/userProgram'
import { Store, useAppDispatch, useTypedSelector, whenRestored, type AppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import type { TabRoutes } from '#/navigation/routes'
import { findRunningWeek } from '../nextWorkout'
import { useWorkoutInfo } from '../useWorkoutInfo'
import { TabItem } from './TabItem'
import { tabBarIcon, tabBarLabels } from './tabs'

type Navigation = BottomTabBarProps['navigation']

/** Where the lifter chooses a day: their choice must not be taken back. */
const choosingDay: readonly (string | undefined)[] = ['Train2HomeScreen', 'TrainingDayScreen']

/**
 * Days count from 1 and array positions from 0: ['complete', 'active'] has 'active' at 1, so the
 * day is 2. Without an 'active' entry the result would be -1 + 1 = 0, which is no day, so pass
 * only a running week.
 */
const runningDayOf = (week: ProgramWeek) => ({
  activeWeek: week.startingWeek,
  activeDay: week.trainingDayStatus.indexOf('active') + 1,
})

const openTrainingHome = (navigation: Navigation) =>
  navigation.navigate('Train2Tab', { screen: 'Train2HomeScreen', pop: true })

/** During a workout the training tab opens on it. */
function onActiveWorkoutTrain2TabPress(navigation: Navigation, dispatch: AppDispatch) {
  // Read from the store and not from a rendered value, as the call may have waited for the restore
  // and needs the weeks as they are by then.
  const runningWeek = findRunningWeek(Store.getState().firestore.ordered.programWeeks ?? [])
  if (!runningWeek) return openTrainingHome(navigation)
  const selection = runningDayOf(runningWeek)
  dispatch(setActiveDay(selection))
  const params = { day: selection.activeDay, week: selection.activeWeek }
  // `initial: false` puts the training home beneath the workout if the tab hasn't been opened yet,
  // so that going back leads there.
  navigation.navigate('Train2Tab', { screen: 'MainTrainingScreen', params, initial: false, pop: true })
}

export function TabItemList({ state, navigation }: BottomTabBarProps) {
  const dispatch = useAppDispatch()
  const { activeWorkout: runningWeek } = useWorkoutInfo()
  const activeWeek = useTypedSelector(({ userProgram }) => userProgram.activeWeek)
  const activeDay = useTypedSelector(({ userProgram }) => userProgram.activeDay)

  // An effect event sees the latest routes without making them a dependency: moving between
  // screens doesn't run the effect again.
  const followWorkout = useEffectEvent((week: ProgramWeek) => {
    const training = state.routes.find(({ name }) => name === 'Train2Tab')?.state
    if (training && choosingDay.includes(training.routes[training.index ?? 0]?.name)) return
    const selection = runningDayOf(week)
    // The selected week and day are dependencies of the effect, so a dispatch runs it once more.
    // This comparison ends the round.
    if (selection.activeWeek !== activeWeek || selection.activeDay !== activeDay)
      dispatch(setActiveDay(selection))
  })
  useEffect(() => {
    if (runningWeek) followWorkout(runningWeek)
  }, [runningWeek, activeWeek, activeDay])

  function press(route: (typeof state.routes)[number], isFocused: boolean) {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
    if (event.defaultPrevented) return
    const isTraining = route.name === ('Train2Tab' satisfies keyof TabRoutes)
    if (isFocused) {
      // On the focused training tab a press goes back to its home, even during a workout. Other
      // focused tabs do nothing.
      if (isTraining) openTrainingHome(navigation)
    } else if (isTraining) whenRestored(() => onActiveWorkoutTrain2TabPress(navigation, dispatch))
    else navigation.navigate(route.name, route.params)
  }

  return (
    <View style={styles.row}>
      {state.routes.map((route, index) => {
        // Labels and routes are matched by position alone, so the navigator has to declare its
        // tabs in the order of the labels.
        const label = tabBarLabels[index]!
        const isFocused = state.index === index
        return (
          <TabItem
            key={route.key}
            isFocused={isFocused}
            icon={tabBarIcon(label)}
            onPress={() => press(route, isFocused)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
          >
            {label}
          </TabItem>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginHorizontal: spacing.m } })
