import { createContext, use, type ReactNode } from 'react'
import { ThemeProvider } from 'react-native-paper'
import { darkTheme, useAppTheme, type MaterialTheme } from '#/theme/appTheme'

const { button, iconButton } = darkTheme.components
const onText = darkTheme.colors.white

/** The picture is as red as a button's text would be. */
const headerTheme: MaterialTheme = {
  ...darkTheme,
  components: {
    ...darkTheme.components,
    button: { ...button, colors: { ...button.colors, onText } },
    iconButton: { ...iconButton, colors: { ...iconButton.colors, onText } },
  },
}

const OuterTheme = createContext<MaterialTheme | undefined>(undefined)

/** The header stands on a dark picture in either appearance. */
export const HeaderTheme = ({ children }: { children: ReactNode }) => (
  <OuterTheme value={useAppTheme()}>
    <ThemeProvider theme={headerTheme}>{children}</ThemeProvider>
  </OuterTheme>
)

/** For sheets that a header's button opens: they look like all others. */
export function ScreenTheme({ children }: { children: ReactNode }) {
  const theme = use(OuterTheme)
  return theme ? <ThemeProvider theme={theme}>{children}</ThemeProvider> : children
}
