import type { ViewProps } from 'react-native'

/** For a page that waits beside the shown one: out of sight it takes no focus and isn't read aloud. */
export const outOfReach = { inert: true, 'aria-hidden': true } as ViewProps
