/*
 * Lays out a settings row with an optional left element and a one-line label at the start and a
 * value at the end. `rowButton` gets the label and the value, and returns what to show on the
 * right and, for some rows, the props that make the whole row pressable.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { BodyText2 } from '#/theme/Text'
import { Touchable } from '../buttons/Touchable'
import { Row } from '../layout/Row'
import { rowButton } from '../menus/rowButton'

interface MaterialSettingsRowProps {
  left?: ReactElement
  right?: ReactElement
  style?: StyleProp<ViewStyle>
  /** The label, which gives way to what stands on the right. */
  children?: ReactNode
}

export function MaterialSettingsRow({ left, right: value, style, children }: MaterialSettingsRowProps) {
  const { right, button } = rowButton(children, value)
  const row = (
    <Row justifyContent="space-between" style={style}>
      <Row style={styles.shrinking}>
        {left}
        <BodyText2 numberOfLines={1} style={styles.shrinking}>
          {children}
        </BodyText2>
      </Row>
      <View style={styles.right}>{right}</View>
    </Row>
  )
  // Only a row with button props gets the touchable and its minimum height of 48; any other is
  // returned bare.
  return button ? (
    <Touchable {...button} style={styles.button}>
      {row}
    </Touchable>
  ) : (
    row
  )
}

/**
 * `shrinking` is needed on both the inner row and the label: React Native views don't shrink by
 * default, so a long label wouldn't give way.
 */
const styles = StyleSheet.create({
  button: { minHeight: 48, justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  right: { maxWidth: '75%' }, // or a long value would leave no room for the label
})
