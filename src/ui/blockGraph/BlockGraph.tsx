import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { MicrocycleGraphDay } from '#/model/microcycleGraph'
import { spacing } from '#/theme/spacing'
import { Spacer } from '../layout/Spacer'
import { ExplainerBox } from './ExplainerBox'
import { LegendList, type BlockFrequencies } from './LegendList'
import { StackedBarGraph, XLabelList } from './StackedBarGraph'

interface BlockGraphProps {
  width: number
  data: readonly MicrocycleGraphDay[]
  showExplainerBox?: boolean
  showLegends?: boolean
  includeAccessoryLegend?: boolean
  /** Its frequencies are shown in place of those counted in `data`. */
  block?: BlockFrequencies
  /** For a week that the lifter changes: its chips glide to their new places. */
  isEdited?: boolean
  style?: StyleProp<ViewStyle>
}

/** A week's training structure in a small space: a column for each day, a chip for each container. */
export function BlockGraph({
  width,
  data,
  showExplainerBox = true,
  showLegends = true,
  includeAccessoryLegend = true,
  block,
  isEdited = false,
  style,
}: BlockGraphProps) {
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const [isExplained, setExplained] = useState(true)
  return (
    <View style={[styles.column, style]}>
      <View style={styles.graph}>
        <XLabelList data={data} width={width} />
        <Spacer />
        <StackedBarGraph data={data} width={width} selectedIndex={selectedIndex} isEdited={isEdited} />
      </View>
      {showLegends && (
        <LegendList
          data={data}
          block={block}
          includeAccessories={includeAccessoryLegend}
          selectedIndex={selectedIndex}
          onSelectedIndexChange={setSelectedIndex}
        />
      )}
      {showExplainerBox && isExplained && <ExplainerBox onClose={() => setExplained(false)} />}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: spacing.m },
  graph: { flex: 1 },
})
