import type { ReactNode } from 'react'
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
import { useScreen } from '#/ui/platform/screen'

const PICTURE_RATIO = 1.016359918200409

/** The forms of returning users: a card over a photograph. */
export function AuthFormScreen({ heading, children }: { heading: string; children: ReactNode }) {
  const { width } = useScreen()
  const { surface } = useAppTheme().colors
  const fade = {
    angle: 0,
    colors: [surface, surface, rgba(surface, 0.91), rgba(surface, 0)],
    locations: [0, 0.55, 0.6, 0.7],
  }
  return (
    <View style={[styles.screen, { backgroundColor: surface }]}>
      <Image source={pictures.signIn} style={[styles.picture, { width, height: width / PICTURE_RATIO }]} />
      <LinearGradient customGradient={fade} style={StyleSheet.absoluteFill} />
      <Header title={<Logo height={18} color="white" />} titleAlign="left" />
      <ScrollContainer contentContainerStyle={styles.content}>
        <View>
          <Text style={styles.welcome}>Welcome</Text>
          <Text style={[styles.welcome, styles.secondLine]}>Back</Text>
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
  secondLine: { marginTop: -10 },
  back: { alignSelf: 'flex-start' },
  heading: { fontSize: 28, fontWeight: '600' },
})
