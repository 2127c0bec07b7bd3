import { neutral, red, white } from './palette.mjs'

const circles = (x, y, radii, colour, opacity) =>
  radii
    .map(
      radius =>
        `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${colour}" stroke-width="1.5" opacity="${opacity}"/>`,
    )
    .join('')

const glow = (id, x, y, radius, colour, opacity) =>
  `<defs><radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`

// These two lie on the theme's own surface, light or dark, so all that they hold is translucent.
const checkpoint =
  glow('upper', 340, 90, 330, red[500], 0.32) +
  glow('lower', 20, 800, 300, red[500], 0.16) +
  circles(340, 90, [90, 150, 210, 270, 330], red[500], 0.22)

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

const screen = (file, content) => ({ file, width: 585, viewBox: '0 0 390 844', content })

export const backgrounds = [
  screen('pictures/checkpoint-background.png', checkpoint),
  screen('pictures/summary-of-training-background.png', summary),
  { file: 'pictures/sign-in.jpg', width: 1170, viewBox: '0 0 390 383.7', content: signIn, quality: 84 },
]
