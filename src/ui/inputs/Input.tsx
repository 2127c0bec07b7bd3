import type { ReactNode, Ref } from 'react'
import { TextInput, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { typography } from '#/theme/typography'
import { SheetInput } from '../platform/SheetInput'
import { fieldState } from './fieldState'
import { InputBase } from './InputBase'
import { useFocusFlag } from './useFocusFlag'

export interface InputProps extends TextInputProps {
  title?: ReactNode
  /** Stands in the box after the text: a unit, an icon. */
  rightComponent?: ReactNode
  secondContent?: ReactNode
  error?: string
  hideBorder?: boolean
  containerStyle?: StyleProp<ViewStyle>
  ref?: Ref<TextInput>
}

interface TextEntryProps extends InputProps {
  inSheet?: boolean
  noFlex?: boolean
}

/** A form's text field with its title and error. */
export const Input = (props: InputProps) => <TextEntry {...props} />

/** The same for a sheet, which then moves with the keyboard. With `noFlex` the field is as wide as `style` says. */
export const BottomSheetInput = (props: InputProps & { noFlex?: boolean }) => <TextEntry {...props} inSheet />

function TextEntry({
  inSheet = false,
  noFlex = false,
  title,
  rightComponent,
  secondContent,
  error,
  hideBorder,
  containerStyle,
  placeholderTextColor,
  style,
  onFocus,
  onBlur,
  ...input
}: TextEntryProps) {
  const [isFocused, focusHandlers] = useFocusFlag({ onFocus, onBlur })
  const { colors } = useAppTheme()
  const PlatformInput = inSheet ? SheetInput : TextInput
  return (
    <InputBase
      {...{ title, rightComponent, secondContent, error, hideBorder, containerStyle, isFocused, noFlex }}
    >
      <PlatformInput
        accessibilityLabel={typeof title === 'string' ? title : input.placeholder}
        // A browser selects a moment after the focus. In an empty field that would be the first letter of a quick typist, and
        // the second would replace it.
        selectTextOnFocus={!!input.value}
        {...fieldState(error)}
        {...input}
        placeholderTextColor={placeholderTextColor ?? colors.onSurfaceVariant}
        {...focusHandlers}
        style={[
          typography.Body1,
          {
            minWidth: 25,
            padding: 1.5 * spacing.s,
            paddingRight: spacing.xs,
            color: colors.onSurface,
            outlineWidth: 0, // the box shows the focus
          },
          !noFlex && { flex: 1 },
          style,
        ]}
      />
    </InputBase>
  )
}
