/** The headline of the targets. @param difference from the lifter's expenditure to their target */
export function getStrategy(weightChangePerWeek: number, difference: number) {
  if (weightChangePerWeek === 0) return 'Maintaining'
  return difference < 0 ? 'Caloric Deficit' : 'Caloric Surplus'
}
