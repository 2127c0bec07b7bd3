import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Touchable, type TouchableProps } from '../buttons/Touchable'
import { DEFAULT_HIT_SLOP } from '../hitSlop'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { isValue, rowButton } from './rowButton'

interface MenuItemProps extends TouchableProps {
  leftComponent?: IconSource
  /** Of a left icon given by name. */
  leftComponentColor?: SemanticColor
  rightComponent?: IconSource
  /** Of a label given as text. */
  semanticColor?: SemanticColor
  children?: ReactNode
}

/** A row of a menu. Without `onPress` it only shows what it holds. */
export function MenuItem({
  leftComponent,
  leftComponentColor = 'primary',
  rightComponent,
  semanticColor = 'onSurface',
  hitSlop = DEFAULT_HIT_SLOP,
  style,
  children,
  ...ownTouchable
}: MenuItemProps) {
  const { right, button } = rowButton(children, rightComponent)
  const touchable = { ...button, ...ownTouchable }
  const isText = typeof children === 'string'
  const content = (
    <>
      <IconOrElement icon={leftComponent} semanticColor={leftComponentColor} />
      <View style={[styles.middle, isText && isValue(right) && styles.beforeValue]}>
        {isText ? <BodyText1 semanticColor={semanticColor}>{children}</BodyText1> : children}
      </View>
      <IconOrElement icon={right} />
    </>
  )
  const { onPress, disabled = !onPress, testID } = touchable
  // Not a disabled touchable: assistive technology would take the controls in the row for disabled too.
  if (disabled && !onPress)
    return (
      <View testID={testID} style={[styles.row, style]}>
        {content}
      </View>
    )
  return (
    <Touchable {...touchable} disabled={disabled} hitSlop={hitSlop} style={[styles.row, style]}>
      {content}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.s,
    minHeight: 48,
  },
  middle: { flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: '25%' },
  // A long value is cut before its label breaks into lines.
  beforeValue: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', maxWidth: '75%', marginRight: 'auto' },
})
