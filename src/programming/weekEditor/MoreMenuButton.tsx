/*
 * Offers the two modes of the week editor in a drop-down menu and ticks the current one. A choice
 * writes the mode to the shared context, where the list, the rows and the header read it, and then
 * closes the menu.
 */
import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'
import { useModeContext } from './WeekEditorProviders'

/**
 * The constant type keeps each choice a literal, so that setMode accepts it. The line between rows
 * has one fixed key, which is unique only as long as there are two rows; a third would need keys
 * of its own.
 */
const rows = [
  { choice: 'edit', label: 'Edit List', icon: 'edit-3' },
  { choice: 'default', label: 'List View', icon: 'placeholder' },
] as const

/** Chooses between looking at the week and editing it. */
export function MoreMenuButton() {
  const { colors } = useAppTheme()
  // The tick is drawn in each row and merely made transparent where the mode differs. Leaving it
  // out would shift that row's icon and label to the left.
  const { mode, setMode } = useModeContext()
  return (
    <DropDown
      anchor={open => (
        <MoreButton
          variant="primary"
          size="normal"
          semanticIconColor="onSurface"
          aria-haspopup="menu"
          onPress={open}
        />
      )}
    >
      {close =>
        rows.flatMap(({ choice, label, icon }, index) => [
          index > 0 && <HorizontalLine key="line" thickness={1} semanticColor="fillPrimary" />,
          <MaterialTouchable
            key={choice}
            role="menuitem"
            accessibilityLabel={choice === mode ? `${label}, chosen` : label}
            rippleColor={rgba(colors.onSurface, 0.12)}
            onPress={() => {
              // Choosing the mode that is already set changes nothing, and the menu closes all the
              // same. An unsaved order survives the change either way, since it is kept apart from
              // the mode.
              setMode(choice)
              close()
            }}
            style={styles.row}
          >
            <SvgIcon type="check" size={16} semanticColor="labelPrimary" opacity={choice === mode ? 1 : 0} />
            <SvgIcon type={icon} size={20} semanticColor="labelPrimary" />
            <BodyText1>{label}</BodyText1>
          </MaterialTouchable>,
        ])
      }
    </DropDown>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: 12,
    paddingHorizontal: spacing.m,
  },
})
