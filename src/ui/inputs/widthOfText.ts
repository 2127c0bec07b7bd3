import type { TextStyle } from 'react-native'

/** A phone makes a text field as wide as its text. */
export const widthOfText = (_text: string | undefined): TextStyle => ({})
