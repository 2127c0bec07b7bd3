import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { Suspense, type ReactElement } from 'react'
import { Portal } from 'react-native-paper'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'

const Loading = () => (
  <MainContainer>
    <MaterialActivityIndicator />
  </MainContainer>
)

/** Every screen has sheets and dialogs of its own: they go with it, and on phones they lie over a modal screen. */
export const ScreenLayout = ({ children }: { children: ReactElement }) => (
  <Portal.Host>
    <BottomSheetModalProvider>
      <Suspense fallback={<Loading />}>{children}</Suspense>
    </BottomSheetModalProvider>
  </Portal.Host>
)
