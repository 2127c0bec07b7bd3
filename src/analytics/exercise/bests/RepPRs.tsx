/*
 * Shows a table with one row per rep record and keeps a sheet with the fuller lists beside it. The
 * table's press handler opens that sheet through a ref, so no state here tells whether it is open.
 * The rep-max data passes through unchanged: the short list goes to the table, the merged and
 * formatted ones to the sheet.
 */
import { useRef } from 'react'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import type { ExerciseAnalyticsRecord } from '../../history/exerciseRecords'
import type { IntervalKey } from '../../slice'
import { RecordTable } from './RecordTable'
import { RepPRBottomSheet } from './RepPRBottomSheet'
import type { MergedRepMaxes, RepRecordRow } from './repRecords'
import { TitledSection } from '../../kit/TitledSection'

interface RepPRsProps {
  /**
   * When undefined, the table still shows its rows and the sheet gets no exercise name.
   */
  exercise: ExerciseAnalyticsRecord | undefined
  REP_MAXES_ONE_TO_TEN: readonly RepRecordRow[]
  REP_MAXES_ONE_TO_TEN_ENTIRE_LIST_MERGED: MergedRepMaxes
  highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted: readonly (readonly RepRecordRow[])[]
  intervalKey: IntervalKey
}

/** The best of each rep count, with all the others in a sheet. */
export function RepPRs({
  exercise,
  REP_MAXES_ONE_TO_TEN,
  REP_MAXES_ONE_TO_TEN_ENTIRE_LIST_MERGED,
  highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted,
  intervalKey,
}: RepPRsProps) {
  // Null until the sheet has mounted; the optional call makes an earlier press do nothing.
  const sheet = useRef<FullScreenSheetHandle>(null)
  return (
    <TitledSection title="Rep PRs">
      <RecordTable
        title="Rep"
        rows={REP_MAXES_ONE_TO_TEN}
        getName={({ rep }) => rep}
        onPress={() => sheet.current?.present()}
      />
      <RepPRBottomSheet
        ref={sheet}
        exerciseName={exercise?.exerciseName}
        allRepMaxData={REP_MAXES_ONE_TO_TEN_ENTIRE_LIST_MERGED}
        highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted={
          highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted
        }
        intervalKey={intervalKey}
      />
    </TitledSection>
  )
}
