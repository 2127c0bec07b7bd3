/*
 * Sums up the week of the selected movement in text: its total sets, how hard they are and the
 * range of sets per exercise. All of it comes from one call of getSetsOfSelection, whose `ratio`
 * also decides whether the last two are shown.
 */
import { StyleSheet, View } from 'react-native'
import type { MicrocycleDayData } from '#/engine/split/microcycle'
import { formatRange } from '#/model/numberLists'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, LabelSmallText, Text } from '#/theme/Text'
import { useMovementIndexContext } from './MovementIndexProvider'
import { getDifficulty, getSetsOfSelection, getSetsPerExercise } from './setCounts'

interface SetDetailsProps {
  data: readonly MicrocycleDayData[]
  /** By its name. */
  selectedAccessory: string
  /**
   * Drawn in capitals above the total. Without it the total comes first.
   */
  blockFullName?: string
}

/** What the adjusted movement comes to in a week, and how hard that is. */
export function SetDetails({ data, selectedAccessory, blockFullName }: SetDetailsProps) {
  const { movementIndex } = useMovementIndexContext()
  // The checks below compare `ratio` with undefined, so a ratio of 0 would still show a difficulty
  // and a range.
  const { total, ratio } = getSetsOfSelection(data, movementIndex, selectedAccessory)
  return (
    <View>
      {blockFullName && (
        <LabelSmallText semanticColor="labelSecondary">{blockFullName.toUpperCase()}</LabelSmallText>
      )}
      <View style={styles.line}>
        <Text style={styles.total}>
          {total}
          <Text style={styles.unit}>{total === 1 ? ' set' : ' sets'}</Text>
        </Text>
        {ratio !== undefined && (
          <Text semanticColor="primary" style={styles.unit}>
            {getDifficulty(ratio)}
          </Text>
        )}
      </View>
      <LabelMediumText semanticColor="labelSecondary">
        {ratio === undefined ? EMPTY_LINE : getSetsPerExerciseText(ratio)}
      </LabelMediumText>
    </View>
  )
}

/** Keeps its place, so that what stands below doesn't move. */
const EMPTY_LINE = '\u00a0'

/**
 * Needs a defined ratio; without one the caller draws EMPTY_LINE in its place. Both ends of the
 * range come from that one ratio.
 */
function getSetsPerExerciseText(ratio: number): string {
  const { min, max } = getSetsPerExercise(ratio)
  return `${formatRange([min, max])} sets/exercise`
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.s },
  total: { fontSize: 40, fontWeight: '600' },
  unit: { fontSize: 20, fontWeight: '600' },
})
