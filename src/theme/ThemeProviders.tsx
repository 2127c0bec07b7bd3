import { useEffect, type ReactNode } from 'react'
import { Platform, StatusBar } from 'react-native'
import { PaperProvider } from 'react-native-paper'
import { darkTheme, lightTheme } from './appTheme'
import { ThemeContext, useThemeState } from './useThemeState'

/** Gives everything below it the appearance that the user has chosen. Sheets and portals open inside it. */
export function ThemeProviders({ children }: { children: ReactNode }) {
  const { theme, themeState, updateThemeState } = useThemeState()
  useEffect(() => {
    // For what the page draws itself: `alert.web.ts`.
    if (Platform.OS === 'web') document.documentElement.dataset.theme = theme
  }, [theme])
  return (
    <ThemeContext value={{ themeState, updateThemeState }}>
      <StatusBar barStyle={theme === 'light' ? 'dark-content' : 'light-content'} />
      <PaperProvider theme={theme === 'light' ? lightTheme : darkTheme}>{children}</PaperProvider>
    </ThemeContext>
  )
}
