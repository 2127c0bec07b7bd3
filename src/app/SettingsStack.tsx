/*
 * Turns the tables of settings screens into one native stack. The tables are read once, when the
 * module loads, into a list of names, titles and lazy components; the navigator then maps that
 * list to its screens. One screen is kept apart, because it opens as a modal card.
 */
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { SettingsRoutes } from '#/navigation/routes'
import { useAppTheme } from '#/theme/appTheme'
import { ModalCard } from '#/ui/platform/statusBar'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'
import { lazyScreen, type LoadScreen } from './lazyScreen'
import { loadProgramDesign, sharedScreens, titledScreens } from './settingsScreens'

/**
 * The numeric screen is taken out since it is registered by hand below. Left in the rest, it would
 * be in the navigator twice, and names must be unique there.
 */
const { UpdateNumericValueScreen: loadNumericValue, ...splitScreens } = sharedScreens
const Stack = createNativeStackNavigator<SettingsRoutes>()

// Which parameters a screen takes is checked where the tables are written.
const toComponent = (load: unknown) => lazyScreen(load as LoadScreen<object>)

/**
 * Made outside the component on purpose: a component created during a render would be a new type
 * each time, and React would remount the page and lose its state.
 */
const screens: { name: keyof SettingsRoutes; title?: string; component: ReturnType<typeof toComponent> }[] = [
  ...Object.entries(titledScreens).map(([name, [title, load]]) => ({
    name: name as keyof SettingsRoutes,
    title,
    component: toComponent(load),
  })),
  { name: 'MesocyclesHomeScreen', component: toComponent(loadProgramDesign) },
  ...Object.entries(splitScreens).map(([name, load]) => ({
    name: name as keyof SettingsRoutes,
    component: toComponent(load),
  })),
]
const NumericValue = toComponent(loadNumericValue)

/** Every page of the settings. It begins with the page that it is opened for. */
export default function SettingsStack() {
  const { cornerRadius } = useAppTheme()
  const modal: NativeStackNavigationOptions = {
    presentation: 'modal',
    contentStyle: {
      borderTopLeftRadius: cornerRadius.XXL,
      borderTopRightRadius: cornerRadius.XXL,
      overflow: 'hidden',
    },
  }
  // Headers are off by default, and a screen turns its own on by having a title. Those from
  // `sharedScreens` have none here, so the navigator draws no header for them.
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        // On the stack's first page `goBack` is passed on to the parent navigator, so the same
        // button also leaves the settings.
        header: ({ options, navigation }) => (
          <SettingsHeader title={options.title ?? ''} onBackPress={() => navigation.goBack()} bottomBorder />
        ),
      }}
    >
      {screens.map(({ name, title, component }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={{ title, headerShown: !!title }}
        />
      ))}
      <Stack.Screen
        name="UpdateNumericValueScreen"
        component={NumericValue}
        options={modal}
        layout={({ children }) => <ModalCard>{children}</ModalCard>}
      />
    </Stack.Navigator>
  )
}
