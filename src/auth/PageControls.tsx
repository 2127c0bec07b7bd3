/*
 * Draws the controls of the welcome pages: page dots, a button to go on and a link to sign in. It
 * keeps no state, as the parent passes the selected page and receives the presses. It can also be
 * rendered disabled and without handlers, as a copy that merely takes up the same space.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { Link } from '#/ui/buttons/Link'
import { CarouselPageIndicators } from '#/ui/carousel/CarouselPageIndicators'
import { Footer } from '#/ui/layout/Footer'
import { Row } from '#/ui/layout/Row'
import { PillButton } from './PillButton'
import { welcomePages } from './welcomePages'

interface PageControlsProps {
  selectedIndex: number
  isDisabled?: boolean
  onNext?: () => void
  onSignIn?: () => void
}

const nothing = () => {}

export function PageControls({
  selectedIndex,
  isDisabled = false,
  onNext = nothing,
  onSignIn = nothing,
}: PageControlsProps) {
  const { colors } = useAppTheme()
  // Positions start at 0, so of three pages the last is 2. Only the label depends on this:
  // `onNext` is called on the last page too, and the parent has to tell the cases apart.
  const isLast = selectedIndex === welcomePages.length - 1
  return (
    <Footer>
      <View style={styles.controls}>
        <CarouselPageIndicators
          pageCount={welcomePages.length}
          selectedIndex={selectedIndex}
          selectedColor={colors.onSurface}
          defaultColor={colors.onSurfaceIcon}
        />
        <PillButton label={isLast ? 'Get Started' : 'Next'} disabled={isDisabled} onPress={onNext} />
        <Row gap="xs">
          <LabelLargeText>Already have an account?</LabelLargeText>
          <Link
            variant="LabelLarge"
            semanticColor="onSurface"
            textStyle={styles.link}
            disabled={isDisabled}
            onPress={onSignIn}
          >
            Sign in
          </Link>
        </Row>
      </View>
    </Footer>
  )
}

const styles = StyleSheet.create({
  controls: { alignItems: 'center', gap: spacing.m, paddingVertical: spacing.m },
  link: { top: 0 },
})
