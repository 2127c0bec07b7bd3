/** Runs work that no other tab of the app may do meanwhile. A phone has only one. */
export const alone = <Result>(work: () => Promise<Result>): Promise<Result> => work()
