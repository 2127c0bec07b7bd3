import { StyleSheet, View } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Touchable, type TouchableProps } from '../buttons/Touchable'
import { DEFAULT_HIT_SLOP } from '../hitSlop'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { Row } from '../layout/Row'
import { rowButton } from '../menus/rowButton'

interface SettingsGroupItemProps extends TouchableProps {
  leftComponent?: IconSource
  /** Of a left icon given by name. */
  leftComponentColor?: SemanticColor
  /** Of a label given as text. */
  semanticColor?: SemanticColor
  rightComponent?: IconSource
}

/** A row of a group. Without `onPress` it only shows what it holds. */
export function SettingsGroupItem({
  leftComponent,
  leftComponentColor = 'primary',
  semanticColor = 'onSurface',
  rightComponent,
  hitSlop = DEFAULT_HIT_SLOP,
  style,
  children,
  ...ownTouchable
}: SettingsGroupItemProps) {
  const { right, button } = rowButton(children, rightComponent)
  const touchable = { ...button, ...ownTouchable }
  const content = (
    <>
      <Row style={styles.left}>
        <IconOrElement icon={leftComponent} semanticColor={leftComponentColor} />
        {typeof children === 'string' ? (
          <BodyText1 semanticColor={semanticColor} style={styles.label}>
            {children}
          </BodyText1>
        ) : (
          children
        )}
      </Row>
      <IconOrElement icon={right} />
    </>
  )
  // Not a disabled touchable: assistive technology would take the controls in the row for disabled too.
  if (!touchable.onPress)
    return (
      <View testID={touchable.testID} style={[styles.row, style]}>
        {content}
      </View>
    )
  return (
    <Touchable {...touchable} hitSlop={hitSlop} style={[styles.row, styles.button, style]}>
      {content}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s },
  button: { paddingVertical: 12, marginVertical: -12 }, // reaches into the padding of its group's row
  left: { flexShrink: 1 },
  label: { flexShrink: 1 },
})
