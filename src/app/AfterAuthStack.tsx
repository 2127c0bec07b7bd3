import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { Platform } from 'react-native'
import { ActiveWeekProvider } from '#/program/week/ActiveWeekProvider'
import { useAppTheme } from '#/theme/appTheme'
import type { MainRoutes } from '#/navigation/routes'
import { ModalCard } from '#/ui/platform/statusBar'
import { isInModal } from './isInModal'
import { lazyScreen, type LoadScreen } from './lazyScreen'
import { mainScreens } from './mainScreens'
import { ScreenLayout } from '#/navigation/ScreenLayout'
import { BottomTab } from './tabs/BottomTab'

const Stack = createNativeStackNavigator<MainRoutes>()

const screens = Object.entries(mainScreens).map(([name, [presentation, load]]) => ({
  name: name as keyof MainRoutes,
  presentation,
  // Which parameters a screen takes is checked where the table is written.
  component: lazyScreen(load as unknown as LoadScreen<object>),
}))

/** The signed-in app: the tabs, and every screen that lies over them. */
export function AfterAuthStack() {
  const { cornerRadius } = useAppTheme()
  const modal: NativeStackNavigationOptions = {
    presentation: 'modal',
    // In a browser the page covers the one below, which round corners would show, also beside a sheet's dark layer.
    contentStyle: Platform.OS !== 'web' && {
      borderTopLeftRadius: cornerRadius.XXL,
      borderTopRightRadius: cornerRadius.XXL,
      overflow: 'hidden',
    },
  }
  return (
    <ActiveWeekProvider>
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ route, navigation, children }) => {
          const layout = <ScreenLayout>{children}</ScreenLayout>
          return isInModal(route, navigation.getState().routes) ? <ModalCard>{layout}</ModalCard> : layout
        }}
      >
        <Stack.Screen name="Base" component={BottomTab} />
        {screens.map(({ name, presentation, component }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={presentation === 'modal' ? modal : undefined}
          />
        ))}
      </Stack.Navigator>
    </ActiveWeekProvider>
  )
}
