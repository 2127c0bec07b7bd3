import { darkTheme, type MaterialTheme } from '#/theme/appTheme'
import namedColors, { appTheme } from '#/theme/formTheme'

const { primary: navy, secondary: lightNavy, skyBlue, white } = namedColors
const { components } = darkTheme

const buttons = {
  primary: skyBlue,
  onPrimary: navy,
  secondary: lightNavy,
  onSecondary: white,
  onText: skyBlue,
}

/** The dark theme in the legacy screens' colours, for the newer widgets and sheets that they show. */
export const legacyTheme: MaterialTheme = {
  ...darkTheme,
  colors: {
    ...darkTheme.colors,
    surface: navy,
    surfaceContainerHighest: lightNavy,
    bgElevatedPrimary: navy,
    error: appTheme['color-warning-500'],
  },
  components: {
    ...components,
    button: { ...components.button, colors: { ...components.button.colors, ...buttons } },
  },
}
