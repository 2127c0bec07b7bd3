import { createContext, use, type ReactNode } from 'react'
import { ThemeProvider } from 'react-native-paper'
import { darkTheme, useAppTheme, type MaterialTheme } from '#/theme/appTheme'

const OuterTheme = createContext<MaterialTheme | undefined>(undefined)

/** The header stands on a dark picture in either appearance. */
export const HeaderTheme = ({ children }: { children: ReactNode }) => (
  <OuterTheme value={useAppTheme()}>
    <ThemeProvider theme={darkTheme}>{children}</ThemeProvider>
  </OuterTheme>
)

/** For sheets that a header's button opens: they look like all others. */
export function ScreenTheme({ children }: { children: ReactNode }) {
  const theme = use(OuterTheme)
  return theme ? <ThemeProvider theme={theme}>{children}</ThemeProvider> : children
}
