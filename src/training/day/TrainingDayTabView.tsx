/*
 * Puts the exercises and the stats of the open day into two swipeable tabs. The selected index is
 * local state, so the view starts on the exercises again each time it is mounted.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { TabBar, TabView, type Route } from 'react-native-tab-view'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactText } from '#/theme/fonts'
import { Exercises } from '../plan/Exercises'
import { Stats } from '../stats/Stats'

/**
 * The index counts into this list, and the keys choose the scene. Any key other than "exercises"
 * renders the stats, so a third route needs its own branch in renderScene.
 */
const ROUTES: Route[] = [
  { key: 'exercises', title: 'Exercises' },
  { key: 'stats', title: 'Stats' },
]

/** The two sides of a training day, side by side. */
export function TrainingDayTabView() {
  const { colors } = useAppTheme()
  const [index, setIndex] = useState(0)
  return (
    <TabView
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      renderScene={({ route }) => (route.key === 'exercises' ? <Exercises /> : <Stats />)}
      commonOptions={{ labelStyle: styles.label }}
      renderTabBar={props => (
        <TabBar
          {...props}
          activeColor={colors.onPrimary}
          inactiveColor={colors.onPrimary}
          style={[styles.bar, { borderBottomColor: colors.outlineVariant }]}
          indicatorStyle={{ height: 2, backgroundColor: colors.white100 }}
        />
      )}
    />
  )
}

/**
 * Elevation and shadow are set to zero because the bar is transparent and should show just its
 * bottom line.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent', borderBottomWidth: 1, elevation: 0, shadowOpacity: 0 },
  label: { fontSize: 16, letterSpacing: -0.05, fontFamily: SFCompactText.Semibold600, textAlign: 'center' },
})
