/*
 * Shows a value followed by a chevron in a rounded shape, which can be pressed only if there is an
 * `onPress`. Text is styled and cut to one line; other elements are placed as they are. The same
 * content and padding serve both forms, so they look alike at rest.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { MaterialTouchable } from '../buttons/MaterialTouchable'
import { Row } from '../layout/Row'
import { ChevronRightForMenuItem } from './ChevronRightForMenuItem'

interface MenuTextWithChevronRightProps {
  chevronColor?: SemanticColor
  onPress?: () => void
  disabled?: boolean
  /** The current value. */
  children?: ReactNode
}

/** What a menu's row is set to, and the way to change it. */
export function MenuTextWithChevronRight({
  chevronColor,
  onPress,
  disabled,
  children,
}: MenuTextWithChevronRightProps) {
  const { cornerRadius } = useAppTheme()
  // Mixed text such as `{weight} kg` arrives as an array, so arrays are treated as text. A number
  // counts too, which lets 0 be shown instead of being dropped as falsy.
  const isText = typeof children === 'string' || typeof children === 'number' || Array.isArray(children)
  const isEmpty = children === undefined || children === null || children === ''
  const content = (
    <Row gap="xs">
      {isText && !isEmpty ? (
        <BodyText1 semanticColor="onSurfaceVariant" numberOfLines={1} style={styles.shrinking}>
          {children}
        </BodyText1>
      ) : (
        children || null
      )}
      <ChevronRightForMenuItem color={chevronColor} />
    </Row>
  )
  // The padding sets a value off from the rounded edge. A lone chevron goes without.
  const surface = { paddingLeft: isEmpty ? 0 : spacing.s }
  return (
    <View style={[styles.shrinking, { borderRadius: cornerRadius.round, overflow: 'hidden' }]}>
      {onPress ? (
        <MaterialTouchable onPress={onPress} disabled={disabled} style={surface}>
          {content}
        </MaterialTouchable>
      ) : (
        <View style={surface}>{content}</View>
      )}
    </View>
  )
}

/**
 * The outer view and the text both need this: React Native doesn't shrink views by default, and a
 * long value would push the chevron out instead of being cut.
 */
const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } })
