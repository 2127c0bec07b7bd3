/*
 * Opens a menu with one row per display mode and marks the one in use. The mode lives in the
 * `WeekDisplayProvider` above, so a choice made here reaches whatever else reads that context. The
 * menu itself keeps no state; `DropDown` hands it the functions that open and close it.
 */
import { StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'
import { useWeekDisplayContext, weekDisplayModes, type WeekDisplayMode } from './WeekDisplayProvider'

/**
 * Typed by `WeekDisplayMode`, so a mode added to `weekDisplayModes` doesn't compile until it has a
 * row here. The order in the menu comes from that array, not from this object.
 */
const rows: Record<WeekDisplayMode, { label: string; icon: IconName }> = {
  weekCount: { label: 'Week Count', icon: 'arrow-top' },
  weeksOut: { label: 'Weeks Out', icon: 'arrow-bottom' },
  dateRange: { label: 'Date Range', icon: 'calendar-number' },
}

/** Chooses how the title names the week. */
export function MoreButtonWithContextMenu() {
  const { colors } = useAppTheme()
  // The row of this mode shows the check and adds "chosen" to its spoken label. The other rows
  // draw the check at opacity 0, which keeps all icons and labels in line.
  const { mode, updateMode } = useWeekDisplayContext()
  return (
    <DropDown
      anchor={open => <MoreButton accessibilityLabel="View title" aria-haspopup="menu" onPress={open} />}
    >
      {close => (
        <>
          <LabelMediumText semanticColor="labelSecondary" style={styles.title}>
            View Title
          </LabelMediumText>
          <HorizontalLine />
          {weekDisplayModes.map(choice => (
            <MaterialTouchable
              key={choice}
              role="menuitem"
              accessibilityLabel={choice === mode ? `${rows[choice].label}, chosen` : rows[choice].label}
              rippleColor={rgba(colors.onSurface, 0.12)}
              onPress={() => {
                // The menu closes right after the choice, without waiting for it to be stored.
                updateMode(choice)
                close()
              }}
              style={styles.row}
            >
              <SvgIcon
                type="check"
                size={20}
                semanticColor="labelPrimary"
                opacity={choice === mode ? 1 : 0}
              />
              <SvgIcon type={rows[choice].icon} size={20} semanticColor="labelPrimary" />
              <BodyText1 semanticColor="labelPrimary" style={styles.label}>
                {rows[choice].label}
              </BodyText1>
            </MaterialTouchable>
          ))}
        </>
      )}
    </DropDown>
  )
}

/**
 * The rows have a least height, not a fixed one, so enlarged text can make them taller. A long
 * label shrinks and wraps instead of running out of the row.
 */
const styles = StyleSheet.create({
  title: { paddingVertical: spacing.s, paddingHorizontal: spacing.m },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  label: { flexShrink: 1 },
})
