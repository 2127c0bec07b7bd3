/*
 * Draws a chip whose colours and leading icon depend on whether it is checked. It holds no state
 * of its own: `onPress` tells the parent, which passes a new `status`. When the icon comes or goes
 * the content changes its size, and the layout transition on the row animates that move; the
 * background colour changes at once.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LinearTransition } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { Touchable } from '../buttons/Touchable'
import { IconOrElement, type IconSource } from '../IconOrElement'
import { AnimatedRow } from '../layout/Row'

interface AnimatedFilterChipProps {
  /**
   * Anything but `checked`, a missing status included, is drawn as unchecked.
   */
  status?: 'checked' | 'unchecked'
  /**
   * Shown only while the chip is checked, in the checked text colour.
   */
  checkedIcon?: IconSource
  onPress?: () => void
  backgroundColor?: SemanticColor
  checkedBackgroundColor?: SemanticColor
  textColor?: SemanticColor
  checkedTextColor?: SemanticColor
  /**
   * A string gets the text style and the colour of the current status. Other nodes are rendered
   * untouched, so they must follow the status themselves.
   */
  children?: ReactNode
}

/** A filter that is on or off; its check mark slides in. */
export function AnimatedFilterChip({
  status,
  checkedIcon = 'check',
  onPress,
  backgroundColor = 'surfaceContainerLow',
  checkedBackgroundColor = 'inverseSurface',
  textColor = 'onSurfaceVariant',
  checkedTextColor = 'inverseOnSurface',
  children,
}: AnimatedFilterChipProps) {
  const { colors } = useAppTheme()
  const isChecked = status === 'checked'
  return (
    <View style={styles.clip}>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isChecked}
        onPress={onPress}
        style={[
          styles.surface,
          { backgroundColor: colors[isChecked ? checkedBackgroundColor : backgroundColor] },
        ]}
      >
        <AnimatedRow layout={LinearTransition}>
          {isChecked && <IconOrElement icon={checkedIcon} size={18} semanticColor={checkedTextColor} />}
          {typeof children === 'string' ? (
            <LabelLargeText semanticColor={isChecked ? checkedTextColor : textColor}>
              {children}
            </LabelLargeText>
          ) : (
            children
          )}
        </AnimatedRow>
      </Touchable>
    </View>
  )
}

/**
 * `alignSelf` keeps the chip as wide as its content in a column parent. The clip and the surface
 * have the same radius, so their corners coincide.
 */
const styles = StyleSheet.create({
  clip: { alignSelf: 'flex-start', borderRadius: 8, overflow: 'hidden' },
  surface: {
    alignSelf: 'flex-start',
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    borderRadius: 8,
  },
})
