// A modal screen lies over everything that the app itself draws.
export { FullWindowOverlay as AboveModals } from 'react-native-screens'
