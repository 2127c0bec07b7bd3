/*
 * Draws a check box with an optional caption and error text, all in one pressable area. It keeps
 * no state: a press reports the opposite of `isChecked`, and the mark changes only when the parent
 * passes the new value back. Theme colours mark the box, while the static styles hold its
 * measures.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { CORNER_RADIUS_MAP } from '#/theme/scales'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { TransparentButton } from '../buttons/TransparentButton'
import { FieldErrorText } from '../forms/errorsInSight'

interface CheckBoxProps {
  isChecked: boolean
  /**
   * A string is set in the label style; another node is rendered as it comes and brings its own
   * text style.
   */
  caption?: ReactNode
  /** For a box whose caption stands beside it. */
  accessibilityLabel?: string
  /**
   * Shown below the caption, or alone beside the box when there is no caption. It does not change
   * the box's own colours.
   */
  error?: string
  disabled?: boolean
  /** Without it the box is only shown, dimmed. */
  onChange?: (isChecked: boolean) => void
}

export function CheckBox({
  isChecked,
  caption,
  accessibilityLabel,
  error,
  disabled = false,
  onChange,
}: CheckBoxProps) {
  const { colors } = useAppTheme()
  // A missing handler counts as disabled, so both cases block presses and dim the whole row, texts
  // included.
  const isInert = disabled || !onChange
  // The unchecked box sets no background, so what lies behind it shows through.
  const box = isChecked
    ? { borderColor: colors.primary, backgroundColor: colors.primary }
    : { borderColor: colors.outline }
  return (
    <TransparentButton
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      disabled={isInert}
      onPress={() => onChange?.(!isChecked)}
      style={[styles.row, isInert && styles.inert]}
    >
      <View style={[styles.box, box]}>
        {isChecked && <SvgIcon type="check" size={14} strokeWidth={2.5} semanticColor="onPrimary" />}
      </View>
      {(caption || error) && (
        <View style={styles.texts}>
          {typeof caption === 'string' ? <LabelMediumText>{caption}</LabelMediumText> : caption}
          {error && <FieldErrorText>{error}</FieldErrorText>}
        </View>
      )}
    </TransparentButton>
  )
}

const styles = StyleSheet.create({
  // The padding makes room for the focus ring without moving anything.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    margin: -spacing.xs,
    padding: spacing.xs,
    borderRadius: CORNER_RADIUS_MAP.XS,
  },
  inert: { opacity: 0.38 },
  box: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 2,
  },
  texts: { flexShrink: 1 },
})
