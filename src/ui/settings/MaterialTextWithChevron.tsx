/*
 * Shows a value followed by a right chevron, and makes the pair pressable when `onPress` is given.
 * Text is right-aligned in a muted colour, and other content is drawn as it is. The pressable and
 * the plain form share one surface style.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { MaterialTouchable } from '../buttons/MaterialTouchable'

interface MaterialTextWithChevronProps {
  chevron?: { size?: number; color?: SemanticColor }
  onPress?: () => void
  /** The value, as text or ready to be shown. */
  children?: ReactNode
}

/**
 * Mixed JSX arrives as an array, and its first entry decides: `Every {3} days` becomes ['Every ',
 * 3, ' days'] and counts as text.
 */
const isText = (value: ReactNode) => typeof (Array.isArray(value) ? value[0] : value) === 'string'

/** A row's value, which leads to the page where it is changed. */
export function MaterialTextWithChevron({ chevron, onPress, children }: MaterialTextWithChevronProps) {
  const content = (
    <View style={styles.row}>
      {isText(children) ? (
        <BodyText1 semanticColor="onSurfaceVariant" textAlign="right" style={styles.value}>
          {children}
        </BodyText1>
      ) : (
        children
      )}
      <SvgIcon
        type="chevron-right"
        size={chevron?.size}
        semanticColor={chevron?.color ?? 'onSurfaceVariant'}
      />
    </View>
  )
  return onPress ? (
    <MaterialTouchable onPress={onPress} style={styles.surface}>
      {content}
    </MaterialTouchable>
  ) : (
    <View style={styles.surface}>{content}</View>
  )
}

/**
 * `surface` and `value` both shrink, so that a long text gives way instead of pushing the chevron
 * out of the row.
 */
const styles = StyleSheet.create({
  surface: {
    flexShrink: 1,
    borderRadius: 15,
    overflow: 'hidden',
    paddingVertical: spacing.xs / 2,
    paddingLeft: spacing.s,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1 },
})
