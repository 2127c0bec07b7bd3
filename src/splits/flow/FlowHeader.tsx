import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { Header } from '#/ui/headers/Header'
import { progressRole } from '#/ui/progress/progressRole'

interface FlowHeaderProps {
  onBack: () => void
  /** How much of the flow is done, such as "40%". */
  progress: `${number}%`
  /** Fades when its key changes. */
  rightComponent: ReactElement | null
}

export function FlowHeader({ onBack, progress, rightComponent }: FlowHeaderProps) {
  const { colors, cornerRadius } = useAppTheme()
  const bar = { height: BAR_HEIGHT, borderRadius: cornerRadius.XXXS }
  return (
    <View>
      <Header
        leftComponent={<BackButtonWithText onPress={onBack} />}
        rightComponent={
          rightComponent ? (
            <FadeTransitionView key={rightComponent.key}>{rightComponent}</FadeTransitionView>
          ) : undefined
        }
      />
      <View
        {...progressRole(progress)}
        style={[styles.track, bar, { backgroundColor: colors.inverseTintLight }]}
      >
        <Animated.View style={[bar, grow, { width: progress, backgroundColor: colors.inverseSurface }]} />
      </View>
    </View>
  )
}

const BAR_HEIGHT = 4

const grow = { transitionProperty: 'width', transitionDuration: 300 } as const

const styles = StyleSheet.create({
  track: { marginHorizontal: spacing.m, overflow: 'hidden' },
})
