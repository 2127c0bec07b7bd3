/*
 * Gives each plate the size and colour in which the bar drawing shows it, looked up by unit and
 * weight.
 */
import type { WeightUnit } from '#/model/exerciseTypes'

/** Millimetres, and the colour of competitions. */
export interface PlateLook {
  /**
   * At most 450, the height of the drawing in BarLoad, which centres plates by it: 230 starts at
   * 110.
   */
  diameter: number
  thickness: number
  color: string
}

const RED = '#d62f2f'
const BLUE = '#2566c8'
const YELLOW = '#f2c230'
const GREEN = '#2f9e4f'
const WHITE = '#f4f4f2'
const BLACK = '#666666' // rubber, which must stand out from a dark page
const CHROME = '#b4b8bd'

const look = (diameter: number, thickness: number, color: string): PlateLook => ({
  diameter,
  thickness,
  color,
})

/**
 * The unit comes first because the same number can mean different plates: 25 is red in kg and
 * green in lb.
 */
const LOOKS: Record<WeightUnit, Readonly<Record<number, PlateLook>>> = {
  kg: {
    50: look(450, 106, GREEN),
    25: look(450, 65, RED),
    20: look(450, 54, BLUE),
    15: look(450, 42, YELLOW),
    10: look(450, 34, GREEN),
    5: look(230, 26, WHITE),
    2.5: look(210, 19, BLACK),
    1.25: look(160, 12, CHROME),
  },
  lb: {
    100: look(450, 106, GREEN),
    55: look(450, 65, RED),
    45: look(450, 54, BLUE),
    35: look(450, 42, YELLOW),
    25: look(450, 34, GREEN),
    10: look(230, 26, WHITE),
    5: look(210, 19, BLACK),
    2.5: look(160, 12, CHROME),
  },
}

/**
 * Undefined for a weight without an entry; BarLoad then leaves that plate out.
 */
export const getPlateLook = (plate: number, unit: WeightUnit): PlateLook | undefined => LOOKS[unit][plate]
