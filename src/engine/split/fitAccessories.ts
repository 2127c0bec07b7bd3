/** More than this takes two hours, and the last third of it does nothing. */
const MOST_SETS_A_DAY = 24
export const FEWEST_SETS = 2

/** On days with much heavy work the accessories give way, set by set, the longest and latest ones first. */
export function fitAccessories(mainSets: number, accessories: readonly number[]): number[] {
  const fitted = [...accessories]
  let extra = fitted.reduce((sum, sets) => sum + sets, mainSets) - MOST_SETS_A_DAY
  while (extra-- > 0) {
    const most = Math.max(...fitted)
    if (most <= FEWEST_SETS) break
    fitted[fitted.lastIndexOf(most)] = most - 1
  }
  return fitted
}
