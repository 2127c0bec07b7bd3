/*
 * Puts an optional label over a bordered box that holds a number field and its unit. The box is
 * wider than the text in it, so a press anywhere on it passes the focus to the field through a
 * ref. The value stays with the caller, and the remaining text input props go straight to the
 * field.
 */
import { useRef, type ReactNode } from 'react'
import {
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { ColorKey } from '#/theme/legacyColors'
import { spacing } from '#/theme/spacing'
import { useStyledTheme } from '#/theme/styledTheme'
import { Text } from '#/theme/Text'
import { typography, type TypographyKey } from '#/theme/typography'
import { Spacer } from '../layout/Spacer'
import { SheetInput } from '../platform/SheetInput'

interface QuantityInputProps extends TextInputProps {
  /**
   * Also the field's spoken name, unless the caller passes an `accessibilityLabel`. Without a
   * label the small spacer above the box remains.
   */
  label?: string
  labelVariant?: TypographyKey
  /**
   * A key of the legacy colours; left out, the text keeps the colour of its variant.
   */
  labelColor?: ColorKey
  /** Stands in the box after the number: its unit. */
  rightComponent?: ReactNode
  /** In a sheet, which then moves with the keyboard. */
  inSheet?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A small box for a number; several share a row. */
export function QuantityInput({
  label,
  labelVariant = 'Overline',
  labelColor,
  rightComponent,
  inSheet = false,
  containerStyle,
  style,
  ...input
}: QuantityInputProps) {
  // Lets the surrounding box focus the field when the press lands on the unit or the padding.
  const field = useRef<TextInput>(null)
  const { colors } = useAppTheme()
  // The label and the border take their colours from this legacy palette, the number and the box's
  // ground from the app theme above.
  const { color } = useStyledTheme()
  // Changing `inSheet` on a mounted field swaps the component type, so React builds the input anew
  // and the focus is lost.
  const PlatformInput = inSheet ? SheetInput : TextInput
  return (
    <View style={[styles.column, containerStyle]}>
      {label && (
        <Text variant={labelVariant} style={[styles.label, labelColor && { color: color[labelColor] }]}>
          {label}
        </Text>
      )}
      <Spacer height="xs" />
      <Pressable
        accessible={false} // the number in it is
        tabIndex={-1}
        onPress={() => field.current?.focus()}
        style={[styles.box, { borderColor: color.Border1, backgroundColor: colors.surface }]}
      >
        <PlatformInput
          ref={field}
          accessibilityLabel={label}
          selectTextOnFocus={!!input.value}
          {...input}
          style={[typography.Footnote, styles.number, { color: colors.onSurface }, style]}
        />
        {rightComponent && (
          <>
            {rightComponent}
            <Spacer width="s" />
          </>
        )}
      </Pressable>
    </View>
  )
}

/**
 * `flex: 1` on the column gives boxes in one row equal widths; a caller can change that through
 * `containerStyle`. The number fills what the unit leaves free and may shrink to 25 points.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  label: { marginLeft: spacing.s },
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 7 },
  number: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 25,
    padding: spacing.s,
    paddingRight: spacing.xs,
    textAlign: 'right',
    outlineWidth: 0,
  },
})
