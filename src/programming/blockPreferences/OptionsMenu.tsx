/*
 * Puts a list of actions behind a "more" button. DropDown hands `open` to that button and `close`
 * to the rows, and each row closes the menu and runs its own action. The menu keeps no state and
 * marks no current choice.
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'
import { MenuItem } from '#/ui/menus/MenuItem'

export interface MenuOption {
  /**
   * Also the React key of the row, so labels must differ within one menu.
   */
  label: string
  icon?: IconName
  /**
   * Tints label and icon alike. Without it the icon falls back to `onSurface`.
   */
  color?: SemanticColor
  onPress: () => void
}

interface OptionsMenuProps {
  /** Of the button that opens it. */
  accessibilityLabel: string
  /**
   * Lines stand only between rows. With three options and `isFirstApart`, the line before the
   * second row is thick and the one before the third is thin; a single option has none.
   */
  options: readonly MenuOption[]
  /** Sets the first one apart. */
  isFirstApart?: boolean
}

/** What can be done with a block or a training split. */
export const OptionsMenu = ({ accessibilityLabel, options, isFirstApart = false }: OptionsMenuProps) => (
  <DropDown
    anchor={open => (
      <MoreButton
        size="normal"
        semanticIconColor="gray2"
        accessibilityLabel={accessibilityLabel}
        aria-haspopup="menu"
        onPress={open}
      />
    )}
  >
    {close =>
      options.map(({ label, icon, color, onPress }, index) => (
        <Fragment key={label}>
          {index > 0 && <Separator isThick={isFirstApart && index === 1} />}
          <MenuItem
            accessibilityRole="menuitem"
            semanticColor={color}
            rightComponent={icon && <SvgIcon type={icon} size={20} semanticColor={color ?? 'onSurface'} />}
            onPress={() => {
              // Closing comes first, so the menu is already on its way out when the action opens
              // something else.
              close()
              onPress()
            }}
            style={styles.option}
          >
            {label}
          </MenuItem>
        </Fragment>
      ))
    }
  </DropDown>
)

const Separator = ({ isThick }: { isThick: boolean }) =>
  isThick ? (
    <HorizontalLine thickness={spacing.s} semanticColor="black10" />
  ) : (
    <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />
  )

const styles = StyleSheet.create({
  option: { paddingHorizontal: spacing.m },
})
