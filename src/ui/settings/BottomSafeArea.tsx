import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { useScreen } from '../platform/screen'

/** Keeps the end of a screen clear of the device's gesture area. */
export const BottomSafeArea = () => <View style={{ paddingBottom: useScreen().insets.bottom + spacing.m }} />
