/*
 * Builds the SVG content of the pictures on the app's cards: a chart of made-up progress, a heart,
 * two portraits, a curve of stress and recovery, and a training week. All of it is text that is
 * put together once, when the module loads, and the exported list pairs it with file names and
 * sizes. The chart's lines come from a generator with a fixed start, so the order in which numbers
 * are drawn from it decides how the chart looks.
 */
import { inWhite, manLifting, womanLifting } from './athletes.mjs'
import { neutral, red, white } from './palette.mjs'

/**
 * The text goes into the markup as it is, so a character such as < would have to be escaped by the
 * caller. Outfit is not a system font: the page that shows the drawing has to supply it.
 */
const caption = (x, y, text, colour, anchor = 'start', size = 13) =>
  `<text x="${x}" y="${y}" font-family="Outfit" font-size="${size}" fill="${colour}" text-anchor="${anchor}">${text}</text>`

/**
 * Joins the points by curves that are level at each point, so a high or low point of the list is
 * also one of the curve. From 24,172 to 66,216 the middle is 45, which gives "C45 172 45 216 66
 * 216".
 */
const smooth = points =>
  points
    .map(([x, y], index) => {
      const [beforeX, beforeY] = points[index - 1] ?? []
      // The first point has none before it, so this is NaN there, but the first point only writes
      // an M and doesn't use it.
      const middle = (beforeX + x) / 2
      return index ? `C${middle} ${beforeY} ${middle} ${y} ${x} ${y}` : `M${x} ${y}`
    })
    .join('')

/** The same lines at every run. */
const random = (() => {
  let seed = 7
  // The product stays below 2 to the power of 53, so it is exact. The modulus is prime and the
  // seed never becomes 0, so results lie between 0 and 1, without either end.
  return () => (seed = (seed * 16807) % 2147483647) / 2147483647
})()

const steps = Array.from({ length: 8 }, (_, step) => step / 7)
/**
 * Each line takes 13 numbers from the generator: three for the gain, one for the start, one for
 * the pace and eight for the steps. One more or fewer changes all lines that follow.
 */
const climbs = Array.from({ length: 500 }, () => {
  // The mean of three numbers gathers around a half, so most gains are near 102 and few come close
  // to 20 or 185.
  const gain = 20 + 165 * ((random() + random() + random()) / 3)
  const start = 226 - 26 * random()
  const pace = 0.6 + 0.5 * random()
  // Heights are y values, so a gain is subtracted. The jitter grows with the step, from nothing at
  // the start to 8 up or down at the end. The highest possible point is 200 - 185 - 8 = 7, still
  // inside the picture.
  return steps.map(step => start - gain * step ** pace + 16 * (random() - 0.5) * step)
})
const average = steps.map((_, step) => climbs.reduce((sum, climb) => sum + climb[step], 0) / climbs.length)
/**
 * The eight steps spread over x 34 to 358, the ends of the axis below them.
 */
const drawn = heights =>
  `M${heights.map((height, step) => `${34 + steps[step] * 324} ${height.toFixed(1)}`).join('L')}`

/** An illustration, and marked as one: the lines are made up. */
const progress = ({ paper, ink, lines, opacity }) => `
  <defs><linearGradient id="average" x2="0" y2="1"><stop stop-color="${red[500]}" stop-opacity=".28"/><stop offset="1" stop-color="${red[500]}" stop-opacity="0"/></linearGradient></defs>
  <rect width="390" height="286.667" fill="${paper}"/>
  ${climbs.map(climb => `<path d="${drawn(climb)}" fill="none" stroke="${lines}" stroke-width=".7" opacity="${opacity}"/>`).join('')}
  <path d="${drawn(average)}V240H34Z" fill="url(#average)"/>
  <path d="${drawn(average)}" fill="none" stroke="${red[500]}" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>
  <circle cx="358" cy="${average.at(-1)}" r="8" fill="${red[500]}" stroke="${paper}" stroke-width="3"/>
  <path d="M34 240H358" stroke="${ink}" stroke-width="1.5" opacity=".35"/>
  ${caption(34, 34, 'Strength', ink)}${caption(358, 262, 'Time in training', ink, 'end')}
  <g opacity=".55">${caption(34, 262, 'Illustration', ink, 'start', 11)}</g>`

const dark = (id, height) =>
  `<defs><linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${neutral[77]}"/><stop offset="1" stop-color="${neutral[92]}"/></linearGradient></defs><rect width="352" height="${height}" fill="url(#${id})"/>`

const heart =
  'M0 62C-34 36 -72 8 -72 -26C-72 -50 -54 -66 -34 -66C-18 -66 -6 -58 0 -46C6 -58 18 -66 34 -66C54 -66 72 -50 72 -26C72 8 34 36 0 62Z'

const health = `${dark('night', 218)}
  <defs><linearGradient id="pulse" gradientUnits="userSpaceOnUse" x2="352"><stop offset=".05" stop-color="${white}" stop-opacity="0"/><stop offset=".35" stop-color="${white}"/><stop offset=".65" stop-color="${white}"/><stop offset=".95" stop-color="${white}" stop-opacity="0"/></linearGradient><linearGradient id="heart" x2=".6" y2="1"><stop stop-color="${red[400]}"/><stop offset="1" stop-color="${red[600]}"/></linearGradient></defs>
  ${[92, 124, 156].map(radius => `<circle cx="176" cy="110" r="${radius}" fill="none" stroke="${white}" stroke-width="1.5" opacity="${0.26 - radius / 900}"/>`).join('')}
  <path d="${heart}" transform="translate(176 112)" fill="url(#heart)"/>
  <path d="M0 112H144L156 84L174 142L192 92L202 112H352" fill="none" stroke="url(#pulse)" stroke-width="6" stroke-linejoin="round"/>`

/**
 * The figure has its feet at the origin, so at half size they stand at 414, far below the card's
 * edge at 217. That edge cuts the figure at 394 above its feet, about the hips.
 */
const portrait = figure => `${dark('gym', 218)}
  <circle cx="176" cy="96" r="84" fill="${red[500]}"/>
  <circle cx="176" cy="96" r="74" fill="none" stroke="${red[700]}" stroke-width="1.5" opacity=".6"/>
  <g transform="translate(176 414) scale(.5)">${figure}</g>`

/**
 * A smaller y is higher: the lows rise from 216 to 150 and 112, the highs from 128 to 94 and 54.
 */
const rounds = smooth([
  [24, 172],
  [66, 216],
  [140, 128],
  [172, 150],
  [232, 94],
  [260, 112],
  [328, 54],
])

/**
 * The middle dot at 103,172 is where the curve from 66,216 to 140,128 crosses the dashed line of
 * the starting level. Moving either of those points moves the crossing, and the dot has to follow
 * by hand.
 */
const cycle = `${dark('night', 254.7)}
  <defs><linearGradient id="gain" x2="0" y2="1"><stop stop-color="${red[500]}" stop-opacity=".45"/><stop offset="1" stop-color="${red[500]}" stop-opacity="0"/></linearGradient></defs>
  <path d="M24 172H328" stroke="${white}" stroke-width="1.5" stroke-dasharray="6 6" opacity=".45"/>
  <path d="${rounds}V230H24Z" fill="url(#gain)"/>
  <path d="${rounds}" fill="none" stroke="${red[500]}" stroke-width="5" stroke-linecap="round"/>
  ${[
    [66, 216],
    [103, 172],
    [140, 128],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="6" fill="${white}"/>`)
    .join('')}
  ${caption(66, 240, 'Stress', white, 'middle')}${caption(116, 190, 'Recovery', white)}${caption(140, 112, 'Adaptation', white, 'middle')}`

/** A training week: a column for each day, a piece for each exercise. */
const week = `<defs><linearGradient id="night" x2="0" y2="1"><stop stop-color="${neutral[77]}"/><stop offset="1" stop-color="${neutral[92]}"/></linearGradient></defs>
  <rect width="164" height="100" fill="url(#night)"/>
  ${[
    [red[500], red[300], neutral[60]],
    [white, neutral[60], neutral[60], neutral[60]],
    [red[700], red[400]],
    [white, red[300], neutral[60], neutral[60], neutral[60]],
  ]
    .flatMap((colours, day) =>
      colours.map(
        (colour, place) =>
          `<rect x="${16 + day * 34}" y="${16 + place * 14}" width="30" height="11" rx="3" fill="${colour}"/>`,
      ),
    )
    .join('')}`

/**
 * Three pixels a unit: a height of 217.6 gives 652.8, which is rounded to 653 when it is drawn.
 */
const card = (file, height, content) => ({
  file,
  width: 1056,
  viewBox: `0 0 352 ${height}`,
  content,
  quality: 86,
})

/**
 * Both themes draw the same lines, as these were made once above; only the colours and the opacity
 * differ.
 */
export const cards = [
  ...[
    ['light', { paper: white, ink: neutral[92], lines: neutral[60], opacity: 0.1 }],
    ['dark', { paper: neutral[82], ink: white, lines: neutral[20], opacity: 0.08 }],
  ].map(([theme, colours]) => ({
    file: `pictures/athletes-progress-${theme}.jpg`,
    width: 1170,
    viewBox: '0 0 390 286.667',
    content: progress(colours),
    quality: 86,
  })),
  card('pictures/health-benefits.jpg', 217.6, health),
  card('pictures/testimonial-woman.jpg', 217, portrait(womanLifting('squat'))),
  card('pictures/testimonial-man.jpg', 217, portrait(manLifting('squat', inWhite))),
  card('pictures/stress-recovery-adaptation.jpg', 254.7, cycle),
  { file: 'pictures/microcycle.jpg', width: 492, viewBox: '0 0 164 100', content: week, quality: 86 },
]
