/** The browser itself scrolls a focused field clear of the keyboard. */
export { View as ClearOfKeyboard } from 'react-native'
