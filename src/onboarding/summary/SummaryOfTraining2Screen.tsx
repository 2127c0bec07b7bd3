/*
 * Greets the lifter by first name, lets three lines appear one after another and offers a button
 * that ends the sign-up. The button only records the event in the profile and navigates nowhere
 * itself. A failure to save is logged and not shown.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { FadeInDown } from 'react-native-reanimated'
import { logError } from '#/state/errors'
import { savePostSignUpCompleteEvent, useProfile } from '#/state/profile'
import { spacing } from '#/theme/spacing'
import { HeaderText4, Text } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Header } from '#/ui/headers/Header'
import { Footer } from '#/ui/layout/Footer'
import { MainContainerWithBgImage } from '#/ui/layout/MainContainerWithBgImage'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { Spacer } from '#/ui/layout/Spacer'

/**
 * Times are in milliseconds. With delays of 1000, 2000 and 3000, each line has been still for 400
 * before the next one starts, and the last has arrived after 3600.
 */
const entering = (delay: number) => FadeInDown.duration(600).delay(delay)

/** Greets the lifter whose program is ready. */
export function SummaryOfTraining2Screen() {
  // "Ada Strong" gives "Ada". A profile without a name falls back to an empty text, which keeps
  // `split` from failing.
  const [firstName = ''] = (useProfile().name ?? '').split(' ')
  return (
    <MainContainerWithBgImage backgroundImage="SummaryOfTraining">
      <Header />
      <ScrollContainer padding="l">
        <Spacer />
        <View style={styles.lines}>
          <Animated.View entering={entering(1000)}>
            <Text role="heading" style={styles.greeting}>{`Let’s do this, ${firstName}!`}</Text>
          </Animated.View>
          <Animated.View entering={entering(2000)}>
            <HeaderText4>Your initial training and nutrition strategies are ready.</HeaderText4>
          </Animated.View>
          <Animated.View entering={entering(3000)}>
            <HeaderText4 semanticColor="primary">Are you?</HeaderText4>
          </Animated.View>
        </View>
        <Spacer />
        {/* The app's root follows the device's own copy of the profile, so nothing has to wait for the server. */}
        <Button
          variant="primary"
          size="large"
          onPress={() => void savePostSignUpCompleteEvent().catch(logError)}
        >
          See My Training Details
        </Button>
        <Footer />
      </ScrollContainer>
    </MainContainerWithBgImage>
  )
}

const styles = StyleSheet.create({
  lines: { gap: spacing.l },
  greeting: { fontSize: 39, fontWeight: '600', letterSpacing: 0 },
})
