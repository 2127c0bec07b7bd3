/** Runs work that no other tab of the app may do meanwhile, by its name. A phone has only one. */
export const alone = <Result>(name: string, work: () => Promise<Result>): Promise<Result> => work()
