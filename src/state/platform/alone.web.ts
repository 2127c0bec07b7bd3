/** Runs work that no other tab of the app may do meanwhile, by its name. Only pages from a safe origin have locks. */
export const alone = async <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? await navigator.locks.request(name, work) : work()
