import { createContext, useState } from 'react'
import { useColorScheme } from 'react-native'
import { useProfile } from '#/state/profile'
import type { ThemeChoice } from '#/state/profileTypes'
import { followProfile, resolveTheme, type HeldChoice } from './appearance'

export const ThemeContext = createContext({
  themeState: 'system' as ThemeChoice,
  updateThemeState: (_choice: ThemeChoice) => {},
})

/** For the root: the appearance that the user has chosen, and what it comes to on this device. */
export function useThemeState() {
  const stored = useProfile().theme
  const colorScheme = useColorScheme()
  const [latest, setHeld] = useState<HeldChoice>({ choice: 'system', stored: undefined })
  const held = followProfile(latest, stored)
  if (held !== latest) setHeld(held)
  return {
    themeState: held.choice,
    updateThemeState: (choice: ThemeChoice) => setHeld(current => ({ ...current, choice })),
    colorScheme,
    theme: resolveTheme(held.choice, colorScheme),
  }
}
