import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { BlurTargetView } from 'expo-blur'
import { createRef, type ReactElement, type RefObject } from 'react'
import { StyleSheet, type View } from 'react-native'
import { useIsRestored } from '#/state/store'
import { MainContainer } from '#/ui/layout/MainContainer'
import { outOfReach } from '#/ui/platform/outOfReach'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import type { TabRoutes } from '#/navigation/routes'
import { lazyScreen } from '../lazyScreen'
import { AnimatedTabBar } from './AnimatedTabBar'
import { HomeStackScreens } from './HomeStackScreens'
import { NutritionTabStack } from './NutritionTabStack'
import { Train2TabStack } from './Train2TabStack'

const Tab = createBottomTabNavigator<TabRoutes>()

const ProfileHomeScreen = lazyScreen(() => import('#/analytics/profile/ProfileHomeScreen'))

// Android blurs only a view that it is told of, and the bar must not lie inside it.
const contents: Record<keyof TabRoutes, RefObject<View | null>> = {
  DashboardTab: createRef(),
  Train2Tab: createRef(),
  NutritionTab: createRef(),
  ProfileTab: createRef(),
}

/** The first tab shows nothing of what is saved, so it's there at once. */
const AfterRestore = ({ children }: { children: ReactElement }) =>
  useIsRestored() ? children : <MainContainer />

interface TabContentProps {
  name: keyof TabRoutes
  children: ReactElement
}

/** The other tabs stay as they were left, and in a browser they lie under the shown one. */
const TabContent = ({ name, children }: TabContentProps) => (
  <BlurTargetView ref={contents[name]} {...(!useIsFocusedScreen() && outOfReach)} style={styles.fill}>
    {name === 'DashboardTab' ? children : <AfterRestore>{children}</AfterRestore>}
  </BlurTargetView>
)

/** The signed-in home: four tabs under a translucent bar. */
export const BottomTab = () => (
  <Tab.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ route, children }) => <TabContent name={route.name}>{children}</TabContent>}
    tabBar={bar => {
      const focused = bar.state.routes[bar.state.index]?.name as keyof TabRoutes
      return <AnimatedTabBar {...bar} blurTarget={contents[focused]} />
    }}
  >
    <Tab.Screen name="DashboardTab" component={HomeStackScreens} />
    <Tab.Screen name="Train2Tab" component={Train2TabStack} />
    <Tab.Screen name="NutritionTab" component={NutritionTabStack} />
    <Tab.Screen name="ProfileTab" component={ProfileHomeScreen} />
  </Tab.Navigator>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
