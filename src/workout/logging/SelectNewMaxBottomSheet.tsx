/*
 * Lists the new maxes to choose from and runs the chosen entry's `onPress`. While that is under
 * way, `isSaving` disables the entries and "Cancel" and shows a spinner, so a second max can't be
 * picked meanwhile.
 */
import { useState } from 'react'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { MenuItem } from '#/ui/menus/MenuItem'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'

interface SelectNewMaxBottomSheetProps {
  isVisible: boolean
  onClose: () => void
  data: readonly { option: string; onPress: () => Promise<unknown> }[]
}

export function SelectNewMaxBottomSheet({ isVisible, onClose, data }: SelectNewMaxBottomSheetProps) {
  const [isSaving, setSaving] = useState(false)
  async function choose(save: () => Promise<unknown>) {
    setSaving(true)
    // The result isn't looked at: the entries are enabled again after a failed save too, which
    // lets the lifter try once more. Closing the sheet is left to the caller.
    await save()
    setSaving(false)
  }
  return (
    <AnimatedBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      title="Select your new max"
      subTitle="We've created a range of maxes for you to pick from, we suggest being conservative in your choice unless you are certain you could have achieved more"
    >
      {data.map(({ option, onPress }, index) => (
        <MenuItem key={index} disabled={isSaving} onPress={() => void choose(onPress)}>
          {option}
        </MenuItem>
      ))}
      <MenuItem disabled={isSaving} onPress={onClose}>
        Cancel
      </MenuItem>
      {isSaving && <MaterialActivityIndicator />}
    </AnimatedBottomSheet>
  )
}
