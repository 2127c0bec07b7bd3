/**
 * Turns a window's size and its status bar into a device type, a set of scaling functions and a
 * choice of spacing. `deviceMetrics` depends only on its arguments, so it must be called again
 * when the window changes, as the functions it returned keep the old size. The device type it
 * gives is the key into `spacingScales`.
 */
interface DeviceReport {
  width: number
  height: number
  hasNotch: boolean
  statusBarHeight: number
}

export type DeviceType = 'TABLET' | 'SMALL' | 'DEFAULT'

const REFERENCE = { width: 375, height: 667 }
const NOTCH_HEIGHT = 22

export function deviceMetrics({ width, height, hasNotch, statusBarHeight }: DeviceReport) {
  // The two flags aren't exclusive: a window of 800 by 600 sets both. Use `deviceType` where
  // exactly one answer is needed.
  const IS_TABLET = width > 650
  const IS_SMALL_MOBILE = height < 667
  const notchHeight = hasNotch ? NOTCH_HEIGHT : 0
  const deviceType: DeviceType = IS_TABLET ? 'TABLET' : IS_SMALL_MOBILE ? 'SMALL' : 'DEFAULT'
  // 1 on the reference screen. A window of 390 by 844 gives 929.8 / 765.2 = 1.215, so `r(10)` is
  // about 12.15 while `t(10)` stays 10.
  const diagonalScale = Math.hypot(width, height) / Math.hypot(REFERENCE.width, REFERENCE.height)
  return {
    deviceWidth: width,
    deviceHeight: height,
    IS_TABLET,
    IS_SMALL_MOBILE,
    deviceType,
    notchHeight,
    statusBarHeight: statusBarHeight + notchHeight,
    isIosWithNotch: false,
    /** Scales with the screen's diagonal. */
    r: (x: number) => x * diagonalScale,
    /** Scales down with the diagonal, to four fifths at most, and never up. */
    t: (x: number) => x * Math.min(1, Math.max(0.8, diagonalScale)),
    /** Scales with the height. */
    h: (x: number) => (x * height) / REFERENCE.height,
    /** Scales with the width. */
    w: (x: number) => (x * width) / REFERENCE.width,
  }
}

/**
 * `as const` lets the type below be derived from the list, so names at run time and at compile
 * time stay the same.
 */
export const SpacingTypes = ['none', 'xxs', 'xss', 'xs', 's', 'sm', 'm', 'l', 'll', 'xl'] as const
export type SpacingType = (typeof SpacingTypes)[number]

/**
 * The record type demands a value for every step on every device. Small phones differ from `s`
 * upwards; tablets differ from the default only in `ll`.
 */
export const spacingScales: Record<DeviceType, Record<SpacingType, number>> = {
  SMALL: { none: 0, xxs: 2, xss: 3, xs: 4, s: 6, sm: 7, m: 8, l: 16, ll: 20, xl: 24 },
  DEFAULT: { none: 0, xxs: 2, xss: 3, xs: 4, s: 8, sm: 12, m: 16, l: 24, ll: 28, xl: 32 },
  TABLET: { none: 0, xxs: 2, xss: 3, xs: 4, s: 8, sm: 12, m: 16, l: 24, ll: 30, xl: 32 },
}
