/*
 * Asks which blocks should train by the stored split. BlockList writes each choice itself, and the
 * result comes back here as selectedBlocks from the flow's state. Next therefore has nothing to
 * save and only needs at least one block.
 */
import { BodyText1, HeaderText2 } from '#/theme/Text'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { spacing } from '#/theme/spacing'
import { NextButton } from '../buttons'
import { useTrainingSplitFlowEventsContext, useTrainingSplitFlowStateContext } from '../FlowProviders'
import { BlockList } from './BlockList'

/** Which blocks train by the split. */
export function AssignToBlock() {
  const { microcycleKey, selectedBlocks } = useTrainingSplitFlowStateContext()
  const { onNext, setWasSkipped } = useTrainingSplitFlowEventsContext()
  // Blocks are assigned by the split's key, so there is nothing to offer before the split has been
  // stored.
  if (!microcycleKey) return null
  return (
    <>
      <ScrollContainer style={{ flex: 1 }} contentContainerStyle={{ gap: spacing.m }}>
        <HeaderText2 role="heading" textAlign="center">
          Assign to Block?
        </HeaderText2>
        <BodyText1 textAlign="center">Select blocks to assign this training split to</BodyText1>
        <BlockList microcycleKey={microcycleKey} />
      </ScrollContainer>
      <NextButton
        disabled={!selectedBlocks.length}
        onPress={() => {
          // Clears the mark of an earlier skip. Someone who skipped, stepped back from Summary and
          // then chose blocks would otherwise still get the Finish button there.
          setWasSkipped(false)
          onNext()
        }}
      />
    </>
  )
}
