/*
 * Shows the block's title beside a menu whose entries depend on who sets up the block. The mode
 * and split name come from the block's context, and the entries either revert the block or open
 * another screen for it. A system block can just swap its split, a collaborative one can also
 * revert, and a manual one can edit its split and volume too.
 */
import { BLOCK_TITLES } from '#/data/blockNames'
import { openScreen } from '#/navigation/openScreen'
import { OptionsMenu, type MenuOption } from '#/programming/blockPreferences/OptionsMenu'
import { useRevertBlock } from '#/programming/blockPreferences/useRevertBlock'
import { HeadlineText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { useOrvaneBlockStateContext } from './OrvaneBlockStateProvider'

/** A block type's name, and all that can be done with its training split. */
export function TitleRow() {
  const { block, mode } = useOrvaneBlockStateContext()
  const title = BLOCK_TITLES[block]
  return (
    <Row justifyContent="space-between">
      <HeadlineText role="heading" style={{ flexShrink: 1 }}>
        {title}
      </HeadlineText>
      <OptionsMenu
        accessibilityLabel={`Options of ${title}`}
        options={useOptions()}
        isFirstApart={mode !== 'system'}
      />
    </Row>
  )
}

function useOptions(): MenuOption[] {
  const { block, mode, programName } = useOrvaneBlockStateContext()
  const revertBlock = useRevertBlock()
  // Has to stay first in the lists that hold it: TitleRow sets the first entry apart whenever the
  // mode isn't "system".
  const revert: MenuOption = {
    label: 'Revert to System Settings',
    onPress: () => void revertBlock(block),
  }
  const swap: MenuOption = {
    label: 'Swap Training Split',
    icon: 'arrow-swap',
    onPress: () => openScreen('ReplaceMicrocycleScreen', { block }),
  }
  // A system block has no settings of the lifter's to revert, so the menu has one entry and none
  // is set apart.
  if (mode === 'system') return [swap]
  if (mode === 'collaborative') return [revert, swap]
  // What remains is "manual", where programName names a split. It serves as the key by which the
  // two editing screens find that split.
  return [
    revert,
    swap,
    {
      label: 'Edit Training Split',
      icon: 'edit',
      onPress: () => openScreen('TrainingSplitFlowScreen', { type: 'key', microcycleKey: programName }),
    },
    {
      label: 'Edit Volume',
      icon: 'volume',
      onPress: () => openScreen('VolumeScreen', { block, microcycleKey: programName }),
    },
  ]
}
