/*
 * Renders a drop-down of texts from which one is chosen, tinting and checking the current one. It
 * keeps no selection of its own: the caller passes the index in and gets the tapped one back, so
 * the check mark moves only once a new index is handed down. DropDown supplies `open` to the
 * anchor and `close` to the rows.
 */
import { Fragment, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'

interface ChoiceMenuProps {
  /**
   * The texts double as React keys, so no two options may be equal.
   */
  options: readonly string[]
  /**
   * An index outside `options` leaves every row unchecked, and a tap on any of them then counts as
   * a change.
   */
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
  /** Draws what opens the menu. */
  anchor: (open: () => void) => ReactNode
}

/** A menu in which the current choice has a check mark. */
export function ChoiceMenu({ options, selectedIndex, onSelectedIndexChange, anchor }: ChoiceMenuProps) {
  const { colors } = useAppTheme()
  return (
    <DropDown anchor={anchor}>
      {close =>
        options.map((option, index) => {
          const isSelected = index === selectedIndex
          return (
            <Fragment key={option}>
              {index > 0 && <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />}
              <MaterialTouchable
                accessibilityRole="menuitem"
                aria-selected={isSelected}
                rippleColor={rgba(colors.onSurface, 0.12)}
                onPress={() => {
                  // With index 1 selected, a tap on row 1 reports nothing and one on row 0 reports
                  // 0; the menu closes either way.
                  if (!isSelected) onSelectedIndexChange(index)
                  close()
                }}
                style={styles.option}
              >
                <BodyText1 semanticColor={isSelected ? 'primary' : 'onSurface'} style={styles.label}>
                  {option}
                </BodyText1>
                {isSelected && <SvgIcon type="check" size={20} semanticColor="primary" />}
              </MaterialTouchable>
            </Fragment>
          )
        })
      }
    </DropDown>
  )
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 48,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
  },
  label: { flexShrink: 1 },
})
