import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { Spacer } from '../layout/Spacer'
import { FieldError } from './FieldError'

interface InputBaseProps {
  title?: ReactNode
  /** Stands in the box after the content: a unit, an icon. */
  rightComponent?: ReactNode
  /** Stands in a second box beside the first, which is as wide as this. */
  secondContent?: ReactNode
  isFocused?: boolean
  error?: string
  /** Makes the whole box one button; its content then takes no touches of its own. */
  onPress?: () => void
  /** What a screen reader says for that button. */
  accessibilityLabel?: string
  hideBorder?: boolean
  /** The box keeps the width of its content in place of filling the row. */
  noFlex?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** The box. */
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** What the fields of forms have in common: a title, a box that shows focus and error, and the error's text. */
export function InputBase({
  title,
  rightComponent,
  secondContent,
  isFocused = false,
  error,
  onPress,
  accessibilityLabel,
  hideBorder = false,
  noFlex = false,
  containerStyle,
  contentStyle,
  children,
}: InputBaseProps) {
  const { colors, cornerRadius } = useAppTheme()
  const borderWidth = hideBorder ? 0 : isFocused || error ? 2 : 1
  const look: ViewStyle = {
    ...styles.box,
    borderWidth,
    margin: borderWidth === 2 ? -1 : 0, // the thicker border grows outwards, so that nothing moves
    borderRadius: cornerRadius.M,
    borderColor: isFocused ? colors.secondary : error ? colors.error : colors.outline,
    backgroundColor: colors.surfaceContainerHighest,
  }
  const box = [look, !noFlex && styles.fill, contentStyle]
  const content = (
    <>
      <View style={[!noFlex && styles.fill, onPress && styles.untouchable]}>{children}</View>
      {rightComponent && (
        <>
          {rightComponent}
          <Spacer width="s" />
        </>
      )}
    </>
  )
  return (
    <View style={containerStyle}>
      {title && (
        <>
          {typeof title === 'string' ? (
            <LabelLargeText semanticColor="onSurfaceVariant">{title}</LabelLargeText>
          ) : (
            title
          )}
          <Spacer height="s" />
        </>
      )}
      <View style={styles.boxes}>
        {onPress ? (
          <Pressable role="button" accessibilityLabel={accessibilityLabel} onPress={onPress} style={box}>
            {content}
          </Pressable>
        ) : (
          <View style={box}>{content}</View>
        )}
        {secondContent && <View style={look}>{secondContent}</View>}
      </View>
      <FieldError>{error}</FieldError>
    </View>
  )
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: spacing.s },
  box: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
})
