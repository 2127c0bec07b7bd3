/*
 * Lays a title, a cross and any content into a bottom sheet of one height. The parent owns
 * `isOpen`, while the cross closes the sheet directly through its handle. `onClosed` then lets the
 * parent bring its own state in line, so it has to be handled even where the parent never closes
 * the sheet itself.
 */
import { useRef, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeadlineText } from '#/theme/Text'
import { CloseButton } from '#/ui/buttons/CloseButton'
import { Footer } from '#/ui/layout/Footer'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'
import { Sheet, type SheetHandle } from '#/ui/platform/Sheet'

type DrawerSize = 'small' | 'medium' | 'large'

/**
 * A height in itself, whereas the other sizes are shares of the screen.
 */
const SMALL = 317
const shareOfScreen = { medium: 0.59, large: 0.9 }

/**
 * On a screen 800 high, "medium" is 800 × 0.59 = 472 and "large" 720; "small" stays 317 on every
 * screen.
 */
const getDrawer = (size: DrawerSize, screenHeight: number): number =>
  size === 'small' ? SMALL : screenHeight * shareOfScreen[size]

interface DrawerProps {
  size?: DrawerSize
  isOpen: boolean
  title?: string
  /** After every closing, however caused. */
  onClosed: () => void
  children?: ReactNode
}

/** A sheet of a fixed height with a button that closes it. */
export function Drawer({ size = 'medium', isOpen, title, onClosed, children }: DrawerProps) {
  const sheet = useRef<SheetHandle>(null)
  const { colors, cornerRadius } = useAppTheme()
  const { height } = useScreen()
  // Goes to the sheet and to its scrolling part, so that both have the same colour.
  const fill = { backgroundColor: colors.bgElevatedPrimary }
  return (
    <Sheet
      ref={sheet}
      isOpen={isOpen}
      onClose={onClosed}
      snapPoints={[getDrawer(size, height)]}
      style={[fill, { borderTopLeftRadius: cornerRadius.XXL, borderTopRightRadius: cornerRadius.XXL }]}
      scrollStyle={fill}
      contentContainerStyle={styles.content}
      header={
        <Row padding="m">
          <HeadlineText role={title ? 'heading' : undefined} style={styles.title}>
            {title}
          </HeadlineText>
          <CloseButton noMargin onPress={() => sheet.current?.close()} />
        </Row>
      }
    >
      {children}
      <Footer />
    </Sheet>
  )
}

/**
 * The title takes the free width even when it is empty, which keeps the cross at the far edge.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  content: { paddingHorizontal: spacing.m },
})
