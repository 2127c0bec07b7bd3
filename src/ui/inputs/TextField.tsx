/*
 * Draws a text input in the look that `variant` picks, with its label, icons, error and clear
 * button. The text is the owner's: `value` comes in and edits go out through `onChangeText`, while
 * the focus is the one piece of state held here. Flags derived from the props decide what is drawn
 * and in which colour. The error component is placed at several spots and decides by variant
 * whether to appear there, so the layout below needs no such checks for it. A press on the box
 * focuses the input through the ref that is also shared with the owner.
 */
import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react'
import {
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { TextFieldVariant } from '#/theme/components/fields'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { BodyText1, SubtitleText } from '#/theme/Text'
import { typography } from '#/theme/typography'
import { Touchable } from '../buttons/Touchable'
import { keepFocus } from '../keepFocus'
import { SheetInput } from '../platform/SheetInput'
import { fieldState } from './fieldState'
import { textFieldCorners, textFieldIconColor, textFieldInputStyle } from './textFieldLook'
import { TextFieldError, TextFieldLabel } from './TextFieldParts'
import { useFocusFlag } from './useFocusFlag'

interface TextFieldProps extends TextInputProps {
  variant: TextFieldVariant
  /** Shown by the stacked and the inline variants. */
  label?: string
  /** A unit or note after the value of an `inlineSpaced` field. */
  dataLabel?: string
  /** Stands before the text of a `fullWidth` field. */
  leftComponent?: ReactElement
  /**
   * An icon named here or in `rightIcon` also changes the box's padding on its side, from
   * `horizontal` to `iconSide`.
   */
  leftIcon?: IconName
  leftIconVariant?: IconVariant
  leftIconSemanticColor?: SemanticColor
  rightIcon?: IconName
  rightIconVariant?: IconVariant
  /** Also colours the clear button. */
  rightIconSemanticColor?: SemanticColor
  /**
   * Blocks editing, the press that focuses the field and the clear button, and greys the text and
   * those icons that weren't given a colour.
   */
  disabled?: boolean
  error?: string
  inBottomSheet?: boolean
  /**
   * Goes to the padded box, whereas `style` goes to the text input. Each is last in its list and
   * so wins over the variant's look.
   */
  containerStyle?: StyleProp<ViewStyle>
  ref?: Ref<TextInput>
}

export function TextField({
  variant,
  value = '',
  onChangeText,
  label,
  dataLabel,
  leftComponent,
  leftIcon,
  leftIconVariant = 'line',
  leftIconSemanticColor,
  rightIcon,
  rightIconVariant = 'line',
  rightIconSemanticColor,
  disabled = false,
  error,
  inBottomSheet = false,
  style,
  containerStyle,
  onFocus,
  onBlur,
  ref,
  ...input
}: TextFieldProps) {
  // The owner's `onFocus` and `onBlur` are taken out of the props and wrapped, so that the flag
  // and the owner both hear of each event. The handlers returned here must go to the input, or the
  // flag stays false.
  const [isFocused, focusHandlers] = useFocusFlag({ onFocus, onBlur })
  const field = useRef<TextInput>(null)
  useImperativeHandle(ref, () => field.current as TextInput)
  const theme = useAppTheme()
  const { colors } = theme
  const { padding: paddings, icon } = theme.components.textField
  const padding = paddings[variant]
  const isArea = variant === 'textArea'
  const isSpaced = variant === 'inlineSpaced'
  // Spaces count as text: a value of ' ' shows the clear button and raises a stacked label.
  const isFilled = value !== ''
  // An empty string means no error, just as `undefined` does.
  const hasError = !!error
  // Where the two are different components, changing `inBottomSheet` on a mounted field makes
  // React build a new input, which loses the focus.
  const PlatformInput = inBottomSheet ? SheetInput : TextInput

  const clear = () => {
    // Empties the input itself; the callback after it lets the owner's `value` follow. Without
    // that the clear button would stay, as it depends on `value`.
    field.current?.clear()
    onChangeText?.('')
  }
  // Draws the icons at the size for the variant. A given colour wins even in a disabled field;
  // otherwise the variant and `disabled` choose it. Filled icons get no stroke width.
  const renderIcon = (type: IconName, iconVariant: IconVariant, semanticColor?: SemanticColor) => (
    <SvgIcon
      type={type}
      variant={iconVariant}
      size={icon.size[variant]}
      strokeWidth={iconVariant === 'filled' ? undefined : icon.strokeWidth}
      semanticColor={semanticColor ?? textFieldIconColor(variant, disabled)}
    />
  )

  // In the input, what stands before the spread `input` is a default that the owner can replace,
  // such as `multiline` or the hint from `fieldState`. The ref, value, `editable` and focus
  // handlers stand after it, so they hold. The `inlineSpaced` bottom border is there without an
  // error too, only transparent, so that an error doesn't shift the layout. For the note after the
  // value, take `dataLabel` "kg": with "5" typed it shows in `labelPrimary`; once emptied it turns
  // `gray1` while the field has the focus and goes when that is lost. An error or `disabled` hides
  // it in each case.
  return (
    <View
      style={[
        styles.column,
        isSpaced && { borderBottomWidth: 1, borderBottomColor: hasError ? colors.error : 'transparent' },
      ]}
    >
      <Pressable
        accessible={false} // the text in it is
        tabIndex={-1}
        disabled={disabled}
        onPress={() => field.current?.focus()}
        style={[
          styles.column,
          textFieldCorners(variant, theme),
          {
            paddingLeft: leftIcon ? padding.iconSide : padding.horizontal,
            paddingRight: rightIcon ? padding.iconSide : padding.horizontal,
            paddingVertical: padding.vertical,
            backgroundColor: colors.bgGroupedSecondary,
          },
          containerStyle,
        ]}
      >
        <View style={[styles.row, isArea && styles.atFirstLine, { gap: icon.spacing }]}>
          {leftIcon && renderIcon(leftIcon, leftIconVariant, leftIconSemanticColor)}
          <View style={[styles.row, styles.middle, { gap: icon.spacing }]}>
            <TextFieldLabel of={variant} isFilled={isFilled} hasError={hasError}>
              {label}
            </TextFieldLabel>
            {variant === 'fullWidth' && leftComponent}
            <PlatformInput
              accessibilityLabel={label ?? input.placeholder}
              placeholderTextColor={colors.labelSecondary}
              cursorColor={colors.primary}
              selectionColor={Platform.OS === 'ios' ? colors.primary : colors.red50} // iOS colours the cursor by it too
              multiline={isArea}
              numberOfLines={isArea ? 5 : undefined}
              {...fieldState(error)}
              {...input}
              ref={field}
              value={value}
              onChangeText={onChangeText}
              editable={!disabled}
              {...focusHandlers}
              style={[
                typography.Body1,
                styles.input,
                { color: colors[disabled ? 'gray5' : isSpaced && hasError ? 'error' : 'labelPrimary'] },
                textFieldInputStyle(variant, isFilled, hasError, padding.inputVertical),
                style,
              ]}
            />
            {isSpaced && (isFilled || isFocused) && !hasError && !disabled && (
              <BodyText1 semanticColor={isFilled ? 'labelPrimary' : 'gray1'}>{dataLabel}</BodyText1>
            )}
            <TextFieldError of={variant} at="underText">
              {error}
            </TextFieldError>
          </View>
          <TextFieldError of={variant} at="afterText">
            {error}
          </TextFieldError>
          {rightIcon && renderIcon(rightIcon, rightIconVariant, rightIconSemanticColor)}
          {hasError && !isArea && renderIcon('alert-circle', 'filled', 'error')}
          {isFilled && (
            <Touchable
              {...keepFocus}
              accessibilityLabel="Clear"
              disabled={disabled}
              hitSlop={icon.spacing}
              onPress={clear}
            >
              {renderIcon('cross-circle', 'filled', rightIconSemanticColor)}
            </Touchable>
          )}
        </View>
        {isArea && (
          // Drawn without an error too, so that the field keeps its height.
          <View style={[styles.row, styles.apart, { opacity: hasError ? 1 : 0 }]}>
            <SubtitleText semanticColor="error">{error || ' '}</SubtitleText>
            {renderIcon('alert-circle', 'filled', 'error')}
          </View>
        )}
      </Pressable>
      <TextFieldError of={variant} at="underBox">
        {error}
      </TextFieldError>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center' },
  atFirstLine: { alignItems: 'flex-start' },
  middle: { flex: 1, overflow: 'visible' },
  apart: { justifyContent: 'space-between' },
  input: { flex: 1, minWidth: 0, padding: 0, outlineWidth: 0 },
})
