/*
 * Centres a number and its unit in a row and scales both so that they fit the width at hand. The
 * column and the row each report their layout to `useFittingText`, and the scale it returns goes
 * into the font sizes of the next render. The title, the error and the tag keep their own sizes.
 */
import type { ReactNode } from 'react'
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2, Text } from '#/theme/Text'
import { typography } from '#/theme/typography'
import { FieldErrorText } from '../forms/errorsInSight'
import { fieldState } from './fieldState'
import { InputTag } from './InputTag'
import { useFittingText } from '../text/useFittingText'
import { widthOfText } from './widthOfText'

interface LargeInputProps extends TextInputProps {
  title?: string
  /** The unit. */
  suffix?: string
  /** Advice under the number. An empty text keeps its place free, so that nothing moves when advice appears. */
  tag?: ReactNode
  /**
   * Marks the field through `fieldState` and appears between the number and the tag.
   */
  error?: string
}

/** One big number in the middle of the screen. */
export function LargeInput({ title, suffix, tag, error, style, ...input }: LargeInputProps) {
  const { colors } = useAppTheme()
  // `watchRoom` must stay on the outer column and `watchText` on the row of number and unit: one
  // measures the space available, the other what the text takes up.
  const { scale, watchRoom, watchText } = useFittingText(2 * spacing.m)
  // Number and unit share one scale and so keep their proportion: at 0.5 both are drawn at half
  // their typographic size.
  const sized = (variant: 'LargeInput' | 'LargeInputSuffix') => ({
    ...typography[variant],
    fontSize: scale * typography[variant].fontSize,
  })
  return (
    <View style={styles.column} onLayout={watchRoom}>
      {title && <BodyText2>{title}</BodyText2>}
      <View style={styles.row} onLayout={watchText}>
        <TextInput
          accessibilityLabel={title}
          selectTextOnFocus={!!input.value}
          {...fieldState(error)}
          {...input}
          style={[
            sized('LargeInput'),
            styles.number,
            widthOfText(input.value || input.placeholder),
            { color: colors.onSurface },
            style,
          ]}
        />
        <Text style={[sized('LargeInputSuffix'), styles.suffix]}>{suffix}</Text>
      </View>
      {error && <FieldErrorText textAlign="center">{error}</FieldErrorText>}
      {typeof tag === 'string' ? (
        <InputTag align="center" style={{ opacity: tag ? 1 : 0 }}>
          {tag || ' '}
        </InputTag>
      ) : (
        tag
      )}
    </View>
  )
}

/**
 * In a tight row the number gives way, down to 50 points, while the unit keeps its full width.
 * Right alignment holds the digits next to the unit.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.s },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.xs },
  number: { flexShrink: 1, minWidth: 50, paddingRight: spacing.xs, textAlign: 'right', outlineWidth: 0 },
  suffix: { flexShrink: 0, marginBottom: 12 },
})
