import { View } from 'react-native'
import { useTopInset } from '../platform/statusBar'

/** Keeps a header below the status bar, which on Android lies over modal screens, too. */
export const AndroidStatusBarOffset = () => <View style={{ width: '100%', height: useTopInset() }} />
