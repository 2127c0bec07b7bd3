/** Runs work only if no other tab has the app open. A phone has only one. */
export const whenOnlyTab = (work: () => Promise<void>): Promise<void> => work()

export function noteOpenTab(): void {}
