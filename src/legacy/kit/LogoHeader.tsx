/*
 * Draws the top of a questionnaire step: an optional spacer for the status bar, a back button laid
 * over the left side, the logo and a progress bar. The props decide what is shown and where the
 * button leads; nothing is stored here. A press runs `goBack`, which picks one of four ways out
 * from the two screen names.
 */
import { useNavigation, type ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import { useSignOut } from '#/program/account/signOut'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { StyledIcon } from '#/ui/legacy/StyledButton'
import { Logo } from '#/ui/Logo'
import { useScreen } from '#/ui/platform/screen'
import { useTopInset } from '#/ui/platform/statusBar'

interface LogoHeaderProps {
  /** How much of the questionnaire is done, from 0 to 1. */
  progress?: number
  /**
   * Wins over `defaultPreviousScreen`, and is the only one of the two whose value can sign the
   * lifter out.
   */
  previousScreenName?: string
  defaultPreviousScreen?: string
  noProgress?: boolean
  safeArea?: boolean
}

/** The way back, the app's name and how far the lifter has come, above every step of a legacy questionnaire. */
export function LogoHeader({
  progress = 0,
  previousScreenName,
  defaultPreviousScreen,
  noProgress = false,
  safeArea = false,
}: LogoHeaderProps) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>()
  const signOut = useSignOut()
  const top = useTopInset()
  // The track gets the screen's width in points, and the filled part a percentage of the track: a
  // progress of 0.375 fills 37.5% and is announced as 38.
  const { width } = useScreen()

  // The order of the tests matters: 'SignIn' must be caught before the general case, which would
  // only pop to it and leave the lifter signed in. With neither name given, it goes back one
  // screen.
  function goBack() {
    const previous = previousScreenName ?? defaultPreviousScreen
    if (previousScreenName === 'SignIn') void signOut()
    else if (previous === 'ProfileTab') openScreen(previous)
    else if (previous) navigation.popTo(previous)
    else navigation.goBack()
  }
  return (
    <View>
      {safeArea && <View style={{ height: top }} />}
      <View style={styles.body}>
        <TransparentButton accessibilityLabel="Back" hitSlop={12} onPress={goBack} style={styles.back}>
          <StyledIcon name="arrowLeft" iconSize={24} />
        </TransparentButton>
        <Logo height={120 / 7} color="white" />
        {!noProgress && (
          <View
            role="progressbar"
            aria-label="Progress"
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={Math.round(100 * progress)}
            style={[styles.track, { width }]}
          >
            <View style={[styles.filled, { width: `${100 * progress}%` }]} />
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  body: { paddingTop: 7, paddingBottom: 14, alignItems: 'center' },
  back: { position: 'absolute', top: 4, left: 24, zIndex: 1 },
  track: { height: 4, marginTop: 16, backgroundColor: 'rgba(255, 255, 255, 0.12)' },
  filled: { height: '100%', backgroundColor: 'rgba(126,56,244,1)' },
})
