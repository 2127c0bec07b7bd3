/*
 * Checks the palettes of both schemes against known values, and the colour helpers against results
 * worked out by hand. Both palettes are built once, as the file loads, and the tests only read
 * them.
 */
import { expect, test } from 'vitest'
import { lighten, mix, parseColor, rgba } from './color'
import { schemeColors } from './schemeColors'
import { tokens } from './tokens'

const light = schemeColors('Light')
const dark = schemeColors('Dark')

test('every token and every colour of both schemes is a colour', () => {
  for (const colors of [tokens, light, dark])
    for (const color of Object.values(colors)) expect(() => parseColor(color)).not.toThrow()
})

test('each scheme picks its own tokens', () => {
  // Gives each key's light and dark value as a pair, so every expected row reads light first and
  // dark second.
  const of = (...keys: (keyof typeof light)[]) => keys.map(key => [light[key], dark[key]])
  expect(of('primary', 'surface', 'surfaceContainerLowest', 'errorContainer', 'teal300')).toEqual([
    ['#ff3b30', '#ff3b30'],
    ['#f2f2ef', '#000000'],
    ['#e0e0dd', '#000101'],
    ['#f3958b', '#f3988f'],
    ['#a9cdda', '#b3dae8'],
  ])
  expect(of('textHighContrast', 'inverseTintHeavy', 'tintSolid', 'black5', 'fillPrimary')).toEqual([
    ['#ffffff', '#000000'],
    ['#00000099', '#ffffff99'],
    ['#ffffff', '#000000'],
    ['rgba(0, 0, 0, 0.05)', 'rgba(0, 0, 0, 0.05)'],
    ['rgba(121, 121, 119, 0.2)', 'rgba(121, 121, 119, 0.36)'],
  ])
})

test('colours are faded, mixed and lightened', () => {
  // The new alpha replaces the one the colour came with; the two aren't multiplied.
  expect(rgba('#ff000080', 0.3)).toBe('rgba(255, 0, 0, 0.3)')
  expect(rgba('transparent', 0.3)).toBe('rgba(0, 0, 0, 0.3)')
  // The weight belongs to the first colour and covers alpha too: red is 0.25 × 255 = 63.75,
  // rounded to 64, and alpha is 0.25 × 1 + 0.75 × 0.6 = 0.7.
  expect(mix(0.25, 'white', 'rgba(0, 100, 200, 0.6)')).toBe('rgba(64, 139, 214, 0.7)')
  // The amount is added to the HSL lightness, here 0.4 + 0.2 = 0.6. It stops at 1, so white stays
  // white.
  expect(lighten(0.2, '#336699')).toBe('rgba(102, 153, 204, 1)')
  expect(lighten(0.2, 'white')).toBe('rgba(255, 255, 255, 1)')
  expect(lighten(0.2, 'black')).toBe('rgba(51, 51, 51, 1)')
  expect(() => parseColor('no colour')).toThrow('no colour')
})
