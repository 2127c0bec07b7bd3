import { flushSync } from 'react-dom'

/** Without it the browser draws the empty page once more before the app gets its turn. */
export const drawAtOnce = (register: () => void) => flushSync(register)
