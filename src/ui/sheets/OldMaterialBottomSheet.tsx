/*
 * Draws a bottom sheet whose opening is ruled by a flag from its owner. The title props that it
 * doesn't use itself are gathered into one object and handed on to the sheet's title, where the
 * subtitle is set in from the sides. The children come below that title, and a footer ends the
 * column.
 */
import type { ReactNode } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { Footer } from '../layout/Footer'
import { HorizontalLine } from '../layout/HorizontalLine'
import { Sheet } from '../platform/Sheet'
import { Content } from './Content'
import { HandleBar } from './HandleBar'
import { SheetTitle, type SheetTitleProps } from './SheetTitle'

/**
 * The inherited `subtitle` is left out because callers give it here as `subTitle`; the component
 * hands it on under the first spelling.
 */
interface OldMaterialBottomSheetProps extends Omit<SheetTitleProps, 'subtitle'> {
  isVisible: boolean
  /** After every closing, however caused. */
  onClose?: () => void
  /** The press closes the sheet as well. */
  onBackDropPress?: () => void
  backgroundColor?: SemanticColor
  handleColor?: SemanticColor
  subTitle?: SheetTitleProps['subtitle']
  /**
   * The line is drawn unless this is false, even on a sheet that has no title.
   */
  titleSeparator?: boolean
  children?: ReactNode
}

export function OldMaterialBottomSheet({
  isVisible,
  onClose,
  onBackDropPress,
  backgroundColor = 'surfaceContainerLow',
  handleColor,
  subTitle,
  titleSeparator = true,
  children,
  ...title
}: OldMaterialBottomSheetProps) {
  const { colors } = useAppTheme()
  return (
    <Sheet
      isOpen={isVisible}
      onClose={onClose}
      onBackdropPress={onBackDropPress}
      keyboardBehavior="extend"
      style={{
        backgroundColor: colors[backgroundColor],
        borderTopLeftRadius: 28,
        borderTopRightRadius: 28,
      }}
      contentContainerStyle={{ paddingHorizontal: spacing.s }}
      header={<HandleBar color={handleColor} />}
    >
      <SheetTitle {...title} subtitle={subTitle} isSubtitleInset />
      {titleSeparator && <HorizontalLine />}
      <Content>{children}</Content>
      <Footer />
    </Sheet>
  )
}
