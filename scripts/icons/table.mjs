/*
 * Maps icon names to their drawings, keyed by how these are painted: line and gestalt are stroked,
 * filled and mono are filled. A drawing is either path text, which can be extended by joining
 * strings, or a PathKit shape, which can be united, cut and moved; draw.mjs turns both into text.
 * Pieces that the drawings are built from come first, then the table that uses them. The table is
 * built while the module loads, after shapes.mjs has loaded PathKit, and a call of line or solid
 * reads an SVG file at once, so a wrong icon name throws before draw.mjs writes anything.
 */
import { area, cut, ink, line, place, solid, turned, union } from './shapes.mjs'

// Frames that several drawings share.
const disc = area('M2 12a10 10 0 1 0 20 0a10 10 0 1 0-20 0z')
/**
 * Text and not a shape like disc, because it is stroked and takes further strokes by joining:
 * circle + curvedArrowLeft is one path. What is joined on starts with an absolute M, so its place
 * does not depend on where the frame's text ends.
 */
const circle = line('circle')
const roundedSquare = line('square-rounded')
/**
 * Runs from 3 to 21 both ways, with corners of radius 4. It stays text so that strokes can be
 * joined on: lose appends a bar and an arrow pointing down, scale-1 a half circle of radius 5 with
 * a needle.
 */
const bathroomScale = 'M3 7a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4z'
/**
 * A shape to cut from, used by calendar-person; the entry named calendar takes the package's icon
 * instead. The body spans 3 to 21 across and 4 to 22 down. The two pen strokes have round ends and
 * reach from 2 to 7, so they stick out 2 above it. They also overlap the body, and the union makes
 * one outline of it all: under the even-odd rule, overlapping outlines would leave holes.
 */
const calendar = union(
  area('M6 4h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z'),
  ink('M8 3v3M16 3v3', 2),
)

// Lines that stand alone are drawn strongly. An open line shows nothing when it is filled, so it is a band: a narrow one
// where a stroke is added to it.
const strong = (paths, filled) => ({ line: ink(paths, 0.75), [filled]: ink(paths, 2.25) })

/**
 * The head has its tip at 16.5 10.5; the shaft starts there, runs left to 10 and bends down in a
 * half circle to 16.5. As an open line it can be stroked inside circle, but the filled variant
 * needs ink to give it a width of 2 before it can be cut out of disc.
 */
const curvedArrowRight = 'M13.5 7.5l3 3l-3 3M16.5 10.5h-6.5a3 3 0 0 0 0 6h1'
/**
 * curvedArrowRight mirrored at x = 12, each x becoming 24 - x: the tip moves from 16.5 to 7.5.
 * Mirroring reverses the bend too, hence the sweep flag of the arc is 1 here and 0 there. The two
 * stay a pair only if both are changed together.
 */
const curvedArrowLeft = 'M10.5 7.5l-3 3l3 3M7.5 10.5h6.5a3 3 0 0 1 0 6h-1'
/**
 * Half a turn about 12 12 takes one arrow into the other: the tip at 3 7 becomes the one at 21 17.
 * The filled variant inks them 2.5 wide, which adds 1.25 around the lines, so they reach from 1.75
 * to 22.25 and still fit the grid of 24.
 */
const swapArrows = 'M7 11L3 7l4-4M3 7h17M17 21l4-4l-4-4M21 17H4'
/**
 * Three closed bars, each 4 wide with round ends, standing on 21. Being closed, they have an
 * inside for area to fill. The filled variant adds ink of width 1, half of which falls outside, so
 * the bars become 5 wide and the gaps between them shrink from 2.5 to 1.5.
 */
const equalizer =
  'M3.5 13a2 2 0 0 1 4 0v6a2 2 0 0 1-4 0zM10 5a2 2 0 0 1 4 0v14a2 2 0 0 1-4 0zM16.5 9.5a2 2 0 0 1 4 0v9.5a2 2 0 0 1-4 0z'
/**
 * A head of radius 2 about 18 15.2, over half an ellipse from 14 to 22 across, in the lower right
 * corner. The two do not touch: the head ends at 17.2 and the shoulders begin at 18.4.
 */
const person = area('M16 15.2a2 2 0 1 0 4 0a2 2 0 1 0-4 0zM14 22a4 3.6 0 0 1 8 0z')
/**
 * The person grown by 1.9, half the width of the pen. calendar-person cuts this out of the
 * calendar and then adds person again, which leaves a gap of 1.9 around it. The pen follows the
 * outlines only and would leave a tiny hole in the head, 2 - 1.9 = 0.1 in radius, so the person
 * itself is united with it. The path text repeats that of person and has to change with it.
 */
const personWithMargin = union(
  person,
  ink('M16 15.2a2 2 0 1 0 4 0a2 2 0 1 0-4 0zM14 22a4 3.6 0 0 1 8 0z', 3.8),
)

/**
 * The lookahead splits in front of each M and keeps it, so each piece is a path of its own. Pieces
 * are picked by position: the first is the body, the second and third are dropped, the rest are
 * the leaves. A package that ordered its paths differently would give wrong parts without an
 * error.
 */
const [carrotBody, , , ...carrotLeaves] = line('carrot').split(/(?=M)/)
/**
 * Scales by 0.62 and then moves by 8.6, so 0 goes to 8.6 and 24 to 23.48, towards the lower right.
 * The ink adds 0.5 around the body, 0.31 once scaled. apple-carrot cuts three copies, moved by 1
 * to the left, up and both, out of the apple before it adds the carrot, which leaves a gap on the
 * upper left side. place works on a copy, so this shape stays unchanged between those uses.
 */
const carrot = place(union(area(carrotBody), area(carrotLeaves.join('')), ink(carrotBody, 1)), 0.62, 8.6, 8.6)

/**
 * Removes the first path of the icon, from its M up to the next one. The movement drawing puts a
 * disc of radius 2.2 about 13.2 4.5 beside the rest, which it inks 2.2 wide.
 */
const runningBody = line('run').replace(/^M[^M]+/, '')

// The six steps of a progression pattern in eighths of a per cent of the maximum, as the training engine applies them.
const progression = steps =>
  steps.map((step, index) => `${index ? 'L' : 'M'}${5.5 + index * 3} ${11.25 - step * 1.35}`).join('')

/**
 * A name given twice would keep only its last entry, without an error. In the progression icons
 * each step lies 3 further right, and 1.35 higher per unit: progression-static stays at 11.25,
 * while progression-plus-one-int-linear climbs from about 13.95 at x 5.5 to 3.15 at x 20.5. Steps
 * from -6 to 6 thus stay within the axes of progression-grid, which span 2.5 to 21.5. The replace
 * in bug needs the package's exact text, space included, and changes nothing when that differs.
 */
export const table = {
  'activity-2': { line: line('activity-heartbeat') },
  'ai-cube-3': { line: line('cube-spark') },
  'alert-octagon': { line: line('alert-octagon') },
  'align-justify': { line: 'M4 6h16M4 10h16M4 14h16M4 18h16' },
  'align-vertically': {
    line: 'M6 7a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H7a1 1 0 0 1-1-1zM14 9a1 1 0 0 1 1-1h2a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1zM2 12h4M10 12h4M18 12h4',
  },
  'arrow-back': { line: line('arrow-narrow-left') },
  'arrow-bottom': { line: line('arrow-down') },
  'arrow-bottom-right': { line: line('arrow-down-right') },
  'arrow-left': { line: line('arrow-left') },
  'arrow-left-curved-circle': { line: circle + curvedArrowLeft },
  'arrow-filter-down': { line: line('sort-descending') },
  'arrow-forward': { line: line('arrow-narrow-right') },
  'arrow-right': { line: line('arrow-right') },
  'arrow-right-rec': { line: line('square-rounded-arrow-right') },
  'arrow-swap-rec': { line: roundedSquare + 'M9.5 11.5L7 9l2.5-2.5M7 9h9M14.5 17.5L17 15l-2.5-2.5M17 15H8' },
  'arrow-up-arrow-down': { line: line('arrows-sort') },
  'arrow-top': { line: line('arrow-up') },
  'arrow-top-rec': { line: line('square-rounded-arrow-up') },
  'arrow-top-right': { line: line('arrow-up-right') },
  back: { line: line('arrow-back-up') },
  'balance-scale-2': { line: line('scale') },
  'bar-chart-1': { line: line('chart-bar') },
  barcode: {
    line: 'M4 7V6a2 2 0 0 1 2-2h2M4 17v1a2 2 0 0 0 2 2h2M16 4h2a2 2 0 0 1 2 2v1M16 20h2a2 2 0 0 0 2-2v-1M7 9v6M10.3 9v6M13.7 9v6M17 9v6',
  },
  'battery-2': { line: line('battery-2') },
  'battery-charging': { line: line('battery-charging') },
  beach: { line: line('beach') },
  bell: { line: line('bell') },
  bread: { line: line('bread') },
  bulb: { line: line('bulb') },
  'calendar-dates': { line: line('calendar-week') },
  'calendar-event': { line: line('calendar-event') },
  'calendar-number': { line: line('calendar') },
  camera: { line: line('camera') },
  'chart-line': { line: line('chart-line') },
  'chevron-down': { line: line('chevron-down') },
  'chevron-left': { line: line('chevron-left') },
  'chevron-right': { line: line('chevron-right') },
  'chevron-up': { line: line('chevron-up') },
  'clipboard-check': { line: line('clipboard-check') },
  'clipboard-text': { line: line('clipboard-text') },
  code: { line: line('code') },
  compass: { line: line('compass') },
  cross: { line: line('x') },
  crown: { line: line('crown') },
  'cutlery-3': { line: line('tools-kitchen-2') },
  'cutlery-4': { line: line('tools-kitchen-3') },
  dashboard: { line: line('dashboard') },
  decreasing: { line: line('trending-down') },
  diskette: { line: line('device-floppy') },
  dumbbell: { line: line('barbell') },
  'dumbbell-off': { line: line('barbell-off') },
  edit: { line: line('edit') },
  egg: { line: line('egg') },
  ellipse: { line: line('oval-vertical') },
  elements: { line: line('category') },
  'est-max': { line: 'M4 4h2M11 4h2M18 4h2M12 20V8.5M7 13.5l5-5l5 5' },
  'export-2': { line: line('share-2') },
  eye: { line: line('eye') },
  'eye-slash': { line: line('eye-off') },
  'fast-forward': { line: line('player-track-next') },
  fasting: { line: line('tools-kitchen-2-off') },
  female: { line: line('gender-female') },
  filter: { line: line('filter') },
  flag: { line: line('flag') },
  'flag-2': { line: line('flag-2') },
  'flag-3': { line: line('flag-3') },
  'flag-goal': { line: 'M5 21V4h15v10H5M10 4v10M15 4v10M5 9h15' },
  'gear-1': { line: line('settings-cog') },
  'gear-2': { line: line('settings-2') },
  'grad-cap': { line: line('school') },
  'graph-1': { line: line('graph') },
  'graph-2': { line: line('chart-dots') },
  'grid-14': { line: line('layout-dashboard') },
  'grid-16': {
    line: 'M4 6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM4 9.3h16M4 14.7h16M9.3 4v16M14.7 4v16',
  },
  'hashtag-rec': { line: roundedSquare + 'M10.7 8l-1.4 8M14.7 8l-1.4 8M8.2 10.3h8M7.8 13.7h8' },
  'headphones-2': { line: line('headphones') },
  hexagon: { line: line('hexagon') },
  image3: { line: line('photo') },
  increasing: { line: line('trending-up') },
  kebab: {
    line: turned(
      [4.8, 12, 19.2]
        .map(
          y =>
            `M9.5 ${y - 2.5}h5a1.5 1.5 0 0 1 1.5 1.5v2a1.5 1.5 0 0 1-1.5 1.5h-5a1.5 1.5 0 0 1-1.5-1.5v-2a1.5 1.5 0 0 1 1.5-1.5z`,
        )
        .join('') + 'M12-.7v3M12 7.3v2.2M12 14.5v2.2M12 21.7v3',
      45,
    ),
  },
  layers: { line: line('stack-2') },
  leaf: { line: line('leaf') },
  'left-arrow': { line: line('arrow-big-left') },
  link2: { line: line('link') },
  link3: { line: 'M9 7H8a5 5 0 0 0 0 10h1M15 7h1a5 5 0 0 1 0 10h-1M8.5 12h7' },
  'list-unordered-2': { line: line('list') },
  loader: { line: line('loader') },
  'log-out-2': { line: line('logout') },
  lose: { line: bathroomScale + 'M9 7h6M12 10.5v6.5M9 14l3 3l3-3' },
  male: { line: line('gender-male') },
  medal: { line: line('medal-2') },
  menu: { line: line('menu-2') },
  minus: { line: line('minus') },
  'minus-octogon': { line: line('octagon-minus') },
  mood: { line: line('mood-smile') },
  'no-history': { line: line('history-off') },
  'note-new': { line: line('file-plus') },
  'note-text': { line: line('file-text') },
  placeholder: { line: line('list-details') },
  plus: { line: line('plus') },
  'podium-2': {
    line: 'M9 20V9a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v11M9 12H4a1 1 0 0 0-1 1v6a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1v-3a1 1 0 0 0-1-1h-5M11.5 12.2l1-.7v4M10.5 4a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0',
  },
  question: { line: line('help') },
  refresh: { line: line('refresh') },
  'refresh-cw': { line: 'M4 11a8.1 8.1 0 0 1 15.5-2M20 5v4h-4M20 13a8.1 8.1 0 0 1-15.5 2M4 19v-4h4' },
  'repeat-vector': { line: line('repeat') },
  restart: { line: line('restore') },
  rewind: { line: line('player-track-prev') },
  'right-arrow': { line: line('arrow-big-right') },
  rocket: { line: line('rocket') },
  'rotate-ccw': { line: line('rotate-clockwise') },
  'rotate-cw': { line: line('reload') },
  route: { line: line('route') },
  'routing-1': { line: line('route-2') },
  'scale-1': { line: bathroomScale + 'M7 11.5a5 5 0 0 1 10 0zM12 11.5l1.5-2.3' },
  share: { line: line('share') },
  'shield-check': { line: line('shield-check') },
  shuffle: { line: line('arrows-shuffle') },
  skip: { line: line('player-skip-forward') },
  'sliders-horiz-2': {
    line: 'M4 8h8M16 8h4M12 8a2 2 0 1 0 4 0a2 2 0 1 0-4 0M4 16h4M12 16h8M8 16a2 2 0 1 0 4 0a2 2 0 1 0-4 0',
  },
  'sliders-vert-2': { line: line('adjustments') },
  speed: { line: line('gauge') },
  star: { line: line('star') },
  'stop-watch': { line: line('stopwatch') },
  'stop-watch-slash': {
    line: 'M7.5 7.7a7 7 0 0 0 9.8 9.9M18.7 15a7 7 0 0 0-8.7-8.7M17 8l1-1M14 3h-4M3 3l18 18',
  },
  'stress-index': { line: line('heartbeat') },
  swap: { line: line('arrows-exchange') },
  'target-2': { line: line('target-arrow') },
  text: { line: line('typography') },
  thermometer: { line: line('thermometer') },
  timer: { line: line('hourglass') },
  'timer-2-variant': { line: 'M5 13a7 7 0 1 0 14 0a7 7 0 1 0-14 0M12 13V9.5M12 13h3M10 3h4M12 3v3' },
  trash: { line: line('trash') },
  travel2: { line: line('plane-departure') },
  'trend-up': { line: line('trending-up-3') },
  trophy: { line: line('trophy') },
  'two-rows': { line: line('layout-list') },
  unchecked: { line: roundedSquare },
  'unlock-2': { line: line('lock-open') },
  user: { line: line('user') },
  'user-cross': { line: line('user-x') },
  volume: { line: line('volume') },
  weighter: { line: line('scale-outline') },
  'widget-1': { line: line('layout-grid') },
  winter: { line: line('snowflake') },
  wrench: { line: line('tool') },
  'zoom-in': { line: line('zoom-in') },
  'progression-alternating-a': { line: progression([-1, -2, 0, 4, 2, 6]) },
  'progression-alternating-b': { line: progression([-2, -1, 4, 2, 6, 0]) },
  'progression-pacing-a': { line: progression([-2, -1, 0, 2, 4, -2]) },
  'progression-pacing-b': { line: progression([-2, -1, 0, 2, 4, 2]) },
  'progression-grid': { line: 'M2.5 2.5v19h19' },
  'progression-minus-half-int-linear': { line: progression([2, 1, 0, -1, -2, -3]) },
  'progression-minus-one-int-inverted-plateau': { line: progression([2, 1, 0, 0, -2, -2]) },
  'progression-minus-one-int-linear': { line: progression([2, 1, 0, -2, -4, -6]) },
  'progression-plus-half-int-linear': { line: progression([-2, -1, 0, 1, 2, 3]) },
  'progression-plus-one-int-inverted-plateau': { line: progression([-2, -1, 0, 0, 2, 2]) },
  'progression-plus-one-int-linear': { line: progression([-2, -1, 0, 2, 4, 6]) },
  'progression-plus-one-int-plateau': { line: progression([-2, -1, 0, 2, 4, 4]) },
  'progression-static': { line: progression([0, 0, 0, 0, 0, 0]) },

  add: { filled: solid('plus') },
  'ai-magic': { filled: solid('sparkles') },
  'alert-triangle': { filled: solid('alert-triangle') },
  'apple-carrot': {
    filled: union(
      cut(
        place(solid('apple'), 0.82, -1.5, -1),
        place(carrot, 1, -1, -1),
        place(carrot, 1, -1, 0),
        place(carrot, 1, 0, -1),
      ),
      carrot,
    ),
  },
  'arrow-dropdown': { filled: solid('caret-down') },
  'arrow-right-triangular': { filled: solid('caret-right') },
  'arrow-up-triangular': { filled: solid('caret-up') },
  bicep: {
    filled: area(
      'M7.6 2.5h3.2c1.5 0 2.7 1.1 2.7 2.5s-1.1 2.5-2.5 2.5h-1.1l-.3 4.7c1.4-1.6 3.3-2.3 5.4-2.3c4 0 7 2.7 7 6.1c0 3.6-3.5 5.5-8.5 5.5c-4.9 0-8.9-.6-10.6-1.9c-.7-.5-.9-1.2-.9-2c.1-4.6.9-9.7 3.2-13.4c.6-1.1 1.4-1.7 2.4-1.7z',
    ),
  },
  'bolt-new': { filled: solid('bolt') },
  calendar: { filled: solid('calendar') },
  cancel: { filled: solid('circle-x') },
  discord: { filled: solid('brand-discord') },
  favorite: { filled: solid('star') },
  'first-set': { filled: solid('square-rounded-number-1') },
  image: { filled: solid('photo') },
  'legacy-add': { filled: solid('square-rounded-plus') },
  'legacy-added': { filled: solid('square-rounded-check') },
  lifebuoy: { filled: solid('lifebuoy') },
  maintain: { filled: ink('M3 12h18M17 8l4 4l-4 4', 1.5) },
  'more-horiz': { filled: solid('dots') },
  movement: {
    filled: union(area('M11 4.5a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0-4.4 0z'), ink(runningBody, 2.2)),
  },
  'nutrition-new': { filled: solid('apple') },
  'one-two-three': { filled: ink(line('number-123'), 2) },
  play: { filled: solid('player-play') },
  scribble: { filled: ink(line('scribble'), 2) },
  'string-integer': { filled: ink('M3 17v-7a3 3 0 0 1 6 0v7M3 13.5h6M14 9.5l3-2.5v10M14 17h6', 2) },
  thermostat: { filled: cut(ink(line('temperature'), 2.5), ink('M12 8v7M12 17.5v.1', 1.5)) },
  'user-circle-new': {
    filled: cut(
      disc,
      area('M9 9.5a3 3 0 1 0 6 0a3 3 0 1 0-6 0z'),
      area('M6 18.2a6.5 6.5 0 0 1 12 0a8.6 8.6 0 0 1-12 0z'),
    ),
  },
  warmup: { filled: solid('campfire') },

  'alert-circle': { line: line('alert-circle'), filled: solid('alert-circle') },
  'arrow-right-curved-circle': {
    line: circle + curvedArrowRight,
    filled: cut(disc, ink(curvedArrowRight, 2)),
  },
  'arrow-swap': { line: swapArrows, filled: ink(swapArrows, 2.5) },
  'calendar-person': {
    line: line('calendar-user'),
    filled: union(cut(calendar, ink('M3 10h18', 1.5), personWithMargin), person),
  },
  'check-circle': { line: line('circle-check'), filled: solid('circle-check') },
  'check-rec': { line: line('square-rounded-check'), filled: solid('square-rounded-check') },
  'clock-plus': {
    line: line('clock-plus'),
    filled: union(cut(disc, ink('M12 7v5l2 2', 2), ink('M16 19h6M19 16v6', 5)), ink('M16 19h6M19 16v6', 2)),
  },
  'cross-circle': { line: line('circle-x'), filled: solid('circle-x') },
  'edit-2': { line: line('pencil'), filled: solid('pencil') },
  email: { line: line('mail'), filled: solid('mail') },
  'equalizer-new': { line: equalizer, filled: union(area(equalizer), ink(equalizer, 1)) },
  gear: { line: line('settings'), filled: solid('settings') },
  heart: { line: line('heart'), filled: solid('heart') },
  lock2: { line: line('lock'), filled: solid('lock') },
  mic: { line: line('microphone'), filled: solid('microphone') },
  'minus-circle': { line: line('circle-minus'), filled: cut(disc, ink('M9 12h6', 2)) },
  moon: { line: line('moon'), filled: solid('moon') },
  'note-2-text': {
    line: line('notes'),
    filled: cut(
      area('M7 2h10a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z'),
      ink('M9 7h6M9 11h6M9 15h4', 2),
    ),
  },
  'plus-circle': { line: line('circle-plus'), filled: solid('circle-plus') },
  'sliders-horiz': { line: line('adjustments-horizontal'), filled: solid('adjustments-horizontal') },
  sun: { line: line('sun'), filled: solid('sun') },

  'badge-check': { gestalt: line('rosette-discount-check') },
  'bar-chart-4': { gestalt: 'M4 20h16M6 16v-4M10 16V6M14 16v-7M18 16V4' },
  'check-box-multi': { gestalt: line('copy-check') },
  circle: { gestalt: circle },
  diamond: { gestalt: line('diamonds') },
  'down-arrow': { gestalt: line('arrow-big-down') },
  'graph-3': { gestalt: line('chart-area-line') },
  level: { gestalt: 'M5 9.5h14a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1v-3a1 1 0 0 1 1-1z' },
  'timer-2': { gestalt: 'M5 13a7 7 0 1 0 14 0a7 7 0 1 0-14 0M12 13V9.5M10 3h4M12 3v3M17.5 7.5l1-1' },
  'up-arrow': { gestalt: line('arrow-big-up') },

  'book-open': { line: line('book'), gestalt: line('book') + 'M6 9.5h3M6 13h3M15 9.5h3M15 13h3' },
  bug: { line: line('bug'), gestalt: line('bug').replace('M12 20l0 -6', 'M10 13h4M10 16.5h4') },
  copy: { line: line('copy'), gestalt: line('files') },
  history: { line: line('history'), gestalt: 'M3 4v5h5M3.5 9a9 9 0 1 1-.4 4.5M12 7.5v5l3.5 2' },
  search: { line: line('search'), gestalt: line('search') + 'M6.5 10a3.5 3.5 0 0 1 3.5-3.5' },
  target: { line: line('target'), gestalt: line('focus-2') },
  time: { line: line('clock'), gestalt: circle + 'M12 7.5v4.5h3.5M12 3v1M21 12h-1M12 21v-1M3 12h1' },

  'align-middle': withMono(
    'M5 7.5h1.5a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1zM11.2 3.5h1.6a1 1 0 0 1 1 1v15a1 1 0 0 1-1 1h-1.6a1 1 0 0 1-1-1v-15a1 1 0 0 1 1-1zM17.5 7.5h1.5a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1h-1.5a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1z',
  ),
  soundwave: strong('M3.5 10.5v3M7.750 7v10M12 4v16M16.250 8v8M20.5 10.5v3', 'mono'),
  'trend-up-2': strong('M3 17l6-6l4 4l8-8M15 7h6v6', 'mono'),

  check: { ...strong('M5 12l5 5L20 7', 'filled'), gestalt: line('check') },
  'edit-3': {
    line: line('pencil-minus'),
    filled: union(solid('pencil'), ink('M15 20h5', 2)),
    gestalt: line('ballpen'),
  },
  info: { line: line('info-circle'), filled: solid('info-circle'), gestalt: line('info-square-rounded') },
  fire: {
    line: line('flame'),
    gestalt:
      line('flame') + 'M12 21c-1.9 0-3-1.2-3-2.7c0-1.7 1.7-2.4 3-4.3c1.3 1.9 3 2.6 3 4.3c0 1.5-1.1 2.7-3 2.7',
    mono: solid('flame'),
  },
  lightning: {
    ...withMono(line('bolt') + 'z'),
    filled: solid('bolt'),
    gestalt: circle + 'M12.7 6.5l-4.2 6.5h3.3v4.5l4-6.5h-3.1z',
  },
}

/**
 * Function declarations are ready before the module's code runs, so the table above can already
 * call this through withMono; a const down here would throw. Both keys hold the same drawing, not
 * copies.
 */
function both(first, second, drawing) {
  return { [first]: drawing, [second]: drawing }
}

/**
 * Suits closed paths, which can be stroked as well as filled: the three bars of align-middle, or
 * the bolt that lightning closes with a z. An open line would show nothing as mono, which is why
 * soundwave goes through strong instead. The result can be spread into an entry beside other
 * variants.
 */
function withMono(drawing) {
  return both('line', 'mono', drawing)
}
