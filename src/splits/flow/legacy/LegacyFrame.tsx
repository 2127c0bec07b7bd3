import type { ReactNode } from 'react'
import { ThemeProvider } from 'react-native-paper'
import { lightTheme } from '#/theme/appTheme'
import { tokens } from '#/theme/tokens'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { StatusBarText } from '#/ui/platform/statusBar'

interface LegacyFrameProps {
  /** For a split that is made already. */
  isDark?: boolean
  children: ReactNode
}

/** The legacy screens look the same by day and by night. */
export const LegacyFrame = ({ isDark = false, children }: LegacyFrameProps) => (
  <ThemeProvider theme={isDark ? duskTheme : dawnTheme}>
    <StatusBarText isLight={isDark} />
    <LinearGradient customGradient={isDark ? dusk : dawn} style={{ flex: 1 }}>
      {children}
    </LinearGradient>
  </ThemeProvider>
)

// The theme's own red can't be read on grounds that grow red.
const { errorContainer, onErrorContainer } = lightTheme.colors
const dawnTheme = { ...lightTheme, colors: { ...lightTheme.colors, error: onErrorContainer } }
const duskTheme = { ...lightTheme, colors: { ...lightTheme.colors, error: errorContainer } }

const dawn = {
  angle: 180,
  colors: [tokens.blueDesaturated_DesatBlue100, tokens.red_Red300],
  locations: [0, 1],
}
const dusk = { angle: 180, colors: ['#1F130F', '#7F2019'], locations: [0, 1] }
