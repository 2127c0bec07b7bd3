/*
 * Builds the SVG content of the app's background pictures as text, once, when the module loads.
 * Small helpers return pieces of markup, the pictures join these in painting order, so that later
 * pieces cover earlier ones, and the exported list adds a file name, a width in pixels and a view
 * box to each. The drawings use units in which a screen is 390 wide, whatever the width of the
 * finished file.
 */
import { neutral, red, white } from './palette.mjs'

/**
 * The circles share one centre and have no fill, so what was painted before shows between them.
 */
const circles = (x, y, radii, colour, opacity) =>
  radii
    .map(
      radius =>
        `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="1.5" opacity="${opacity}"/>`,
    )
    .join('')

/**
 * The colour fades from the given opacity in the middle to nothing at the radius, so the glow has
 * no visible edge. The id is looked up in the whole picture, so two glows in one picture need
 * different ids; with the same id both would take the first gradient.
 */
const glow = (id, x, y, radius, colour, opacity) =>
  `<defs><radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`

// These two lie on the theme's own surface, light or dark, so all that they hold is translucent.
const checkpoint =
  glow('upper', 340, 90, 330, red[500], 0.32) +
  glow('lower', 20, 800, 300, red[500], 0.16) +
  circles(340, 90, [90, 150, 210, 270, 330], red[500], 0.22)

/**
 * Six columns climb to the right. The first starts at y 760 and is 200 high, the last at 760 - 310
 * = 450 and is 510 high, so all end at 960. That is below the picture's 844, which hides their
 * rounded lower corners. The opacity grows along with them, from 0.04 to 0.12.
 */
const summary =
  glow('rise', 195, 180, 380, red[500], 0.26) +
  [0, 1, 2, 3, 4, 5]
    .map(
      step =>
        `<rect x="${20 + step * 60}" y="${760 - step * 62}" width="48" height="${200 + step * 62}" rx="10" fill="${red[500]}" opacity="${0.04 + step * 0.016}"/>`,
    )
    .join('') +
  circles(195, 180, [130, 190, 250], red[500], 0.16)

/** One plate on the bar's sleeve, seen from its face. The greeting stands on the dark left of it. */
const signIn = `
  <defs>
    <linearGradient id="gym" x2="0" y2="1"><stop stop-color="${neutral[77]}"/><stop offset="1" stop-color="${neutral[95]}"/></linearGradient>
    <linearGradient id="face" x2=".7" y2="1"><stop stop-color="${red[400]}"/><stop offset=".5" stop-color="${red[500]}"/><stop offset="1" stop-color="${red[800]}"/></linearGradient>
    <linearGradient id="steel" x2="1" y2="1"><stop stop-color="${white}"/><stop offset="1" stop-color="${neutral[60]}"/></linearGradient>
    <linearGradient id="dark" x2="1"><stop stop-color="#000" stop-opacity=".55"/><stop offset=".6" stop-color="#000" stop-opacity="0"/></linearGradient>
  </defs>
  <rect width="390" height="384" fill="url(#gym)"/>
  ${[30, 96].map(x => `<rect x="${x}" y="0" width="22" height="384" fill="${neutral[87]}"/>${[20, 70, 120, 170, 220, 270, 320].map(y => `<circle cx="${x + 11}" cy="${y}" r="4.5" fill="${neutral[95]}"/>`).join('')}`).join('')}
  <circle cx="300" cy="166" r="176" fill="#000" opacity=".35"/>
  <circle cx="294" cy="158" r="172" fill="url(#face)"/>
  ${[160, 112].map(radius => `<circle cx="294" cy="158" r="${radius}" fill="none" stroke="${red[700]}" stroke-width="2" opacity=".6"/>`).join('')}
  ${[90, 210, 330].map(turn => `<path d="M-34 -142A146 146 0 0 1 34 -142L28 -120A123 123 0 0 0 -28 -120Z" transform="translate(294 158) rotate(${turn - 90})" fill="${red[900]}" opacity=".55"/>`).join('')}
  <circle cx="294" cy="158" r="44" fill="${neutral[77]}"/><circle cx="294" cy="158" r="31" fill="url(#steel)"/><circle cx="294" cy="158" r="21" fill="${neutral[45]}"/>
  <rect width="390" height="384" fill="url(#dark)"/>`

/**
 * Thirteen holes lie 40 apart, from 178 to 658, so they stay within the post, which reaches from
 * 150 to 710. The narrow lighter strip along the left side gives the post an edge.
 */
const upright = x =>
  `<rect x="${x}" y="150" width="20" height="560" fill="${neutral[82]}"/><rect x="${x}" y="150" width="3" height="560" fill="${neutral[77]}"/>` +
  Array.from(
    { length: 13 },
    (_, hole) => `<circle cx="${x + 10}" cy="${178 + hole * 40}" r="3.5" fill="${neutral[95]}"/>`,
  ).join('')

/**
 * Draws the plate and its twin on the other end of the bar, mirrored about the middle at 195. With
 * x 50 and width 17 the twin starts at 390 - 50 - 17 = 323 and ends at 340, which is 50 from the
 * right side. The 330 is the middle of the bar, which is drawn from 326 to 334, so a change of one
 * needs the other.
 */
const plate = (x, width, radius, fill) =>
  [x, 390 - x - width]
    .map(
      left =>
        `<rect x="${left}" y="${330 - radius}" width="${width}" height="${2 * radius}" rx="5" fill="${fill}"/>`,
    )
    .join('')

/** A loaded bar in its rack, with the light of one lamp. Titles stand on its dark upper part. */
const workout = `
  <defs>
    <linearGradient id="wall" x2="0" y2="1"><stop stop-color="${neutral[92]}"/><stop offset=".55" stop-color="${neutral[87]}"/><stop offset="1" stop-color="${neutral[95]}"/></linearGradient>
    <linearGradient id="disc" x2="0" y2="1"><stop stop-color="${red[500]}"/><stop offset="1" stop-color="${red[900]}"/></linearGradient>
    <linearGradient id="small" x2="0" y2="1"><stop stop-color="${neutral[45]}"/><stop offset="1" stop-color="${neutral[82]}"/></linearGradient>
    <linearGradient id="floor" x2="0" y2="1"><stop stop-color="${neutral[82]}"/><stop offset="1" stop-color="${neutral[95]}"/></linearGradient>
  </defs>
  <rect width="390" height="844" fill="url(#wall)"/>
  ${glow('lamp', 195, 300, 330, red[500], 0.2)}
  <path d="M60 680H330L420 844H-30Z" fill="url(#floor)"/>
  <rect x="92" y="150" width="206" height="18" fill="${neutral[82]}"/>${upright(92)}${upright(278)}
  <rect x="-10" y="326" width="410" height="8" rx="4" fill="${neutral[45]}"/>
  ${plate(50, 17, 104, 'url(#disc)')}${plate(31, 17, 104, 'url(#disc)')}${plate(18, 11, 66, 'url(#small)')}${plate(9, 7, 20, neutral[30])}`

/** Lies over the workout's picture while the sheet covers most of it. */
const workoutGradient = `
  <defs><linearGradient id="dusk" x2=".35" y2="1"><stop stop-color="${red[900]}"/><stop offset=".3" stop-color="${red[800]}"/><stop offset="1" stop-color="${neutral[95]}"/></linearGradient></defs>
  <rect width="390" height="856" fill="url(#dusk)"/>
  ${glow('dawn', 350, 30, 260, red[500], 0.6)}${circles(350, 30, [70, 120, 170, 220, 270], red[300], 0.16)}`

/**
 * 585 pixels for 390 units make 1.5 pixels a unit, so the file becomes 1266 high.
 */
const screen = (file, content) => ({ file, width: 585, viewBox: '0 0 390 844', content })

/**
 * An entry with a quality is written as JPEG, one without as PNG. The first two need PNG because
 * they are translucent, and a JPEG can't keep that. The sign-in picture is painted 384 high but
 * cut at 383.7, so its lower edge is covered in full.
 */
export const backgrounds = [
  screen('pictures/checkpoint-background.png', checkpoint),
  screen('pictures/summary-of-training-background.png', summary),
  { ...screen('pictures/workout-background.jpg', workout), quality: 80 },
  {
    file: 'pictures/workout-gradient.jpg',
    width: 585,
    viewBox: '0 0 390 856',
    content: workoutGradient,
    quality: 84,
  },
  { file: 'pictures/sign-in.jpg', width: 1170, viewBox: '0 0 390 383.7', content: signIn, quality: 84 },
]
