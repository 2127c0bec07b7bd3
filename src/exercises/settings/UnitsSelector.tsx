/*
 * Draws the choice of a unit as one rounded bar with a segment for each unit. It takes the same
 * props as the Units row, so either can stand in for the other. Radios supplies the selection and
 * the touch props, and this component adds the looks: a check mark and a darker or lighter surface
 * for the chosen segment.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { Radios } from '#/ui/selection/Radios'
import { unitTypes, type UnitsProps } from './Units'

/** The units side by side. No screen uses it. */
export function UnitsSelector(selection: UnitsProps) {
  const { colors } = useAppTheme()
  // Shared by the bar's border and the divider between the segments, so that both have one colour
  // in any theme.
  const outline = { borderColor: colors.outlineVariant }
  return (
    <View role="radiogroup" aria-label="Units" style={[styles.units, outline]}>
      <Radios data={unitTypes} keyExtractor={({ code }) => code} {...selection}>
        {({ choice: { item, index, isSelected }, touch }) => (
          <MaterialTouchable
            {...touch}
            style={[
              styles.unit,
              index > 0 && [styles.next, outline],
              isSelected && { backgroundColor: colors.surfaceContainerHighest },
            ]}
          >
            {isSelected && <SvgIcon type="check" size={18} semanticColor="onSurface" />}
            <LabelMediumText>{item.title}</LabelMediumText>
          </MaterialTouchable>
        )}
      </Radios>
    </View>
  )
}

/**
 * The hidden overflow clips the chosen segment's background to the round ends of the bar. The
 * divider is a left border from the second segment on, so the first has none against the bar's own
 * border.
 */
const styles = StyleSheet.create({
  units: { flexDirection: 'row', borderWidth: 1, borderRadius: 100, overflow: 'hidden' },
  unit: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    minHeight: 32,
  },
  next: { borderLeftWidth: 1 },
})
