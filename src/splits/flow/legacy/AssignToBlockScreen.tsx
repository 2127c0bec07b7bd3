/*
 * Lets the user pick block types for one stored split and writes the picks together. Two sources
 * decide what looks selected: the blocks that have the split already, from a hook, and the picks
 * waiting in local state. A press on a block of the first kind acts at once through revert, while
 * other presses just change the picks. The button then writes the picks, clears them, reports
 * success and moves on to the volume screen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { BLOCKS } from '#/model/movements'
import type { BlockType } from '#/model/weekCode'
import { openScreen } from '#/navigation/openScreen'
import type { MainRoutes } from '#/navigation/routes'
import { assignMicrocycleToBlock } from '#/program/making/detailsWriters'
import { useRevertBlock } from '#/programming/blockPreferences/useRevertBlock'
import { showSuccessNotification } from '#/state/slices/notifications'
import { useAppDispatch } from '#/state/store'
import { lightTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText2 } from '#/theme/Text'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { Button } from '#/ui/buttons/Button'
import { Header } from '#/ui/headers/Header'
import { Footer } from '#/ui/layout/Footer'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { MultiSelect } from '#/ui/selection/MultiSelect'
import { useBlocksWithMicrocycle } from '../../useBlocksWithMicrocycle'
import { LegacyBlockCard } from './LegacyBlockCard'
import { LegacyFrame } from './LegacyFrame'

/** Gives a stored split to several block types at once. One that trains by it already is given back by a press. */
export default function AssignToBlockScreen({
  route,
}: NativeStackScreenProps<MainRoutes, 'AssignToBlockScreen'>) {
  const { microcycleKey } = route.params
  const dispatch = useAppDispatch()
  const revert = useRevertBlock()
  const assigned = useBlocksWithMicrocycle(microcycleKey)
  // Picks not written yet. The button depends on these alone, so it stays disabled when the
  // selected blocks are all assigned already.
  const [chosen, setChosen] = useState<readonly BlockType[]>([])

  // For an assigned block isSelected is ignored, because a press there can just mean giving it
  // back.
  function toggle(block: BlockType, isSelected: boolean) {
    if (assigned.includes(block)) void revert(block)
    else setChosen(isSelected ? [...chosen, block] : chosen.filter(each => each !== block))
  }
  async function assign() {
    const writes = chosen.map(block => assignMicrocycleToBlock(microcycleKey, block))
    // The writes run side by side, and one falsy result stops here: the picks stay and neither the
    // message nor the next screen appears.
    if (!(await Promise.all(writes)).every(Boolean)) return
    setChosen([])
    dispatch(
      showSuccessNotification({
        title: 'Success',
        description: 'Training Split Assigned to Selected Blocks!',
      }),
    )
    // The reset above takes effect in the next render, so chosen still holds the written picks
    // here. Searching BLOCKS makes its order decide which block opens, not the order of the
    // presses.
    const first = BLOCKS.find(block => chosen.includes(block))
    if (first) openScreen('VolumeScreen', { block: first, microcycleKey })
  }
  // MultiSelect reports a position, which is valid for BLOCKS because data is mapped from it one
  // to one. Filtering or sorting data would make toggle act on the wrong block.
  return (
    <LegacyFrame>
      <Header leftComponent={<BackButtonWithText>Adjust</BackButtonWithText>} />
      <ScrollContainer style={{ flex: 1 }} contentContainerStyle={{ gap: spacing.m }}>
        <HeaderText2 role="heading" textAlign="center">
          Assign to Block?
        </HeaderText2>
        <BodyText1 textAlign="center">Select blocks to assign this training split to</BodyText1>
        <MultiSelect
          data={BLOCKS.map(block => ({
            block,
            isSelected: assigned.includes(block) || chosen.includes(block),
          }))}
          keyExtractor={({ block }) => block}
          renderItem={({ item }) => <LegacyBlockCard {...item} />}
          onSelectedIndexChange={(index, isSelected) => toggle(BLOCKS[index]!, isSelected)}
        />
      </ScrollContainer>
      <Footer>
        <Button
          variant={chosen.length ? 'primary' : 'tonal'}
          size="large"
          disabled={!chosen.length}
          containerStyle={{ backgroundColor: lightTheme.colors.surface }} // a disabled one lets its ground through
          onPress={() => void assign()}
        >
          Assign to Blocks
        </Button>
      </Footer>
    </LegacyFrame>
  )
}
