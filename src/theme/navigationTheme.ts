import { DarkTheme, DefaultTheme } from '@react-navigation/native'
import { adaptNavigationTheme } from 'react-native-paper'
import { darkTheme, lightTheme, useAppTheme } from './appTheme'

const adapted = adaptNavigationTheme({
  reactNavigationLight: DefaultTheme,
  reactNavigationDark: DarkTheme,
  materialLight: lightTheme,
  materialDark: darkTheme,
})

/** For the navigation container: backgrounds, headers and bars in the current theme's colours. */
export const useNavigationTheme = () => (useAppTheme().dark ? adapted.DarkTheme : adapted.LightTheme)
