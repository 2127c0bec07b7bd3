import type { ThemeChoice } from '#/state/profileTypes'

/** The appearance choices, in the order in which the settings show them. */
export const themes = ['light', 'dark', 'system'] as const satisfies readonly ThemeChoice[]

export interface HeldChoice {
  choice: ThemeChoice
  /** What the profile held when the choice was made. */
  stored: string | undefined
}

const choiceOf = (stored: string | undefined) => themes.find(theme => theme === stored) ?? 'system'

/**
 * The profile wins whenever it changes, and not before: what the user has just chosen stays while it is being written.
 * A profile that loses its theme belongs to a user who has gone.
 */
export const followProfile = (held: HeldChoice, stored: string | undefined): HeldChoice =>
  stored === held.stored ? held : { choice: choiceOf(stored), stored }

export function resolveTheme(choice: ThemeChoice, colorScheme: string | null | undefined): 'light' | 'dark' {
  if (choice !== 'system') return choice
  return colorScheme === 'dark' ? 'dark' : 'light'
}
