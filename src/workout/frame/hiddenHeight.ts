import { createContext } from 'react'

/** How much of the sheet's content lies below the screen while the sheet is at its opening stop. */
export const HiddenHeight = createContext(0)
