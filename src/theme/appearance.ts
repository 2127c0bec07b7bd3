/** The appearance choices, in the order in which the settings show them. */
export const themes = ['light', 'dark', 'system'] as const
export type ThemeChoice = (typeof themes)[number]
