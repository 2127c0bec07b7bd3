/*
 * Pins the session button to the lower right corner of a training day, inside the provider whose
 * skip state it can share.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { spacing } from '#/theme/spacing'
import { SessionFab } from './SessionFab'
import { SkipFabStateProvider } from './SkipFabState'

/** The buttons that float over a training day. */
export function AnimatedFab() {
  const { bottom } = useSafeAreaInsets()
  // The container lets touches through to the day and only its children take them. A bottom inset
  // of 0 falls back to spacing.m.
  return (
    <View pointerEvents="box-none" style={[styles.corner, { paddingBottom: bottom || spacing.m }]}>
      <SkipFabStateProvider>
        <SessionFab />
      </SkipFabStateProvider>
    </View>
  )
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: spacing.m, bottom: 0, alignItems: 'flex-end' },
})
