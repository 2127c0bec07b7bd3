import type { ViewProps } from 'react-native'

/** For a page that waits beside the shown one, or the mere picture of a control: it takes no focus and isn't read aloud. */
export const outOfReach = { inert: true, 'aria-hidden': true } as ViewProps
