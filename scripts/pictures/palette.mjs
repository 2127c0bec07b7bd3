/**
 * Holds the colours that the drawings share, where a higher number is darker. A number that isn't
 * listed gives undefined, which would end up in the markup as a word.
 */
export const red = {
  100: '#ffd8d6',
  200: '#ffb1ac',
  300: '#ff8983',
  400: '#ff6259',
  500: '#ff3b30',
  600: '#cd2f26',
  700: '#9c231d',
  800: '#6a1813',
  900: '#390c0a',
  950: '#200605',
}

export const white = '#ffffff'

/** Warm greys, 0 white to 100 black. */
export const neutral = {
  6: '#f7f7f5',
  10: '#e8e8e5',
  20: '#cececb',
  30: '#b4b4b2',
  45: '#8e8e8b',
  60: '#676765',
  70: '#4d4d4c',
  77: '#3b3b3a',
  82: '#2e2e2d',
  87: '#212121',
  92: '#151514',
  95: '#0d0d0d',
}
