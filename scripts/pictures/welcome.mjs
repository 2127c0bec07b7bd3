/*
 * Builds the SVG content of the welcome pictures: a lifter before a large plate, a lifter with
 * marked joints inside a ring, and a house with food and weights. All three start with the same
 * room, which also defines the gradients for the floor and the shadows, so the pieces that use
 * those only work after it. Figures and objects are drawn with their foot at the origin and then
 * moved and scaled to where they stand. The last list gives each picture its file and its cut.
 */
import { inWhite, manLifting, womanLifting } from './athletes.mjs'
import { neutral, red, white } from './palette.mjs'

/**
 * The wall is three screens wide, from -390 to 780, so that a cut wider than the screen still
 * finds wall on both sides.
 */
const room = `
  <defs>
    <linearGradient id="wall" x2="0" y2="1"><stop stop-color="${neutral[82]}"/><stop offset=".62" stop-color="${neutral[92]}"/><stop offset="1" stop-color="${neutral[95]}"/></linearGradient>
    <radialGradient id="shadow"><stop stop-color="#000" stop-opacity=".75"/><stop offset="1" stop-color="#000" stop-opacity="0"/></radialGradient>
    <linearGradient id="floor" x2="0" y2="1"><stop stop-color="${neutral[87]}"/><stop offset=".5" stop-color="${neutral[95]}"/></linearGradient>
  </defs>
  <rect x="-390" width="1170" height="844" fill="url(#wall)"/>`

const floor = y => `<rect x="-390" y="${y}" width="1170" height="${844 - y}" fill="url(#floor)"/>`
/**
 * The given y is the ground under the feet. The shadow is painted first and scales with the
 * figure, so the feet stand on it.
 */
const standing = (figure, { x, y, scale }) =>
  `<ellipse cx="${x}" cy="${y + 2}" rx="${190 * scale}" ry="${20 * scale}" fill="url(#shadow)"/>` +
  `<g transform="translate(${x} ${y}) scale(${scale})">${figure}</g>`

const ring = (x, y, radius, width, colour, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="${width}" opacity="${opacity}"/>`

/** A weight plate seen from its face, as large as a sun behind the lifter. */
const plate = (x, y, radius) => `
  <defs><linearGradient id="plate" x2=".6" y2="1"><stop stop-color="${red[400]}"/><stop offset=".55" stop-color="${red[500]}"/><stop offset="1" stop-color="${red[700]}"/></linearGradient></defs>
  <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#plate)"/>
  ${ring(x, y, radius * 0.9, 1.5, red[700], 0.55)}${ring(x, y, radius * 0.62, 1.5, red[700], 0.55)}${ring(x, y, radius * 0.2, 1.5, red[700], 0.55)}`

// The headline begins below the feet, also on a narrow phone, where it has a line more.
const strength =
  room +
  plate(195, 216, 143) +
  floor(439) +
  standing(manLifting('overhead', inWhite), { x: 195, y: 450, scale: 0.41 })

/**
 * A hundred ticks stand 3.6 degrees apart, and every fifth is long, which makes twenty. They point
 * inwards: the long ones reach from 150 to 139 and stay clear of the ring inside, whose outer edge
 * is at 135.5.
 */
const ticks = (x, y, radius, count) =>
  Array.from({ length: count }, (_, index) => {
    const long = index % 5 === 0
    return `<path d="M0 ${-radius}v${long ? 11 : 6}" transform="translate(${x} ${y}) rotate(${(index * 360) / count})" stroke="${white}" stroke-width="${long ? 1.6 : 1}" opacity="${long ? 0.5 : 0.25}"/>`
  }).join('')

/**
 * The ends are parts of a whole turn, clockwise from the top. They must be less than one turn
 * apart, as an arc that ends where it began is not drawn.
 */
const arc = (x, y, radius, from, to) => {
  const at = turn => {
    // An angle of 0 points to the right, so a quarter turn is taken off to begin at the top.
    const angle = (turn - 0.25) * 2 * Math.PI
    return `${x + radius * Math.cos(angle)} ${y + radius * Math.sin(angle)}`
  }
  // Above half a turn the longer way round has to be asked for: 0 to 0.72 sets the flag to 1,
  // while 0 to 0.4 would leave it 0.
  return `M${at(from)}A${radius} ${radius} 0 ${Number(to - from > 0.5)} 1 ${at(to)}`
}

/** The joints that a coach watches, in the lifter's own measures. */
const joints = [
  [-68, -590],
  [68, -590],
  [-112, -478],
  [112, -478],
  [-38, -362],
  [38, -362],
  [-48, -196],
  [48, -196],
]
/**
 * The lines run through the same points as the joints above. Both repeat the woman's deadlift by
 * hand: shoulder 68, elbow 112, hip 62 * 0.62 = 38 and knee 56 * 0.85 = 48, rounded. When her
 * measures or that pose change, these numbers have to follow.
 */
const watched = `
  <path d="M-112 -478L-68 -590L68 -590L112 -478M-68 -590L-38 -362L38 -362L68 -590M-38 -362L-48 -196M38 -362L48 -196" fill="none" stroke="${white}" stroke-width="3.5" opacity=".75"/>
  ${joints.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="10" fill="${white}"/><circle cx="${x}" cy="${y}" r="5" fill="${red[500]}"/>`).join('')}`

/**
 * The marks are joined to the figure before it is placed, so they move and shrink with it and stay
 * on the joints.
 */
const coaching =
  room +
  ticks(195, 232, 150, 100) +
  ring(195, 232, 131, 9, white, 0.08) +
  `<path d="${arc(195, 232, 131, 0, 0.72)}" fill="none" stroke="${red[500]}" stroke-width="9" stroke-linecap="round"/>` +
  ring(195, 232, 113, 1, white, 0.15) +
  floor(439) +
  standing(womanLifting('deadlift') + watched, { x: 195, y: 450, scale: 0.47 })

/**
 * Stands on y 0, like the other objects here. The gradient named iron is defined in the picture
 * that uses it, not here.
 */
const kettlebell = `
  <path d="M-34 -96C-48 -150 48 -150 34 -96" fill="none" stroke="${neutral[45]}" stroke-width="17" stroke-linecap="round"/>
  <path d="M-52 -8C-82 -48 -56 -108 0 -108C56 -108 82 -48 52 -8Q50 0 40 0H-40Q-50 0 -52 -8Z" fill="url(#iron)"/>
  <circle cy="-54" r="25" fill="${red[500]}"/><circle cy="-54" r="8" fill="${red[700]}"/>`

const apple = `
  <path d="M0 -62C-14 -74 -44 -70 -44 -36C-44 -14 -26 0 -14 0C-7 0 -5 -3 0 -3C5 -3 7 0 14 0C26 0 44 -14 44 -36C44 -70 14 -74 0 -62Z" fill="url(#apple)"/>
  <path d="M0 -62C0 -74 4 -82 11 -88" fill="none" stroke="#5e503b" stroke-width="5" stroke-linecap="round"/>
  <path d="M8 -74C14 -92 34 -94 42 -88C36 -74 22 -68 8 -74Z" fill="#63ca56"/>`

/**
 * The contents start at -74 and are painted over the glass, whose lower corners have the same
 * radius of 11.
 */
const bottle = `
  <rect x="-25" y="-128" width="50" height="128" rx="11" fill="url(#glass)"/>
  <path d="M-25 -74H25V-11A11 11 0 0 1 14 0H-14A11 11 0 0 1 -25 -11Z" fill="${neutral[20]}"/>
  <rect x="-28" y="-144" width="56" height="24" rx="6" fill="${neutral[77]}"/><rect x="-9" y="-157" width="18" height="16" rx="5" fill="${red[500]}"/>
  <path d="M10 -60h8M10 -44h8M10 -28h8" stroke="${neutral[60]}" stroke-width="2.5"/>`

/**
 * The fruit is painted first, so the bowl's front hides its lower half.
 */
const bowl = `
  <circle cx="-22" cy="-44" r="17" fill="#f7cd47"/><circle cx="10" cy="-48" r="20" fill="#63ca56"/><circle cx="34" cy="-42" r="13" fill="${red[400]}"/><circle cx="-4" cy="-40" r="14" fill="#f19a38"/>
  <path d="M-58 -42H58C58 -14 34 0 16 0H-16C-34 0 -58 -14 -58 -42Z" fill="url(#bowl)"/>`

/**
 * Here x and y are the point on the shelf where the object stands. Its shadow lies there too and
 * is as wide as the scale makes it.
 */
const put = (drawing, x, y, scale) =>
  `<ellipse cx="${x}" cy="${y}" rx="${62 * scale}" ry="${7 * scale}" fill="url(#shadow)"/><g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`

/**
 * The boards at 372 and 516 are the heights at which the objects are put, so a board and its
 * objects have to move together. After scaling, the lower board's top lies at 516 * 0.85 - 22 =
 * 416.6, level with the floor's edge at 417.
 */
const underOneRoof = `${room}${floor(417)}
  <defs>
    <linearGradient id="iron"><stop stop-color="${neutral[60]}"/><stop offset="1" stop-color="${neutral[82]}"/></linearGradient>
    <linearGradient id="apple"><stop stop-color="${red[400]}"/><stop offset="1" stop-color="${red[600]}"/></linearGradient>
    <linearGradient id="glass"><stop stop-color="${white}" stop-opacity=".5"/><stop offset="1" stop-color="${white}" stop-opacity=".18"/></linearGradient>
    <linearGradient id="bowl"><stop stop-color="${neutral[6]}"/><stop offset="1" stop-color="${neutral[30]}"/></linearGradient>
    <linearGradient id="niche" x2="0" y2="1"><stop stop-color="${red[600]}"/><stop offset="1" stop-color="${red[900]}"/></linearGradient>
  </defs>
  <g transform="translate(29 -22) scale(.85)">
  <path d="M45 520V262L195 128L345 262V520Z" fill="url(#niche)"/>
  <path d="M22 282L195 127L368 282" fill="none" stroke="${neutral[6]}" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>
  <rect x="45" y="372" width="300" height="9" rx="2" fill="${neutral[6]}"/>
  <rect x="30" y="516" width="330" height="11" rx="3" fill="${neutral[6]}"/>
  ${put(bottle, 126, 372, 0.84)}${put(apple, 196, 372, 0.8)}${put(bowl, 275, 372, 0.84)}
  ${put(kettlebell, 118, 516, 0.86)}
  ${put(dumbbell(), 254, 516, 0.9)}
  </g>`

/**
 * Declared as a function because the picture above calls it before this place is reached, which a
 * const would not allow. The plates are centred at -46, the middle of the handle, and the larger
 * one is 92 high, so it just touches the ground at 0. One end is drawn and then mirrored for the
 * other.
 */
function dumbbell() {
  const end = [
    [-78, 17, 76],
    [-59, 19, 92],
  ]
    .map(
      ([x, width, height]) =>
        `<rect x="${x}" y="${-46 - height / 2}" width="${width}" height="${height}" rx="6" fill="url(#iron)"/>`,
    )
    .join('')
  return `<rect x="-44" y="-54" width="88" height="16" fill="${neutral[30]}"/>${end}<g transform="scale(-1 1)">${end}</g>`
}

const screen = (file, content) => ({ file, width: 1080, viewBox: '0 0 390 844', content, quality: 84 })

/**
 * The last picture reuses the house in a wider and lower cut: 570 by 456 units, from x -90 and y
 * 82, which gives 1080 by 864 pixels. Its view box has to come after the spread to replace the
 * screen's.
 */
export const welcome = [
  screen('pictures/welcome-strength.jpg', strength),
  screen('pictures/welcome-coaching.jpg', coaching),
  screen('pictures/welcome-nutrition.jpg', underOneRoof),
  { ...screen('pictures/nutrition.jpg', underOneRoof), viewBox: '-90 82 570 456' },
]
