type Rgba = readonly [red: number, green: number, blue: number, alpha: number]

const NAMED: Record<string, Rgba> = {
  black: [0, 0, 0, 1],
  white: [255, 255, 255, 1],
  red: [255, 0, 0, 1],
  transparent: [0, 0, 0, 0],
}

function parseHex(digits: string): Rgba {
  const pairs = digits.length < 6 ? [...digits].map(digit => digit + digit) : (digits.match(/../g) ?? [])
  const [red = 0, green = 0, blue = 0, alpha = 255] = pairs.map(pair => parseInt(pair, 16))
  return [red, green, blue, alpha / 255]
}

/** Reads every notation in which the theme holds a colour. */
export function parseColor(color: string): Rgba {
  const named = NAMED[color]
  if (named) return named
  const hex = /^#((?:[\da-f]{3,4}){1,2})$/i.exec(color)?.[1]
  if (hex) return parseHex(hex)
  const parts = /^rgba?\((.+)\)$/.exec(color)?.[1]?.split(',').map(Number)
  if (!parts || parts.length < 3 || parts.some(Number.isNaN)) throw new Error(`Not a colour: ${color}`)
  const [red = 0, green = 0, blue = 0, alpha = 1] = parts
  return [red, green, blue, alpha]
}

const thousandths = (value: number) => Math.round(value * 1000) / 1000

const formatColor = ([red, green, blue, alpha]: Rgba) =>
  `rgba(${Math.round(red)}, ${Math.round(green)}, ${Math.round(blue)}, ${thousandths(alpha)})` as const

/** The colour with this opacity (0 to 1) in place of its own. */
export function rgba(color: string, opacity: number) {
  const [red, green, blue] = parseColor(color)
  return formatColor([red, green, blue, opacity])
}

/** The colour between two, in which the first has the share `weight` (0 to 1). */
export function mix(weight: number, first: string, second: string) {
  const [a, b] = [parseColor(first), parseColor(second)]
  const channel = (index: 0 | 1 | 2 | 3) => weight * a[index] + (1 - weight) * b[index]
  return formatColor([channel(0), channel(1), channel(2), channel(3)])
}

/** Raises the lightness (as in hue, saturation, lightness) by `amount`, a fraction of its full range. */
export function lighten(amount: number, color: string) {
  const [red, green, blue, alpha] = parseColor(color)
  const [low, high] = [Math.min(red, green, blue) / 255, Math.max(red, green, blue) / 255]
  const lightness = (low + high) / 2
  const lighter = Math.min(1, lightness + amount)
  // At equal hue and saturation, a channel's distance from the lightness grows with the room towards black and white.
  const room = (level: number) => 1 - Math.abs(2 * level - 1)
  const stretch = room(lightness) > 0 ? room(lighter) / room(lightness) : 0
  const channel = (value: number) => 255 * (lighter + (value / 255 - lightness) * stretch)
  return formatColor([channel(red), channel(green), channel(blue), alpha])
}
