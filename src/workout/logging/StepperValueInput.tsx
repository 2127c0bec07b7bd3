/*
 * Draws a number with a step button on each side, under a label and above an error if there is
 * one. The component keeps no number of its own: the parent passes the text in as value, hears of
 * a press through handleChange and of typing through onChangeText, and must pass the new text back
 * to have it shown. A press carries just the direction, so step size and bounds are the parent's
 * business.
 */
import { useRef } from 'react'
import { Pressable, StyleSheet, TextInput, View, type StyleProp, type TextStyle } from 'react-native'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { HeaderText4, LabelLargeText, Text } from '#/theme/Text'
import { typography } from '#/theme/typography'
import { IconButton } from '#/ui/buttons/IconButton'
import { FieldErrorText } from '#/ui/forms/errorsInSight'
import { fieldState } from '#/ui/inputs/fieldState'
import { widthOfText } from '#/ui/inputs/widthOfText'
import { Row } from '#/ui/layout/Row'

export type StepDirection = 'increase' | 'decrease'

interface StepperValueInputProps {
  value: string
  /**
   * Gets the whole text after replaceLocalDecimalWithDot has run over it, so a parent doesn't have
   * to handle the local decimal sign for typed input.
   */
  onChangeText?: (text: string) => void
  /**
   * Called for a press on minus or plus, also while canEdit is false.
   */
  handleChange: (change: StepDirection) => void
  label: string
  subLabel?: string
  placeholder: string
  /** "kg", "lb" or the index of one of them. */
  units?: string | number
  prefix?: string
  /** The value can be typed, too. */
  canEdit?: boolean
  disabled?: boolean
  error?: string
  labelColor?: SemanticColor
  subLabelColor?: SemanticColor
  iconColor?: SemanticColor
  textInputStyle?: StyleProp<TextStyle>
}

/** The digits are as large as they need to be, also for whoever has their texts twice as large. */
const LARGEST_SCALE = 1.2

/** One big number between a minus and a plus that a shaking hand hits. */
export function StepperValueInput({
  value,
  onChangeText,
  handleChange,
  label,
  subLabel,
  placeholder,
  units = '',
  prefix,
  canEdit = false,
  disabled = false,
  error,
  labelColor = 'onSurfaceVariant',
  subLabelColor = labelColor,
  iconColor = 'onSurface',
  textInputStyle,
}: StepperValueInputProps) {
  // Lets a tap on the label, prefix or units focus the input, which is a small target while it is
  // only as wide as its text.
  const field = useRef<TextInput>(null)
  const { colors } = useAppTheme()
  // Being disabled wins over canEdit, so the field is locked together with both buttons.
  const isEditable = canEdit && !disabled
  // An empty value shows the placeholder, which gets the smaller face. The text "0" is not empty
  // and gets the large one.
  const face = value ? typography.Display : typography.Header3
  // Both buttons spread this one set of props, so they differ only in icon, label and direction.
  const step = (change: StepDirection) => ({
    variant: 'outlined' as const,
    size: 'large' as const,
    noMargin: true,
    semanticIconColor: disabled ? undefined : iconColor,
    disabled,
    onPress: () => handleChange(change),
  })
  // The units are compared with the empty string because index 0 is a real unit: a plain truth
  // test would drop the "lb" that 0 stands for.
  return (
    <View>
      <Row gap="xs">
        <IconButton icon="minus" accessibilityLabel={`Decrease ${label}`} {...step('decrease')} />
        <Pressable
          accessible={false} // the field in it is
          tabIndex={-1}
          onPress={() => field.current?.focus()}
          style={styles.centre}
        >
          <LabelLargeText textAlign="center" semanticColor={labelColor}>
            {label}
            {subLabel && <LabelLargeText semanticColor={subLabelColor}>{` ${subLabel}`}</LabelLargeText>}
          </LabelLargeText>
          <View style={styles.value}>
            {prefix && (
              <Text variant="Header3" maxFontSizeMultiplier={LARGEST_SCALE}>
                {prefix}
              </Text>
            )}
            <TextInput
              ref={field}
              accessibilityLabel={label}
              {...fieldState(error)}
              value={value}
              onChangeText={text => onChangeText?.(replaceLocalDecimalWithDot(text))}
              editable={isEditable}
              placeholder={placeholder}
              placeholderTextColor={colors.onSurfaceVariant}
              keyboardType="decimal-pad"
              returnKeyType="done"
              selectTextOnFocus={!!value} // as in `Input`
              maxFontSizeMultiplier={LARGEST_SCALE}
              style={[
                face,
                styles.number,
                widthOfText(value || placeholder),
                { color: colors.onSurface },
                textInputStyle,
              ]}
            />
            {units !== '' && (
              <HeaderText4 semanticColor="onSurfaceVariant" maxFontSizeMultiplier={LARGEST_SCALE}>
                {units === 'kg' || units === 1 ? 'kg' : 'lb'}
              </HeaderText4>
            )}
          </View>
        </Pressable>
        <IconButton icon="plus" accessibilityLabel={`Increase ${label}`} {...step('increase')} />
      </Row>
      {error && <FieldErrorText textAlign="center">{error}</FieldErrorText>}
    </View>
  )
}

/**
 * The centre takes the width that the buttons leave. The minimum height keeps the row from jumping
 * when the face changes between placeholder and number, and a long number shrinks before it pushes
 * the units out.
 */
const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center' },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
  number: { flexShrink: 1, minHeight: 56, padding: 0, textAlign: 'center', outlineWidth: 0 },
})
