import type { TextStyle } from 'react-native'

const widthInDigits = (text: string) =>
  [...text].reduce((width, letter) => width + (/[.,]/.test(letter) ? 0.5 : 1), 0)

/** A browser gives every text field room for twenty letters, so the width is counted in digits of its own face. */
export const widthOfText = (text = '') =>
  ({ width: `${widthInDigits(text)}ch`, boxSizing: 'content-box' }) as unknown as TextStyle
