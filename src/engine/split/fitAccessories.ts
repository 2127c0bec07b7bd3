/** More than this takes two hours, and the last third of it does nothing. */
const MOST_SETS_A_DAY = 24
export const FEWEST_SETS = 2

/** On days with much heavy work the accessories give way, the longest ones first. Those done in pairs stay alike. */
export function fitAccessories(mainSets: number, accessories: readonly number[]): number[] {
  let most = Math.min(Math.max(FEWEST_SETS, ...accessories), MOST_SETS_A_DAY)
  const fit = () => accessories.map(sets => Math.min(sets, most))
  while (most > FEWEST_SETS && mainSets + fit().reduce((sum, sets) => sum + sets, 0) > MOST_SETS_A_DAY) most--
  return fit()
}

/** The same for accessories that stand alone: they give way set by set, the latest ones first. */
export function fitSingleAccessories(mainSets: number, accessories: readonly number[]): number[] {
  const fitted = [...accessories]
  let extra = fitted.reduce((sum, sets) => sum + sets, mainSets) - MOST_SETS_A_DAY
  while (extra-- > 0) {
    const most = Math.max(...fitted)
    if (most <= FEWEST_SETS) break
    fitted[fitted.lastIndexOf(most)] = most - 1
  }
  return fitted
}
