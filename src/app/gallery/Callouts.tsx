/*
 * Tries out a carousel with its page indicators, and callouts that open from buttons. The carousel
 * and the buttons under it set the same page index, which the indicators read. The callouts share
 * one value that says which of them is open, and closing any of them clears it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { BodyText1, HeaderText2 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Callout } from '#/ui/callouts/Callout'
import { OnboardingCallout } from '#/ui/callouts/OnboardingCallout'
import { Carousel } from '#/ui/carousel/Carousel'
import { CarouselPageIndicators } from '#/ui/carousel/CarouselPageIndicators'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'
import { Sample } from './Sample'

/**
 * Each name is also a React key, so no two may be the same. Pages, buttons and the indicators'
 * count all follow from this list.
 */
const pages = ['Train', 'Eat', 'Sleep']

export function Callouts() {
  const { colors } = useAppTheme()
  // A carousel page is 32 narrower than the screen: 358 on a screen of 390.
  const { width } = useScreen()
  // Starts on the middle page, "Eat", so that there is a page to go to on either side.
  const [page, setPage] = useState(1)
  // One value for three callouts, so at most one is open. Closed is undefined; 'none' means that
  // the callout given no direction is open. Opening 'up' while 'down' is open therefore closes
  // 'down' in the same render.
  const [opened, setOpened] = useState<'up' | 'down' | 'none'>()
  // Shared by all three, since whichever callout is closed, the value to go back to is the same.
  const close = () => setOpened(undefined)
  return (
    <>
      <Sample of="Carousel, CarouselPageIndicators" style={{ gap: 8 }}>
        <Carousel pageWidth={width - 32} selectedIndex={page} onSelectionChange={setPage}>
          {pages.map(name => (
            <View
              key={name}
              style={{ padding: 40, alignItems: 'center', backgroundColor: colors.bgTertiary }}
            >
              <HeaderText2>{name}</HeaderText2>
            </View>
          ))}
        </Carousel>
        <CarouselPageIndicators
          alignSelf="center"
          pageCount={pages.length}
          selectedIndex={page}
          selectedColor={colors.primary}
          defaultColor={colors.surfaceContainerHighest}
        />
        <Row>
          {pages.map((name, index) => (
            <Button key={name} variant="tonal" size="small" onPress={() => setPage(index)}>
              {name}
            </Button>
          ))}
        </Row>
      </Sample>
      <Sample of="Callout" style={{ marginTop: 200 }}>
        <Row justifyContent="space-between">
          <OnboardingCallout
            isVisible={opened === 'down'}
            direction="down"
            title="Readiness"
            content={<BodyText1 semanticColor="onPrimary">How you feel decides today's loads.</BodyText1>}
            current={1}
            total={3}
            nextLabel="Next"
            onClosePress={close}
          >
            <Button variant="secondary" size="small" onPress={() => setOpened('down')}>
              down
            </Button>
          </OnboardingCallout>
          <Callout isVisible={opened === 'none'} title="Readiness" onClosePress={close}>
            <Button variant="secondary" size="small" onPress={() => setOpened('none')}>
              none
            </Button>
          </Callout>
          <Callout isVisible={opened === 'up'} direction="up" title="Readiness" onClosePress={close}>
            <Button variant="secondary" size="small" onPress={() => setOpened('up')}>
              up
            </Button>
          </Callout>
        </Row>
      </Sample>
    </>
  )
}
