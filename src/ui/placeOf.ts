import type { NativeMethods } from 'react-native'

/** Where in the window a view is. */
export const placeOf = (view: Pick<NativeMethods, 'measureInWindow'>) =>
  new Promise<{ top: number; height: number }>(resolve =>
    view.measureInWindow((_left, top, _width, height) => resolve({ top, height })),
  )
