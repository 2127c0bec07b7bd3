import type { ReactElement, ReactNode, Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ThemeProvider } from 'react-native-paper'
import { useAppTheme, type MaterialTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { Footer } from '../layout/Footer'
import { HorizontalLine } from '../layout/HorizontalLine'
import { Sheet, type SheetHandle } from '../platform/Sheet'
import { HandleBar } from './HandleBar'
import { SheetTitle, type SheetTitleProps } from './SheetTitle'

export interface ModalBottomSheetProps extends SheetTitleProps {
  /** Its owner opens it with `expand` and closes it with `close`. */
  ref?: Ref<SheetHandle>
  /** What a screen reader calls a sheet without a title. */
  name?: string
  /** Drawn in these colours instead of the current ones. */
  theme?: MaterialTheme
  backgroundColor?: SemanticColor
  handleColor?: SemanticColor
  /** Stays above the scrolling area. */
  header?: ReactElement
  titleSeparator?: boolean
  titleSeparatorColor?: SemanticColor
  /** The separator and the title reach from edge to edge. */
  fullWidthTitleSeparator?: boolean
  contentStyle?: StyleProp<ViewStyle>
  /** Fixed heights, in place of that of the content. */
  snapPoints?: (number | string)[]
  /** After every closing, however caused. */
  onClose?: () => void
  children?: ReactNode
}

export function ModalBottomSheet({
  ref,
  name,
  theme: ownTheme,
  backgroundColor = 'bgElevatedPrimary',
  handleColor,
  header,
  titleSeparator = true,
  titleSeparatorColor,
  fullWidthTitleSeparator = false,
  contentStyle,
  snapPoints,
  onClose,
  children,
  ...title
}: ModalBottomSheetProps) {
  const currentTheme = useAppTheme()
  const theme = ownTheme ?? currentTheme // doesn't reach into the sheet by itself
  const { colors, cornerRadius } = theme
  const separator = titleSeparator && <HorizontalLine semanticColor={titleSeparatorColor} />
  return (
    <Sheet
      ref={ref}
      name={name}
      snapPoints={snapPoints}
      onClose={onClose}
      style={{
        backgroundColor: colors[backgroundColor],
        borderTopLeftRadius: cornerRadius.XXL,
        borderTopRightRadius: cornerRadius.XXL,
      }}
      contentContainerStyle={{ paddingHorizontal: fullWidthTitleSeparator ? 0 : spacing.m }}
      header={
        <ThemeProvider theme={theme}>
          <HandleBar color={handleColor} />
          {header}
          {header && separator}
        </ThemeProvider>
      }
    >
      <ThemeProvider theme={theme}>
        <SheetTitle {...title} />
        {!header && separator}
        <View
          style={[
            { paddingVertical: spacing.m, paddingHorizontal: fullWidthTitleSeparator ? spacing.m : 0 },
            contentStyle,
          ]}
        >
          {children}
        </View>
        <Footer />
      </ThemeProvider>
    </Sheet>
  )
}
