import { keepsSiteData } from './siteData'

/**
 * Runs work that no other tab of the app may do meanwhile, by its name. Only pages from a safe origin have locks, and those
 * that may keep nothing are refused them: they share nothing with other tabs either.
 */
export const alone = async <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  keepsSiteData && 'locks' in navigator ? await navigator.locks.request(name, work) : work()
