import { cycleGraphDataUpdate } from '#/data/macrocycleGraph'
import { getTransitionWeek, getWeekInBlock, isPreparatoryWeek, type WeekBlockCode } from '#/model/weekCode'

// How the weekly sets of a movement run through a block, as shares of those that the lifter has chosen.

/** Less work each week lets a peaking lifter show what they have built. */
const PEAKING_STEPS = [1, 0.85, 0.7]
const PEAKING_ACCESSORIES = 0.5

/** The steps of the lifts, from the block's first week on. */
export function getVolumeSteps(letter: string): number[] {
  if (letter === 'P') return PEAKING_STEPS
  const series = cycleGraphDataUpdate[`${letter}4_1_Linear`]![0]!.SQVolNewOrvane!
  const mean = series.reduce((sum, value) => sum + value, 0) / series.length
  return series.map(value => value / mean)
}

const PREPARATORY_SHARE = 0.65
const TRANSITION_SHARES = { 1: 0.85, 2: 0.9 }

export const isMainLift = (movement: string) => movement === 'SQ' || movement === 'BN' || movement === 'DL'

export function getVolumeStep(code: WeekBlockCode, movement: string): number {
  const isMain = isMainLift(movement)
  const letter = isPreparatoryWeek(code) ? code[1]! : code[0]!
  if (letter === 'P' && !isMain) return PEAKING_ACCESSORIES
  const steps = getVolumeSteps(letter)
  if (isPreparatoryWeek(code)) return steps[0]! * PREPARATORY_SHARE
  const transition = getTransitionWeek(code)
  if (transition) return steps[0]! * TRANSITION_SHARES[transition]
  // Within a block only the lifts grow.
  return isMain ? steps[getWeekInBlock(code)! - 1]! : 1
}
