/*
 * Shows the welcome pages in a carousel and starts the onboarding after the last one.
 * `selectedIndex` is shared by carousel and controls: a swipe sets it through the carousel, the
 * button through `goOn`. The real controls lie over the carousel and stay put while the pages
 * move, and each page holds an invisible copy of them to keep its texts above.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { resetData, setNavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText1 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Carousel } from '#/ui/carousel/Carousel'
import { BackgroundImage } from '#/ui/layout/BackgroundImage'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import type { AuthRoutes } from '#/navigation/routes'
import { useScreen } from '#/ui/platform/screen'
import { StatusBarText } from '#/ui/platform/statusBar'
import { PageControls } from './PageControls'
import { keepWelcomeEntry } from './welcomeEntry'
import { welcomePages } from './welcomePages'

export function SplashScreen({ navigation }: NativeStackScreenProps<AuthRoutes, 'SplashScreen'>) {
  const dispatch = useAppDispatch()
  const [selectedIndex, setSelectedIndex] = useState(0)

  function goOn() {
    // With three pages, a press at 1 moves on to 2, and a press at 2 falls through to the
    // onboarding.
    if (selectedIndex < welcomePages.length - 1) return setSelectedIndex(selectedIndex + 1)
    keepWelcomeEntry()
    // The reset comes before the flow is set, so that it can't undo it. Nothing navigates here:
    // the outcome is left in the store.
    dispatch(resetData())
    dispatch(setNavigationFlow({ navigationFlow: 'Onboarding' }))
  }

  return (
    <View style={styles.screen}>
      <StatusBarText isLight />
      <Carousel selectedIndex={selectedIndex} onSelectionChange={setSelectedIndex} style={styles.screen}>
        {welcomePages.map(page => (
          <Page key={page.title} {...page} />
        ))}
      </Carousel>
      <View style={styles.controls}>
        <PageControls
          selectedIndex={selectedIndex}
          onNext={goOn}
          onSignIn={() => navigation.navigate('SignInScreen')}
        />
      </View>
    </View>
  )
}

function Page({ picture, title, description }: (typeof welcomePages)[number]) {
  const { height } = useScreen()
  const { colors } = useAppTheme()
  // Surface colour up to about 7 %, 91 % opaque background at 15 %, and clear from 39 % on. It is
  // built during the render because the colours follow the theme.
  const fade = {
    angle: 0,
    colors: [colors.surface, rgba(colors.background, 0.91), rgba(colors.backdrop, 0)],
    locations: [0.0705, 0.1504, 0.3901],
  }
  // The copy uses index 0 on each page, so the space below the texts is the same throughout. It is
  // disabled, hidden from screen readers and lets touches through, as only its height is wanted.
  return (
    <View style={{ height }}>
      <BackgroundImage source={picture} />
      <LinearGradient customGradient={fade} style={StyleSheet.absoluteFill} />
      <View style={styles.texts}>
        <HeaderText1 role="heading" style={styles.title}>
          {title}
        </HeaderText1>
        <MaterialCard>
          <BodyText1>{description}</BodyText1>
        </MaterialCard>
      </View>
      {/* Keeps the texts clear of the real controls, which lie over all pages. */}
      <View aria-hidden style={styles.invisible}>
        <PageControls selectedIndex={0} isDisabled />
      </View>
    </View>
  )
}

/**
 * The title is white in either appearance, and its shadow sets it off where the picture behind it
 * is bright.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  controls: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  texts: { flex: 1, justifyContent: 'flex-end', gap: spacing.m, paddingHorizontal: spacing.m },
  title: {
    color: 'white',
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowRadius: 12,
    textShadowOffset: { width: 0, height: 1 },
  },
  invisible: { opacity: 0, pointerEvents: 'none' },
})
