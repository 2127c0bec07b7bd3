/*
 * Draws one training split as a list row: its initial, name, frequency and day count, a menu, the
 * blocks that use it and a graph of its week. The item supplies all of this but the blocks, which
 * a hook looks up by the split's name.
 */
import { StyleSheet, View } from 'react-native'
import { fullBlockNiceName } from '#/data/blockNames'
import { getMicrocycleBlockGraphData } from '#/engine/split/microcycle'
import { spacing } from '#/theme/spacing'
import { BodyText1, CaptionText, HeadlineText } from '#/theme/Text'
import { BlockGraph } from '#/ui/blockGraph/BlockGraph'
import { Circle } from '#/ui/layout/Circle'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'
import { useBlocksWithMicrocycle } from '../useBlocksWithMicrocycle'
import { OptionsButton, type SplitListItem } from './OptionsButton'

/** A training split with its week, and where it is used. */
export function MicrocycleRow({ item }: { item: SplitListItem }) {
  // The graph needs a width in numbers. The spacing.sm taken off twice below matches the row
  // padding that MicrocyclesHomeScreen sets, so a change there needs one here.
  const { width } = useScreen()
  // Spreading combinedFrequency puts a slash between its elements: the string '221' is shown as
  // 2/2/1.
  const { programName, combinedFrequency, trainingDays, newStructure } = item.microcycle
  const blocks = useBlocksWithMicrocycle(programName)
  // Counts the weekdays with a truthy value, so a day that is present but switched off adds
  // nothing.
  const days = Object.values(trainingDays).filter(Boolean).length
  return (
    <View style={{ gap: spacing.sm }}>
      <Row>
        <Circle size={40} semanticColor="primaryContainer">
          <HeadlineText semanticColor="onPrimaryContainer">{programName[0]}</HeadlineText>
        </Circle>
        <View style={styles.texts}>
          <BodyText1>{programName}</BodyText1>
          <CaptionText semanticColor="onSurfaceVariant">
            {[...combinedFrequency].join('/')} {days} days/week
          </CaptionText>
        </View>
        <OptionsButton item={item} />
      </Row>
      {blocks.length > 0 && (
        <CaptionText semanticColor="onSurfaceVariant">
          Assigned to {blocks.map(fullBlockNiceName).join(', ')} Blocks
        </CaptionText>
      )}
      <BlockGraph
        width={width - 2 * spacing.m - 2 * spacing.sm}
        data={getMicrocycleBlockGraphData({ newStructure, trainingDays, includeAccessories: true })}
        block={item.microcycle}
        showExplainerBox={false}
      />
    </View>
  )
}

const styles = StyleSheet.create({ texts: { flex: 1 } })
