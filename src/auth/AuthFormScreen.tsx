import { useRef, useState, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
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
import { measureInScreen, useScreen } from '#/ui/platform/screen'
import { StatusBarText } from '#/ui/platform/statusBar'
import { useFittingText } from '#/ui/text/useFittingText'

const PICTURE_RATIO = 1.016359918200409

/** The forms of returning users: a card over a photograph. */
export function AuthFormScreen({ heading, children }: { heading: string; children: ReactNode }) {
  const { width, height } = useScreen()
  const { surface } = useAppTheme().colors
  const { scale, watchRoom, watchText } = useFittingText()
  const [titleEnd, setTitleEnd] = useState(0)
  const title = useRef<View>(null)
  const welcome = [styles.welcome, { fontSize: scale * styles.welcome.fontSize }]

  // The title is white: the picture doesn't fade before its end, however large it is.
  const clear = Math.min(0.7, 1 - titleEnd / height)
  const fade = {
    angle: 0,
    colors: [surface, surface, rgba(surface, 0.91), rgba(surface, 0)],
    locations: [0, clear - 0.15, clear - 0.1, clear],
  }
  const pictureHeight = Math.max(width / PICTURE_RATIO, (1 - clear + 0.15) * height)
  return (
    <View style={[styles.screen, { backgroundColor: surface }]}>
      <StatusBarText isLight />
      <Image source={pictures.signIn} style={[styles.picture, { width, height: pictureHeight }]} />
      <LinearGradient customGradient={fade} style={StyleSheet.absoluteFill} />
      <Header title={<Logo height={18} color="white" />} titleAlign="left" />
      <ScrollContainer contentContainerStyle={styles.content}>
        <View
          ref={title}
          onLayout={event => {
            watchRoom(event)
            measureInScreen(title.current, (_x, y, _width, titleHeight) => setTitleEnd(y + titleHeight))
          }}
        >
          <View style={styles.firstLine}>
            <Text style={[welcome, styles.wholeWord]} onLayout={watchText}>
              Welcome
            </Text>
          </View>
          <Text style={[welcome, styles.secondLine]}>Back</Text>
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

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { position: 'absolute', top: 0 },
  content: { gap: spacing.l },
  welcome: { color: 'white', fontSize: 50, fontWeight: '600' },
  firstLine: { flexDirection: 'row' },
  wholeWord: { flexShrink: 0 },
  secondLine: { marginTop: -10 },
  back: { alignSelf: 'flex-start' },
  heading: { fontSize: 28, fontWeight: '600' },
})
