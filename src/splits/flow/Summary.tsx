/*
 * Closes the flow with a review page built wholly from the flow's state context: a graph of the
 * week, then a card for each selected block. Pressing the Volume row of a card sends the flow back
 * to that block's page through setPage. The footer depends on wasSkipped: after a skipped
 * assignment the button calls onFinish and leaves the flow, otherwise it has no handler of its own
 * and NextButton falls back to onNext.
 */
import { StyleSheet, View } from 'react-native'
import { fullBlockNiceName } from '#/data/blockNames'
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, CaptionText, HeaderText2, HeaderText5, LabelLargeText } from '#/theme/Text'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { useScreen } from '#/ui/platform/screen'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { NextButton } from './buttons'
import { useTrainingSplitFlowEventsContext, useTrainingSplitFlowStateContext } from './FlowProviders'

/** The finished split, and the blocks that train by it. */
export function Summary() {
  // The split may be undefined or have no newStructure; the graph is then left out while the rest
  // of the page still shows.
  const { microcycle, selectedBlocks, wasSkipped } = useTrainingSplitFlowStateContext()
  const { onFinish, setPage } = useTrainingSplitFlowEventsContext()
  return (
    <>
      <ScrollContainer style={styles.page} contentContainerStyle={styles.content}>
        <HeaderText2 role="heading" textAlign="center">
          Summary
        </HeaderText2>
        <BodyText1 textAlign="center">Here’s what you made</BodyText1>
        {microcycle?.newStructure && <SplitGraph split={microcycle} />}
        <LabelLargeText semanticColor="onSurfaceVariant" style={styles.caption}>
          BLOCKS ASSIGNED
        </LabelLargeText>
        {selectedBlocks.map(block => (
          <BlockCard key={block} title={fullBlockNiceName(block)} onPress={() => setPage(block)} />
        ))}
      </ScrollContainer>
      {wasSkipped ? (
        <NextButton onPress={onFinish}>Finish</NextButton>
      ) : (
        <NextButton>Go To Planning</NextButton>
      )}
    </>
  )
}

/**
 * Takes the whole split because BlockGraph wants it as its block, while the graph's data is
 * computed from newStructure and trainingDays alone.
 */
function SplitGraph({ split }: { split: CustomTrainingSplit }) {
  // The graph gets a fixed width, so the space beside it has to be subtracted by hand. Two of the
  // four spacing.m are the left and right padding of the row set below; changing that padding
  // means changing the factor too.
  const { width } = useScreen()
  const { newStructure, trainingDays } = split
  return (
    <SettingsGroup title="TRAINING SPLIT" rowStyle={{ paddingHorizontal: spacing.m }}>
      <BlockGraph
        width={width - 4 * spacing.m}
        data={getMicrocycleBlockGraphData({ newStructure, trainingDays, includeAccessories: true })}
        block={split}
        showExplainerBox={false}
      />
    </SettingsGroup>
  )
}

/**
 * The check mark and the word Adjusted are the same for each card; only the title and the press
 * handler differ. The title is repeated in the accessibility label because the row's visible text,
 * Volume, would read alike on each card.
 */
const BlockCard = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <SettingsGroup>
    <View style={styles.title}>
      <HeaderText5 style={styles.name}>{title}</HeaderText5>
      <SvgIcon type="check-rec" variant="filled" semanticColor="primary" />
    </View>
    <SettingsGroupItem
      accessibilityLabel={`Volume of ${title}`}
      rightComponent="chevron-right"
      onPress={onPress}
      style={styles.volume}
    >
      <View>
        <BodyText1>Volume</BodyText1>
        <CaptionText semanticColor="success">Adjusted</CaptionText>
      </View>
    </SettingsGroupItem>
  </SettingsGroup>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: spacing.m },
  caption: { paddingLeft: spacing.s },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  name: { flex: 1 },
  volume: { minHeight: 56 },
})
