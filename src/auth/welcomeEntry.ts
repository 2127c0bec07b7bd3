/** Only a browser keeps a history in which the welcome pages need a place. */
export function keepWelcomeEntry(): void {}

/** Calls once the user goes back to the welcome pages by something else than the app's own buttons. */
export const onWelcomeEntry =
  (_goBack: () => void): (() => void) =>
  () => {}
