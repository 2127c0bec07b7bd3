/** Only browsers have a history beside the app's own. */
export const holdHistory =
  (_close: () => void): (() => void) =>
  () => {}
