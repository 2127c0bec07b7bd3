/*
 * Draws a search field as one bar: an icon, the text input and, while there is text, a button that
 * empties it. The text belongs to the owner, who passes `value` and hears of edits through
 * `onChangeText`; nothing but a ref to the input is kept here. A press on the bar around the input
 * focuses it through that ref, and the clear button uses both the ref and the owner's callback.
 */
import { useImperativeHandle, useRef, type Ref } from 'react'
import { Pressable, StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { typography } from '#/theme/typography'
import { IconButton } from '../buttons/IconButton'
import { keepFocus } from '../keepFocus'

interface SearchbarProps extends TextInputProps {
  variant: 'surface' | 'bright'
  cornerType: 'roundedRectangle' | 'round'
  ref?: Ref<TextInput>
}

/** With `pointerEvents` "none" it only looks like a field, for screens where a press on it opens the search. */
export function Searchbar({
  variant,
  cornerType,
  placeholder = 'Search',
  value = '',
  onChangeText,
  pointerEvents,
  style,
  ref,
  ...input
}: SearchbarProps) {
  const field = useRef<TextInput>(null)
  // The owner's `ref` reaches the same input that the bar focuses and clears, so the bar needs its
  // own ref even when the owner passes none.
  useImperativeHandle(ref, () => field.current as TextInput)
  const { components } = useAppTheme()
  const { colors, cornerRadius, icon, padding } = components.searchbar
  const isSurface = variant === 'surface'
  const textColor = isSurface ? colors.onSurface : colors.onBright
  const placeholderColor = isSurface ? colors.onSurfacePlaceholder : colors.onBrightPlaceholder

  // The bar is as high as the clear button, so that it doesn't grow when this appears.
  const button = components.iconButton
  const buttonSize = cornerType === 'round' ? 'normal' : 'small'
  // Padding and margin count twice, for top and bottom: an icon of 20 with a padding of 8 and a
  // margin of 2 would give 20 + 2 * (8 + 2) = 40.
  const buttonHeight =
    button.icon.size[buttonSize] + 2 * (button.padding[buttonSize] + button.margin[buttonSize].vertical)

  const clear = () => {
    // This empties the input itself. The owner must also store the '' it gets next, because the
    // button stays for as long as `value` holds text.
    field.current?.clear()
    onChangeText?.('')
  }

  // In the input, the label and the return key stand before the spread props, so an owner can
  // replace them. The ref, the value and its handler stand after them.
  return (
    <Pressable
      accessible={false} // the text in it is
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={[
        styles.bar,
        {
          pointerEvents,
          gap: icon.spacing[cornerType],
          minHeight: buttonHeight,
          paddingLeft: padding[cornerType].horizontal,
          paddingVertical: padding[cornerType].vertical,
          borderRadius: cornerRadius[cornerType],
          backgroundColor: colors[variant],
        },
      ]}
    >
      <SvgIcon
        type="search"
        size={icon.size[cornerType]}
        strokeWidth={icon.strokeWidth[cornerType]}
        color={placeholderColor}
      />
      <TextInput
        accessibilityLabel={placeholder}
        returnKeyType="search"
        {...input}
        ref={field}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        value={value}
        onChangeText={onChangeText}
        style={[typography.Body1, styles.input, { pointerEvents, color: textColor }, style]}
      />
      {value !== '' && (
        <IconButton
          {...keepFocus}
          variant="text"
          size={buttonSize}
          icon="cross-circle"
          iconVariant="filled"
          iconColor={placeholderColor}
          accessibilityLabel="Clear"
          outerContainerStyle={styles.withoutBorder}
          onPress={clear}
        />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  input: { flex: 1, minWidth: 0, padding: 0, outlineWidth: 0 },
  withoutBorder: { marginVertical: -1 }, // the button's own border lies outside its padding
})
