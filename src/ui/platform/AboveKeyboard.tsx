export { KeyboardStickyView as AboveKeyboard } from 'react-native-keyboard-controller'
