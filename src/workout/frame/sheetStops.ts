/** Where the sheet's top edge can rest; 0 is a strip at the foot of the screen. */
export const BELOW_TITLE = 1
export const BELOW_HEADER = 2
/** Its handle is out of sight: the content begins at the header's edge. */
export const BEHIND_HEADER = 3

export const STRIP_HEIGHT = 40
/** So far the last stop lies under the header, which hides the sheet's round corners. */
const HIDDEN_HEIGHT = 35

interface Measures {
  screenHeight: number
  headerHeight: number
  /** From the top of the screen, header included. */
  titleBottom: number
  tabBarHeight: number
}

export type SheetStops = ReturnType<typeof sheetStops>

/** The sheet's height at each stop. */
export function sheetStops({ screenHeight, headerHeight, titleBottom, tabBarHeight }: Measures) {
  const strip = tabBarHeight + STRIP_HEIGHT
  const belowHeader = screenHeight - headerHeight
  // A title in very large letters leaves the sheet half of the room at least.
  const belowTitle = Math.max(screenHeight - titleBottom, (strip + belowHeader) / 2)
  return [strip, belowTitle, belowHeader, belowHeader + HIDDEN_HEIGHT] as const
}
