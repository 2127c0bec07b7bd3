import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { StatusBarText } from '#/ui/platform/statusBar'
import { useClosing } from '#/ui/platform/useClosing'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'
import { SessionFab } from './SessionFab'
import { SkipFabStateProvider, useSkipFabStateContext } from './SkipFabState'

/** The buttons that float over a training day. */
export function AnimatedFab() {
  const { bottom } = useSafeAreaInsets()
  return (
    <SkipFabStateProvider>
      <Veil />
      <View pointerEvents="box-none" style={[styles.corner, { paddingBottom: bottom || spacing.m }]}>
        <SessionFab />
      </View>
    </SkipFabStateProvider>
  )
}

/** Sets the reasons to skip off from the day; a press beside them closes them. */
function Veil() {
  const { colors, dark } = useAppTheme()
  const { isExpanded, setExpanded } = useSkipFabStateContext()
  const close = () => setExpanded(false)
  useClosing(useIsFocusedScreen() && isExpanded, close)
  if (!isExpanded) return null
  return (
    <>
      <StatusBarText isLight={dark} />
      <Pressable
        accessibilityLabel="Close"
        onPress={close}
        style={[StyleSheet.absoluteFill, { backgroundColor: rgba(colors.surfaceContainerLowest, 0.8) }]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: spacing.m, bottom: 0, alignItems: 'flex-end' },
})
