import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import type { ReactElement } from 'react'
import { Portal } from 'react-native-paper'
import { PageBehind } from '#/ui/platform/PageBehind'

/** Every screen has sheets and dialogs of its own: they go with it, and on phones they lie over a modal screen. */
export const ScreenLayout = ({ children }: { children: ReactElement }) => (
  <Portal.Host>
    <BottomSheetModalProvider>
      <PageBehind>{children}</PageBehind>
    </BottomSheetModalProvider>
  </Portal.Host>
)
