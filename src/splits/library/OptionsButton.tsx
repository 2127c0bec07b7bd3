/*
 * Offers what can be done with a listed split through a menu, and holds the sheet that picks a
 * block for it. Editing and duplicating navigate to other screens, while assigning and deleting
 * write to the store under the item's key. Whether the split is a draft decides which options
 * appear, and whether a block uses it decides if it can be deleted.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useRef } from 'react'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { MainRoutes } from '#/navigation/routes'
import { assignMicrocycleToBlock } from '#/program/making/detailsWriters'
import { deleteCustomMicrocycle } from '#/program/week/trainingSplits'
import { OptionsMenu, type MenuOption } from '#/programming/blockPreferences/OptionsMenu'
import { showAlert } from '#/state/platform/alert'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { SelectMesocycleBottomSheet } from '../flow/pickers/SelectMesocycleBottomSheet'
import { useBlocksWithMicrocycle } from '../useBlocksWithMicrocycle'

/** A training split with the key under which it is stored. */
export interface SplitListItem {
  /**
   * Names the stored split for deleting and assigning. The name inside the split serves for the
   * texts and for finding the blocks that use it.
   */
  key: string
  microcycle: CustomTrainingSplit
}

/** What can be done with a training split. */
export function OptionsButton({ item: { key, microcycle } }: { item: SplitListItem }) {
  const navigation = useNavigation<NativeStackNavigationProp<MainRoutes>>()
  const blocks = useRef<SheetHandle>(null)
  const isAssigned = useBlocksWithMicrocycle(microcycle.programName).length > 0
  const { isDraft } = microcycle

  async function remove() {
    // A split in use is not deleted. The lifter is told to reset its blocks first, and the
    // question below is not asked.
    if (isAssigned) {
      await showAlert(
        'Unable to Delete Microcycle',
        'One or more mesocycle blocks are associated with this microcycle. Please reset those blocks and retry.',
      )
      return
    }
    const kind = isDraft ? 'Draft' : 'Microcycle'
    const pressed = await showAlert(
      'Delete Microcycle',
      `Are you sure you want to delete the ${kind} '${microcycle.programName}'`,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Delete', style: 'destructive' },
      ],
    )
    // The alert resolves with the index of the pressed button: 0 is Cancel and 1 is Delete, so the
    // order of the buttons above matters. With a different result nothing is deleted.
    if (pressed === 1) void deleteCustomMicrocycle(key)
  }
  // Nothing is stored here: the flow receives a copy as a route parameter. Its name and
  // description are emptied so that they are given anew and the copy does not carry the name of
  // the split it came from.
  const duplicate = () =>
    navigation.navigate('TrainingSplitFlowScreen', {
      type: 'duplicate-microcycle',
      microcycle: { ...microcycle, programName: '', description: '', isDraft: false },
    })

  const edit: MenuOption = {
    label: 'Edit',
    icon: 'edit',
    onPress: () => navigation.navigate('MicrocycleDetailScreenAlt', { item: microcycle }),
  }
  // Left out for drafts. A draft's menu has Edit and Delete Draft, while a finished split has four
  // entries, with these two in the middle.
  const ofSaved: MenuOption[] = [
    { label: 'Assign To Block', icon: 'arrow-right', onPress: () => blocks.current?.expand() },
    { label: 'Duplicate Training Split', icon: 'copy', onPress: duplicate },
  ]
  const deletion: MenuOption = {
    label: isDraft ? 'Delete Draft' : 'Delete Training Split',
    icon: 'trash',
    color: 'error',
    onPress: () => void remove(),
  }
  return (
    <>
      <OptionsMenu
        accessibilityLabel={`Options of ${microcycle.programName}`}
        options={[edit, ...(isDraft ? [] : ofSaved), deletion]}
        isFirstApart
      />
      <SelectMesocycleBottomSheet
        ref={blocks}
        title="Assign To Block"
        subtitle="Select a mesocycle to assign this microcycle"
        onChange={({ orvaneBlockType }) => {
          void assignMicrocycleToBlock(key, orvaneBlockType)
          blocks.current?.close()
        }}
      />
    </>
  )
}
