/*
 * Shows a short text in a bottom sheet: a drag handle, a centred heading with an optional
 * subtitle, a line and the body. The caller owns the visibility. The sheet reports a wish to close
 * through onClose, and the caller answers by turning isVisible off. Colours come from the theme at
 * render time, while sizes and paddings are fixed in the style sheet.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { Footer } from '../layout/Footer'
import { HorizontalLine } from '../layout/HorizontalLine'
import { Sheet } from '../platform/Sheet'

interface ExplainerSheetProps {
  isVisible: boolean
  /**
   * Has to lead to isVisible becoming false, since nothing is kept here that could close the
   * sheet.
   */
  onClose?: () => void
  title?: string
  subTitle?: string
  /**
   * Plain text, because it is set as one paragraph inside a text component.
   */
  children?: string
}

/** An explanation below the screen it belongs to, which isn't dimmed: a press on it closes the sheet, as a drag does. */
export function ExplainerSheet({ isVisible, onClose, title, subTitle, children }: ExplainerSheetProps) {
  const { colors } = useAppTheme()
  return (
    <Sheet
      isOpen={isVisible}
      onClose={onClose}
      backdropOpacity={0}
      style={[styles.sheet, { backgroundColor: colors.surfaceContainerHighest }]}
      header={<View style={[styles.handle, { backgroundColor: colors.surfaceContainerLowest }]} />}
    >
      <View style={styles.title}>
        <BodyText1 role="heading">{title}</BodyText1>
        {subTitle && (
          <BodyText3 semanticColor="onSurfaceVariant" textAlign="center">
            {subTitle}
          </BodyText3>
        )}
      </View>
      <HorizontalLine />
      <View style={styles.body}>
        <BodyText1 semanticColor="onSurfaceVariant">{children}</BodyText1>
      </View>
      <Footer />
    </Sheet>
  )
}

/**
 * The handle's radius of 6 is more than half its height of 6, so its ends are fully round.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  handle: { alignSelf: 'center', width: 46, height: 6, borderRadius: 6, marginTop: spacing.s },
  title: { paddingVertical: spacing.xl, paddingHorizontal: spacing.l, alignItems: 'center' },
  body: { paddingTop: spacing.m, paddingHorizontal: spacing.l, paddingBottom: 2 * spacing.l },
})
