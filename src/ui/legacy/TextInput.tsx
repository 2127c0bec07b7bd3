/*
 * Draws a one-line or multi-line text field in the old palette, with an optional error line below
 * it. It keeps no state: height, text colour and border colour are worked out from the props on
 * each render. Props reach the native input in layers. What `fieldState` derives from `error`
 * comes first and can be overridden by the caller, while the props with defaults here come after.
 * `style` goes last, onto the input and not onto the boxes around it.
 */
import { memo, type Ref } from 'react'
import {
  StyleSheet,
  TextInput as NativeTextInput,
  View,
  type TextInputProps as NativeTextInputProps,
} from 'react-native'
import type { DeviceType } from '#/theme/deviceMetrics'
import { Biennale } from '#/theme/fonts'
import { spacing, vars } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { fieldState } from '../inputs/fieldState'
import { Typography } from '../text/Typography'

const heights: Record<DeviceType, number> = { SMALL: 70, DEFAULT: 70, TABLET: 70 }
/**
 * The height of a multi-line field's box, whatever its `size`. The input inside is `spacing.m`
 * lower.
 */
const AREA = 160

interface LegacyTextInputProps extends NativeTextInputProps {
  /** Marks the field. `hasError` also writes it below. */
  error?: string
  /**
   * The line below takes up its 36 in height whenever this is set, even with no text to show.
   */
  hasError?: boolean
  size?: DeviceType
  borderless?: boolean
  /** Off: a press goes through to what lies below. */
  touchable?: boolean
  /**
   * Reaches the native input along with the other unnamed props, so an owner can focus or clear
   * the field.
   */
  ref?: Ref<NativeTextInput>
}

/** The oldest screens' text field. */
export const TextInput = memo(
  ({
    error,
    hasError = false,
    editable = true,
    multiline = false,
    size = vars.deviceType,
    maxLength = 500,
    autoCapitalize = 'none',
    borderless = false,
    touchable = true,
    style,
    ...input
  }: LegacyTextInputProps) => {
    const { oldColors } = useStyledTheme()
    const height = multiline ? AREA : heights[size]
    const pointerEvents = touchable ? 'auto' : 'none'
    // The order matters: a field that can't be edited is grey even when it has an error.
    const color = !editable ? oldColors.descriptionGray : error ? oldColors.appPink : oldColors.white
    // Without an error an editable field's border has the same colour as its background, so it
    // can't be seen. It still takes up its width, so the text doesn't move when an error colours
    // it.
    const border = !editable || error ? color : oldColors.buttonUnselected
    return (
      <View style={[styles.column, { pointerEvents }]}>
        <View style={[styles.box, { height, opacity: editable ? 1 : 0.4 }, multiline && styles.atFirstLine]}>
          <NativeTextInput
            {...fieldState(error)}
            {...input}
            {...{ editable, multiline, maxLength, autoCapitalize }}
            placeholderTextColor={oldColors.descriptionGray}
            selectionColor={oldColors.white}
            style={[
              styles.field,
              {
                pointerEvents,
                height: multiline ? AREA - spacing.m : height,
                color,
                borderWidth: borderless ? 0 : 1,
                borderColor: border,
                backgroundColor: oldColors.buttonUnselected,
              },
              multiline && styles.area,
              style,
            ]}
          />
        </View>
        {hasError && (
          <View style={styles.error}>
            <Typography variant="buttonText" color="appPink" accessibilityLiveRegion="polite">
              {error}
            </Typography>
          </View>
        )}
      </View>
    )
  },
)
TextInput.displayName = 'TextInput'

const styles = StyleSheet.create({
  column: { width: '100%' },
  box: { width: '100%', borderRadius: 10, justifyContent: 'center' },
  atFirstLine: { justifyContent: 'flex-start' },
  field: {
    flexShrink: 1, // or a phone would let it cover its margins
    marginVertical: spacing.s,
    paddingHorizontal: spacing.m,
    borderRadius: 10,
    fontFamily: Biennale.Regular400,
    fontSize: 16,
    fontWeight: '500',
    letterSpacing: 0,
  },
  area: { textAlignVertical: 'top', paddingVertical: spacing.s },
  error: { width: '100%', height: 36, alignItems: 'flex-start' },
})
