/*
 * Lays out a form over a photograph: picture and gradient at the back, then a header and a
 * scrolling column with a title and a card. The two back layers are positioned absolutely, so they
 * take no space from the rest, and whatever is rendered after them is drawn over them. A caller
 * gives only the heading and what goes into the card below it.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { lightTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { BackButton } from '#/ui/buttons/BackButton'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Header } from '#/ui/headers/Header'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { Logo } from '#/ui/Logo'
import { pictures } from '#/ui/pictures'
import { useScreen } from '#/ui/platform/screen'
import { StatusBarText } from '#/ui/platform/statusBar'

/**
 * Width divided by height. On a screen 390 wide the picture is 390 / 1.01636, or about 384, high
 * and keeps its proportions.
 */
const PICTURE_RATIO = 1.016359918200409
/** A larger title would leave the picture. */
const LARGEST_SCALE = 1.2

/** Light in either appearance, as the picture is. */
const ground = lightTheme.colors.surface
/**
 * Colours and locations pair by position: solid ground up to 55 %, 91 % opaque at 60 %, and clear
 * from 70 % on, where the picture shows. A colour added to one list needs its location in the
 * other.
 */
const fade = {
  angle: 0,
  colors: [ground, ground, rgba(ground, 0.91), rgba(ground, 0)],
  locations: [0, 0.55, 0.6, 0.7],
}

/** The forms of returning users: a card over a photograph. */
export function AuthFormScreen({ heading, children }: { heading: string; children: ReactNode }) {
  const { width } = useScreen()
  return (
    <View style={styles.screen}>
      <StatusBarText isLight />
      <Image source={pictures.signIn} style={[styles.picture, { width, height: width / PICTURE_RATIO }]} />
      <LinearGradient customGradient={fade} style={StyleSheet.absoluteFill} />
      <Header title={<Logo height={18} color="white" />} titleAlign="left" />
      <ScrollContainer contentContainerStyle={styles.content}>
        <View>
          <Text maxFontSizeMultiplier={LARGEST_SCALE} style={styles.welcome}>
            Welcome
          </Text>
          <Text maxFontSizeMultiplier={LARGEST_SCALE} style={[styles.welcome, styles.secondLine]}>
            Back
          </Text>
        </View>
        <MaterialCard gap="m" padding="l">
          <BackButton size="small" noMargin outerContainerStyle={styles.back} />
          <Text role="heading" style={styles.heading}>
            {heading}
          </Text>
          {children}
        </MaterialCard>
      </ScrollContainer>
    </View>
  )
}

/**
 * The title is two texts, each with its own line height. The negative margin draws the second up
 * towards the first so that they read as one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ground },
  picture: { position: 'absolute', top: 0 },
  content: { gap: spacing.l },
  welcome: { color: 'white', fontSize: 50, fontWeight: '600' },
  secondLine: { marginTop: -10 },
  back: { alignSelf: 'flex-start' },
  heading: { fontSize: 28, fontWeight: '600' },
})
