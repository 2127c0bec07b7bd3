/*
 * Shows the chosen accessory's name as a button that expands a bottom sheet, in which each name of
 * `data` is a menu item. The choice isn't held here: a press on an item hands its name to
 * `onAccessorySelect`, and the row shows the new name once the parent passes it back as
 * `selectedAccessory`. The sheet is opened and closed through its ref.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { HeaderText5 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { MenuItem } from '#/ui/menus/MenuItem'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'

interface AccessoryExercisesProps {
  /** The names to choose from. */
  data: readonly string[]
  /**
   * Shown as it is, without a check that it is one of `data`.
   */
  selectedAccessory: string
  onAccessorySelect: (name: string) => void
}

/** The adjusted accessory. A press opens the others. */
export function AccessoryExercises({ data, selectedAccessory, onAccessorySelect }: AccessoryExercisesProps) {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <Touchable aria-haspopup="dialog" onPress={() => sheet.current?.expand()} style={styles.row}>
        <HeaderText5 style={styles.name}>{selectedAccessory}</HeaderText5>
        <SvgIcon type="chevron-down" size={20} semanticColor="labelSecondary" />
      </Touchable>
      <ModalBottomSheet ref={sheet} title="Select Accessory">
        {data.map(name => (
          <MenuItem
            key={name}
            onPress={() => {
              onAccessorySelect(name)
              sheet.current?.close()
            }}
          >
            {name}
          </MenuItem>
        ))}
      </ModalBottomSheet>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 40 },
  name: { flexShrink: 1 },
})
