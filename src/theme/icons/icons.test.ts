/*
 * Checks the icon table through its lookup functions: which variants each name has, that the pen
 * stays inside the drawing box, and that other texts are refused. The first two tests walk the
 * whole list of names, so a new icon is covered at once but must also be entered in the table of
 * names here. The path check uses the small reader of SVG path data at the end.
 */
import { expect, test } from 'vitest'
import { iconDrawing, isIconName, svgIconList, type IconVariant } from './icons'

/**
 * The first test joins the variants that it finds in this order, so the keys below must keep to
 * it: 'line filled', not 'filled line'.
 */
const variants: IconVariant[] = ['line', 'filled', 'gestalt', 'mono']

/**
 * Each key is the complete set of variants for its names. `sun` stands under 'line filled', so a
 * missing filled drawing fails, and so does an extra mono one.
 */
const namesByVariants: Record<string, string> = {
  line: 'activity-2 ai-cube-3 alert-octagon align-justify align-vertically arrow-back arrow-bottom arrow-bottom-right arrow-left arrow-left-curved-circle arrow-filter-down arrow-forward arrow-right arrow-right-rec arrow-swap-rec arrow-up-arrow-down arrow-top arrow-top-rec arrow-top-right back balance-scale-2 bar-chart-1 barcode battery-2 battery-charging beach bell bread bulb calendar-dates calendar-event calendar-number camera chart-line chevron-down chevron-left chevron-right chevron-up clipboard-check clipboard-text code compass cross crown cutlery-3 cutlery-4 dashboard decreasing diskette dumbbell dumbbell-off edit egg ellipse elements est-max export-2 eye eye-slash fast-forward fasting female filter flag flag-2 flag-3 flag-goal gear-1 gear-2 grad-cap graph-1 graph-2 grid-14 grid-16 hashtag-rec headphones-2 hexagon image3 increasing kebab layers leaf left-arrow link2 link3 list-unordered-2 loader log-out-2 lose male medal menu minus minus-octogon mood no-history note-new note-text placeholder plus podium-2 question refresh refresh-cw repeat-vector restart rewind right-arrow rocket rotate-ccw rotate-cw route routing-1 scale-1 share shield-check shuffle skip sliders-horiz-2 sliders-vert-2 speed star stop-watch stop-watch-slash stress-index swap target-2 text thermometer timer timer-2-variant trash travel2 trend-up trophy two-rows unchecked unlock-2 user user-cross volume weighter widget-1 winter wrench zoom-in progression-alternating-a progression-alternating-b progression-pacing-a progression-pacing-b progression-grid progression-minus-half-int-linear progression-minus-one-int-inverted-plateau progression-minus-one-int-linear progression-plus-half-int-linear progression-plus-one-int-inverted-plateau progression-plus-one-int-linear progression-plus-one-int-plateau progression-static',
  filled:
    'add ai-magic alert-triangle apple-carrot arrow-dropdown arrow-right-triangular arrow-up-triangular bicep bolt-new calendar cancel discord favorite first-set image legacy-add legacy-added lifebuoy maintain more-horiz movement nutrition-new one-two-three play scribble string-integer thermostat user-circle-new warmup',
  'line filled':
    'alert-circle arrow-right-curved-circle arrow-swap calendar-person check-circle check-rec clock-plus cross-circle edit-2 email equalizer-new gear heart lock2 mic minus-circle moon note-2-text plus-circle sliders-horiz sun',
  gestalt: 'badge-check bar-chart-4 check-box-multi circle diamond down-arrow graph-3 level timer-2 up-arrow',
  'line gestalt': 'book-open bug copy history search target time',
  'line mono': 'align-middle soundwave trend-up-2',
  'line filled gestalt': 'check edit-3 info',
  'line gestalt mono': 'fire',
  'line filled gestalt mono': 'lightning',
}

test('every icon draws in exactly the variants that it is asked for in', () => {
  const expected = Object.entries(namesByVariants).flatMap(([drawn, names]) =>
    names.split(' ').map(name => [name, drawn]),
  )
  const actual = svgIconList.map(name => [
    name,
    variants.filter(variant => iconDrawing(name, variant)).join(' '),
  ])
  // Arrays are compared in order, so the drawings have to be declared in the same sequence as the
  // names above.
  expect(actual).toEqual(expected)
})

test('every drawing is a path that stays on its 24 by 24 grid', () => {
  const outside = svgIconList.flatMap(name =>
    variants
      .filter(variant => {
        const path = iconDrawing(name, variant)
        // A missing variant is no failure here; the first test decides which ones must exist.
        return path !== undefined && !staysOnGrid(path)
      })
      .map(variant => `${name} ${variant}`),
  )
  expect(outside).toEqual([])
})

// `constructor` is inherited by plain objects, so it is refused only because the lookup asks for
// own keys. `Sun` shows that case counts, as `sun` is an icon.
test.each(['', 'constructor', 'Sun', 'lightning-filled'])('%j is no icon', name => {
  expect(isIconName(name)).toBe(false)
  expect(iconDrawing(name, 'line')).toBeUndefined()
})

/** Follows the pen; false where a command lacks numbers or the pen leaves the grid. */
function staysOnGrid(path: string): boolean {
  // How many numbers one segment of each command takes. An arc needs its two flags written apart,
  // because '01' would be read as one number.
  const lengths: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, a: 7, z: 0 }
  let [x, y, startX, startY] = [0, 0, 0, 0]
  return [...path.matchAll(/([a-z])([^a-z]*)/gi)].every(([, letter = '', text = '']) => {
    const command = letter.toLowerCase()
    const length = lengths[command]
    const values = text.match(/-?(\d+\.?\d*|\.\d+)/g)?.map(Number) ?? []
    // A command may repeat its set of numbers, so `l` accepts 2, 4 or 6 but not 3. `z` must have
    // none, which also keeps the loop below from stepping by 0 for ever.
    if (length === undefined || (length ? values.length === 0 || values.length % length : values.length))
      return false
    if (command === 'z') [x, y] = [startX, startY]
    for (let at = 0; at < values.length; at += length) {
      // A small letter is relative to the pen, a capital to the grid's corner. 'M12 2h4v3' goes to
      // 12,2, then 16,2, then 16,5.
      const [originX, originY] = letter === command ? [x, y] : [0, 0]
      const end = values.slice(at, at + length)
      // The end point is the last pair of a segment: items 4 and 5 of a `c`, 5 and 6 of an `a`.
      // Control points are not measured.
      if (command !== 'v') x = originX + (end[command === 'h' ? 0 : length - 2] ?? NaN)
      if (command !== 'h') y = originY + (end[length - 1] ?? NaN)
      // Only the first pair of an `m` opens a subpath, to which `z` returns; further pairs are
      // lines.
      if (command === 'm' && at === 0) [startX, startY] = [x, y]
      // Written as a negated range so that NaN, which fails every comparison, is rejected too.
      if (!(x >= 0 && x <= 24 && y >= 0 && y <= 24)) return false
    }
    return true
  })
}
