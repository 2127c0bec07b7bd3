/*
 * Gives the platform sheet a fixed layout: title, optional content, a line and the close button
 * form its header, above the children and a closing footer. The owner opens and closes it through
 * a handle whose `present` and `dismiss` are passed on to the inner sheet's `expand` and `close`.
 * The close button takes a path of its own, because it also reports to `onDismiss`.
 */
import { useImperativeHandle, useRef, type ReactElement, type ReactNode, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { CloseButton } from '../buttons/CloseButton'
import { Footer } from '../layout/Footer'
import { HorizontalLine } from '../layout/HorizontalLine'
import { Spacer } from '../layout/Spacer'
import { useScreen } from '../platform/screen'
import { Sheet, type SheetHandle } from '../platform/Sheet'
import { FullScreenBottomSheetTitle } from './FullScreenBottomSheetTitle'

export interface FullScreenSheetHandle {
  present: () => void
  dismiss: () => void
}

interface FullScreenBottomSheetProps {
  ref?: Ref<FullScreenSheetHandle>
  title?: string | ReactElement
  /** For a screen reader, where the title isn't a text. */
  name?: string
  /** Under the title, above the scrolling area. */
  titleContent?: ReactElement
  backgroundColor?: SemanticColor
  /**
   * Of the scrolling area; the same as `backgroundColor` unless given.
   */
  contentContainerColor?: SemanticColor
  /** After the close button, and only after it. */
  onDismiss?: () => void
  children?: ReactNode
}

/** A sheet as high as the window, which a press outside leaves open. */
export function FullScreenBottomSheet({
  ref,
  title,
  name = typeof title === 'string' ? title : undefined,
  titleContent,
  backgroundColor = 'surfaceContainerHighest',
  contentContainerColor = backgroundColor,
  onDismiss,
  children,
}: FullScreenBottomSheetProps) {
  const { colors } = useAppTheme()
  const { height, insets } = useScreen()
  const sheet = useRef<SheetHandle>(null)
  // Without a dependency list the handle is rebuilt at each render. Its methods read the inner ref
  // only when called, so one kept from an earlier render still reaches the sheet.
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.expand(),
    dismiss: () => sheet.current?.close(),
  }))
  // The callback runs right after the sheet is told to close, without waiting for it to finish.
  // `dismiss` doesn't pass through here, so an owner that closes the sheet itself isn't called
  // back.
  const closeByButton = () => {
    sheet.current?.close()
    onDismiss?.()
  }
  // The single snap point stops the sheet below the top inset: a height of 800 with an inset of 40
  // gives 760.
  return (
    <Sheet
      ref={sheet}
      name={name}
      snapPoints={[height - insets.top]}
      backdropOpacity={0.5}
      closesOnBackdropPress={false}
      style={[styles.sheet, { backgroundColor: colors[backgroundColor] }]}
      scrollStyle={{ backgroundColor: colors[contentContainerColor] }}
      header={
        <>
          <Spacer height="l" />
          {typeof title === 'object' ? (
            title
          ) : (
            <FullScreenBottomSheetTitle>{title}</FullScreenBottomSheetTitle>
          )}
          <Spacer height="l" />
          {titleContent && (
            <>
              {titleContent}
              <Spacer height="m" />
            </>
          )}
          <HorizontalLine />
          <View style={styles.close}>
            <CloseButton noMargin onPress={closeByButton} />
          </View>
        </>
      }
    >
      {children}
      <Footer />
    </Sheet>
  )
}

/**
 * The close button is placed absolutely, so it takes no room from the title.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 28, borderTopRightRadius: 28 },
  close: { position: 'absolute', top: 10, right: 10 },
})
