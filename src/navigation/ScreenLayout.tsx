import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { Suspense, type ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { Portal } from 'react-native-paper'
import Animated, { FadeIn } from 'react-native-reanimated'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { PageBehind } from '#/ui/platform/PageBehind'

interface ScreenLayoutProps {
  /** What shows until the screen's code is there. */
  loading?: ReactElement
  children: ReactElement
}

/** Every screen has sheets and dialogs of its own: they go with it, and on phones they lie over a modal screen. */
export const ScreenLayout = ({ loading = <EmptyScreen />, children }: ScreenLayoutProps) => (
  <Portal.Host>
    <BottomSheetModalProvider>
      <PageBehind>
        <Suspense fallback={loading}>{children}</Suspense>
      </PageBehind>
    </BottomSheetModalProvider>
  </Portal.Host>
)

/** Most screens are there before anybody could read a sign of loading. */
const EmptyScreen = () => (
  <MainContainer>
    <Animated.View entering={FadeIn.delay(400)} style={StyleSheet.absoluteFill}>
      <MaterialActivityIndicator />
    </Animated.View>
  </MainContainer>
)
