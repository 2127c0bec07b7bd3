/*
 * Knows the weights that have a name of their own, in pounds and in kilograms, and what each is
 * worth. `findMilestone` looks a weight up in the table of its unit and adds the points. Ranking
 * uses these points only to choose between candidates of equal rank.
 */
import type { AwardRecord, WeightUnit } from '#/model/exerciseTypes'

/** A round weight that a lifter remembers. */
export type Milestone = Required<Pick<AwardRecord, 'milestonePoints' | 'milestoneName' | 'milestoneIcon'>>

/**
 * Keys are exact weights in the unit itself, never converted: 100 has a name in kilograms but none
 * in pounds. Fractions work as keys too, as 302.5 does.
 */
const NAMES: Record<WeightUnit, Readonly<Record<number, string>>> = {
  lb: {
    1000: '1,000 lb Club',
    800: 'Unstoppable',
    765: 'Rarefied Air',
    750: 'Someone Else Unload This',
    700: 'Did That Just Happen?',
    675: 'Put On A Clinic',
    600: "OK Now It's Serious",
    585: 'Six Shooter',
    555: 'The SSSpecial',
    550: 'A Whole Pig',
    500: 'Lifetime Achievement',
    495: "Count 'Em",
    455: 'The Heart Of A Blue Whale',
    420: 'Blaze It',
    405: 'Plate Gremlin',
    400: 'Ascending',
    365: 'Head Turner',
    315: '3 Plate Date',
    300: 'Triple The Fun',
    275: 'Heating Up',
    225: '2 Plates!',
    200: 'Hundreds Of Pounds',
    185: 'One And A Quarter',
    150: "Now We're Cooking",
    135: "Baby's First 45s",
    115: "Riding 35's",
    95: 'A Quarter For Your Thoughts',
  },
  kg: {
    500: '500 kg Club',
    400: 'Not Even Human',
    370: 'Best Of The Best',
    350: 'Itching For 800',
    320: 'All The Plates',
    302.5: '666 The Number Of The Beast',
    300: 'Spartans! Prepare For Glory!',
    270: 'I Am Power',
    260: "OK Now It's Serious",
    250: 'The 1%',
    220: 'Sea Of Red',
    200: 'Major League',
    170: 'Three Plate Date: Expert Edition',
    150: 'Red Touch Yellow Kill A Fellow',
    120: 'Two Reds!',
    100: '100kg!!',
    90: "90's Comeback",
    80: "Totally 80's",
    70: 'First Red Plate',
    60: 'Baby Blues',
    50: 'Mellow Yellow',
    40: 'Green Machine',
  },
}

/** Stored with awards, so they stay as they are. */
function getPoints(weight: number, unit: WeightUnit): number {
  // Two weights have points of their own; any other gets 2000 more than its number, so 315 lb is
  // worth 2315.
  if (unit === 'lb') return { 1000: 21000, 95: 295 }[weight] ?? 2000 + weight
  if (weight === 500) return 11000
  // From 100 kg on the bonus is 1000 instead of 100: 90 kg gives 190, 100 kg gives 1100. The 500
  // kg above is an exception with its own value.
  return weight + (weight >= 100 ? 1000 : 100)
}

/** The milestone at exactly this weight. */
export function findMilestone(weight: number, unit: WeightUnit): Milestone | undefined {
  // There is no rounding to the nearest name: 121 kg finds nothing, though 120 kg does.
  const milestoneName = NAMES[unit][weight]
  return milestoneName === undefined
    ? undefined
    : { milestonePoints: getPoints(weight, unit), milestoneName, milestoneIcon: 'lightning' }
}
