import type { TextStyle } from 'react-native'

function widthOfLetter(letter: string): number {
  if (/[.,]/.test(letter)) return 0.5
  return /[A-Z]/.test(letter) ? 1.7 : 1
}

const widthInDigits = (text: string) => [...text].reduce((width, letter) => width + widthOfLetter(letter), 0)

/** A browser gives every text field room for twenty letters, so the width is counted in digits of its own face. */
export const widthOfText = (text = '') =>
  ({ width: `${widthInDigits(text)}ch`, boxSizing: 'content-box' }) as unknown as TextStyle
