import { red, white } from './palette.mjs'

// A T whose crossbar is a loaded barbell.
const mark = colour =>
  `<path fill="${colour}" d="M27 35h46v11H55.5v32a1 1 0 0 1-1 1h-9a1 1 0 0 1-1-1V46H27z"/>` +
  [15, 76].map(x => `<rect x="${x}" y="23.5" width="9" height="34" rx="2.5" fill="${colour}"/>`).join('')

const scaled = (drawing, scale) =>
  `<g transform="translate(50 50) scale(${scale}) translate(-50 -51.2)">${drawing}</g>`

const square = content => ({ viewBox: '0 0 100 100', content })
const background = radius => `<rect width="100" height="100" rx="${radius}" fill="${red[500]}"/>`

export const brand = [
  { file: 'icon.png', width: 1024, ...square(background(0) + scaled(mark(white), 0.92)) },
  // Android crops this one to any shape within the middle two thirds.
  { file: 'adaptive-icon.png', width: 1024, ...square(scaled(mark(white), 0.64)) },
  { file: 'splash-icon.png', width: 600, ...square(scaled(mark(red[500]), 1.25)) },
  // Android takes only its shape, and colours that itself.
  { file: 'notification-icon.png', width: 96, ...square(scaled(mark(white), 1.25)) },
  { file: 'favicon.png', width: 96, ...square(background(22) + scaled(mark(white), 1)) },
]
