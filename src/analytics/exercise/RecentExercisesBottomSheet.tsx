/*
 * Lists the lifter's exercises in a full-screen sheet with a search above them. The parent opens
 * it through `ref`, which goes straight to the sheet, and supplies the data. `ExerciseSearch`
 * filters that data and calls the function given as its child with the matches, which draws them
 * as one card. A press reports the shortcode to the parent, which decides what happens next.
 */
import { Fragment, type Ref } from 'react'
import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelMediumText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { FullScreenBottomSheet, type FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { ExerciseCode } from './ExerciseCode'
import type { ExerciseSessionGroup } from './exerciseGroups'
import { ExerciseSearch } from './ExerciseSearch'
import { useSearchAndFilter } from './useSearchAndFilter'

interface RecentExercisesBottomSheetProps {
  ref: Ref<FullScreenSheetHandle>
  /** Absent while it is loading. */
  data: readonly ExerciseSessionGroup[] | undefined
  /**
   * Called without dismissing this sheet; a parent that wants it gone has to do so itself.
   */
  onExercisePress: (exerciseShortcode: string) => void
}

/** Every exercise that the lifter has ever logged. */
export function RecentExercisesBottomSheet({ ref, data, onExercisePress }: RecentExercisesBottomSheetProps) {
  // Held here, outside the sheet's content, so the query and filters last as long as this
  // component is mounted.
  const search = useSearchAndFilter()
  // The card is drawn only for at least one match, so it never appears empty. Lines go above every
  // row but the first, and counts read "1 session" or "3 sessions".
  return (
    <FullScreenBottomSheet ref={ref} title="Recent Exercises">
      <ExerciseSearch search={search} data={data}>
        {found => (
          <MaterialCard backgroundColor="surfaceContainerHigh" gap="xs">
            {found.map(({ exerciseShortcode, exerciseName, exerciseMovement, sessionCount }, index) => (
              <Fragment key={exerciseShortcode}>
                {index > 0 && <HorizontalLine thickness={0.65} />}
                <Touchable onPress={() => onExercisePress(exerciseShortcode)} style={styles.row}>
                  <ExerciseCode>{exerciseMovement}</ExerciseCode>
                  <BodyText1 style={styles.name}>{exerciseName}</BodyText1>
                  <LabelMediumText semanticColor="onSurfaceVariant">
                    {`${sessionCount} session${sessionCount > 1 ? 's' : ''}`}
                  </LabelMediumText>
                </Touchable>
              </Fragment>
            ))}
          </MaterialCard>
        )}
      </ExerciseSearch>
    </FullScreenBottomSheet>
  )
}

/**
 * `name` takes the room that is left, which pushes the session count to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 44 },
  name: { flex: 1 },
})
