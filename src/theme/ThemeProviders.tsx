import type { ReactNode } from 'react'
import { PaperProvider } from 'react-native-paper'
import { darkTheme, lightTheme } from './appTheme'
import { ThemeContext, useThemeState } from './useThemeState'

/** Gives everything below it the appearance that the user has chosen. Sheets and portals open inside it. */
export function ThemeProviders({ children }: { children: ReactNode }) {
  const { theme, themeState, updateThemeState } = useThemeState()
  return (
    <ThemeContext value={{ themeState, updateThemeState }}>
      <PaperProvider theme={theme === 'light' ? lightTheme : darkTheme}>{children}</PaperProvider>
    </ThemeContext>
  )
}
