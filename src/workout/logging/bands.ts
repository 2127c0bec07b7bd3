import type { BandCounts } from '#/model/exerciseTypes'

/** From light to strong. */
export const BAND_NAMES = ['micro', 'mini', 'monsterMini', 'light', 'average', 'strong'] as const

export const noBands: BandCounts = Object.fromEntries(BAND_NAMES.map(name => [name, 0]))

export const countBands = (bands: BandCounts): number =>
  Object.values(bands).reduce((sum, count) => sum + count, 0)

/** "monsterMini" is the Monster Mini. */
const toWords = (name: string) =>
  name[0]!.toUpperCase() + name.slice(1).replace(/[A-Z]/g, letter => ` ${letter}`)

/** "Mini + 2 Light" */
export const describeBands = (bands: BandCounts): string =>
  BAND_NAMES.flatMap(name => {
    const count = bands[name] ?? 0
    return count ? (count > 1 ? `${count} ` : '') + toWords(name) : []
  }).join(' + ')
