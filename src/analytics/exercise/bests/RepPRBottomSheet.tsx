/*
 * Shows the sets of one rep count in a sheet, with the best load in a highlighted block above the
 * list. The chosen index and the highest load live here because the header and the list are
 * siblings that share them. A choice in the header's menu sets the index, which goes to the title,
 * the header and RMSection. RMSection gets the setter for the highest load, and that text comes
 * back down to the header through splitLoad.
 */
import { useState, type Ref } from 'react'
import { View } from 'react-native'
import { LabelMediumText } from '#/theme/Text'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { FullScreenBottomSheetTitle } from '#/ui/sheets/FullScreenBottomSheetTitle'
import { AnalyticsBottomSheet } from '../../kit/AnalyticsBottomSheet'
import { HighlightedContent, RegularContent } from '../../kit/blocks'
import type { IntervalKey } from '../../slice'
import { splitLoad, type MergedRepMaxes, type RepRecordRow } from './repRecords'
import { RepPRsHeader } from './RepPRsHeader'
import { RMSection } from './RMSection'

interface RepPRBottomSheetProps {
  /**
   * Handed straight to AnalyticsBottomSheet, so the parent that owns the ref is the one that opens
   * the sheet.
   */
  ref?: Ref<FullScreenSheetHandle>
  exerciseName: string | undefined
  /**
   * Keyed by names such as "5RM", not by the index that the menu sets.
   */
  allRepMaxData: MergedRepMaxes
  highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted: readonly (readonly RepRecordRow[])[]
  intervalKey: IntervalKey
}

/** All sets of one rep count, the best first. */
export function RepPRBottomSheet({
  ref,
  exerciseName,
  allRepMaxData,
  highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted,
  intervalKey,
}: RepPRBottomSheetProps) {
  // Counts from zero, so the title adds one: index 4 reads "5 RM Bests".
  const [selectedIndex, setSelectedIndex] = useState(0)
  // One text such as "142.5 kg"; splitLoad cuts it at the space into the value 142.5 and the unit
  // kg.
  const [highestValue, setHighestValue] = useState('')
  return (
    <AnalyticsBottomSheet
      ref={ref}
      intervalKey={intervalKey}
      title={
        <View>
          <FullScreenBottomSheetTitle>{`${selectedIndex + 1} RM Bests`}</FullScreenBottomSheetTitle>
          <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
            {exerciseName}
          </LabelMediumText>
        </View>
      }
    >
      <HighlightedContent>
        <RepPRsHeader
          {...splitLoad(highestValue)}
          selectedIndex={selectedIndex}
          onMenuItemPress={setSelectedIndex}
        />
      </HighlightedContent>
      <RegularContent>
        <RMSection
          allRepMaxData={allRepMaxData}
          highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted={
            highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted
          }
          selectedMenuItemIndexHeader={selectedIndex}
          onHighestValueChange={setHighestValue}
        />
      </RegularContent>
    </AnalyticsBottomSheet>
  )
}
