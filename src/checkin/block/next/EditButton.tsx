/*
 * Puts a menu behind an icon button. `DropDown` hands `open` to the button and `close` to the
 * entries, and an entry starts its action before it closes the menu. The entry for reverting is
 * there unless the mode is 'system', the other one in every mode.
 */
import type { OrvaneProgramMode } from '#/model/detailsTypes'
import type { BlockType } from '#/model/weekCode'
import { openScreen } from '#/navigation/openScreen'
import { useRevertBlock } from '#/programming/blockPreferences/useRevertBlock'
import { spacing } from '#/theme/spacing'
import { IconButton } from '#/ui/buttons/IconButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'
import { MenuItem } from '#/ui/menus/MenuItem'

interface EditButtonProps {
  /**
   * At 'system' there is nothing to revert to, so that entry and the line below it are left out.
   */
  mode: OrvaneProgramMode
  block: BlockType
}

/** Leads to another training split for the block, or back to what the system advises. */
export function EditButton({ mode, block }: EditButtonProps) {
  // Taken during rendering, because a hook can't be called inside the press handler.
  const revert = useRevertBlock()
  return (
    <DropDown
      anchor={open => (
        <IconButton
          variant="primary"
          size="medium"
          icon="edit-2"
          iconVariant="filled"
          accessibilityLabel="Edit block"
          aria-haspopup="menu"
          onPress={open}
        />
      )}
    >
      {close => (
        <>
          {mode !== 'system' && (
            <>
              <MenuItem
                accessibilityRole="menuitem"
                leftComponent="arrow-left"
                onPress={() => {
                  // Not awaited: the menu closes at once while the reverting goes on.
                  void revert(block)
                  close()
                }}
                style={itemPadding}
              >
                Revert to System Settings
              </MenuItem>
              <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />
            </>
          )}
          <MenuItem
            accessibilityRole="menuitem"
            leftComponent="arrow-swap"
            onPress={() => {
              // The block goes along as the screen's parameter.
              openScreen('ReplaceMicrocycleScreen', { block })
              close()
            }}
            style={itemPadding}
          >
            Replace Microcycle Type
          </MenuItem>
        </>
      )}
    </DropDown>
  )
}

const itemPadding = { paddingHorizontal: spacing.m }
