/*
 * Lays out one row of the form: icon, label and optional caption on the left, the chosen value on
 * the right and an error below. Label and value are joined for screen readers, so a row reads like
 * "Days Per Week, 4", or just the label when nothing is chosen.
 */
import { StyleSheet, View } from 'react-native'
import { BodyText1, BodyText3, CaptionText } from '#/theme/Text'
import type { IconSource } from '#/ui/IconOrElement'
import { FieldError } from '#/ui/inputs/FieldError'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'

interface FormRowProps {
  leftComponent: IconSource
  label: string
  caption?: string
  /**
   * While this is missing or empty the right side stays blank, and valueCaption isn't shown
   * either.
   */
  value?: string
  /** Below the value. */
  valueCaption?: string
  /**
   * Drawn below the pressable row, outside of it.
   */
  error?: string
  /** Without it the row only shows its value. */
  onPress?: () => void
}

/** A choice of the form, which opens in a sheet. */
export const FormRow = ({
  leftComponent,
  label,
  caption,
  value,
  valueCaption,
  error,
  onPress,
}: FormRowProps) => (
  <View>
    <SettingsGroupItem
      accessibilityLabel={[label, value].filter(Boolean).join(', ')}
      leftComponent={leftComponent}
      rightComponent={
        value ? (
          <BodyText3 semanticColor="labelSecondary" textAlign="right" style={styles.value}>
            {[value, valueCaption].filter(Boolean).join('\n')}
          </BodyText3>
        ) : undefined
      }
      onPress={onPress}
    >
      <View style={styles.label}>
        <BodyText1 semanticColor="labelPrimary">{label}</BodyText1>
        {caption && <CaptionText semanticColor="labelSecondary">{caption}</CaptionText>}
      </View>
    </SettingsGroupItem>
    <FieldError>{error}</FieldError>
  </View>
)

/**
 * The value gets at most half of the row, and both sides may shrink, so long texts wrap instead of
 * pushing each other out.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  value: { flexShrink: 1, maxWidth: '50%' },
})
