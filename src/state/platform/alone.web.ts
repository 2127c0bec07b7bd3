/** Runs work that no other tab of the app may do meanwhile. Browsers have locks only for pages from a safe origin. */
export const alone = async <Result>(work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? await navigator.locks.request('documents', work) : work()
