/*
 * Holds the fixed sizes for corners, paddings and shadows as plain constants.
 */
import type { ViewStyle } from 'react-native'

/** `round` is larger than any control, so it draws a pill or a circle. */
export const CORNER_RADIUS_MAP = {
  round: 100,
  XXL: 28,
  XL: 18,
  L: 12,
  M: 10,
  S: 8,
  XS: 6,
  XXS: 5,
  XXXS: 4,
  none: 0,
} as const

/**
 * A letter means a different number in each scale: `S` is 12 here, 11 in the vertical paddings and
 * 8 as a corner radius.
 */
export const PADDING_HORIZONTAL = { XXL: 24, XL: 20, L: 18, M: 16, S: 12 } as const

export const PADDING_VERTICAL = { XL: 18, L: 13, M: 12, S: 11, XS: 8, XXS: 4 } as const

/**
 * iOS draws from the `shadow` properties and Android from `elevation`, so a change of depth has to
 * be made in both. `satisfies` checks each entry as a style yet keeps the names as exact keys.
 */
export const shadows = {
  containerHigh: {
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 10 },
    shadowOpacity: 0.3,
    shadowRadius: 50,
    elevation: 20,
  },
  containerMid: {
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.05,
    shadowRadius: 20,
    elevation: 3,
  },
  containerLow: {
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.2,
    shadowRadius: 32,
    elevation: 2,
  },
  containerFaint: {
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.02,
    shadowRadius: 40,
    elevation: 1,
  },
} satisfies Record<string, ViewStyle>
