/** More than this takes two hours, and the last third of it does nothing. */
const MOST_SETS_A_DAY = 24
export const FEWEST_SETS = 2

/** On days with much heavy work the accessories give way, the longest ones first. */
export function fitAccessories(mainSets: number, accessories: readonly number[]): number[] {
  let most = Math.max(FEWEST_SETS, ...accessories)
  const fit = () => accessories.map(sets => Math.min(sets, most))
  while (most > FEWEST_SETS && mainSets + fit().reduce((sum, sets) => sum + sets, 0) > MOST_SETS_A_DAY) most--
  return fit()
}
