import { StatusBar, View } from 'react-native'

/** Keeps a header below the status bar, whose height only Android reports. */
export const AndroidStatusBarOffset = () => (
  <View style={{ width: '100%', height: StatusBar.currentHeight ?? 0 }} />
)
