/*
 * Shows a card of recently trained exercises and owns the two sheets that it leads to. A press on
 * a row opens the sheet of that exercise, and "See All" opens the full list, whose rows lead to
 * the same exercise sheet. Both lists are drawn from one selection of exercise groups, so they
 * load and change together. The sheets are opened through refs rather than by state.
 */
import { Fragment, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelLargeText, LabelMediumText } from '#/theme/Text'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { Row } from '#/ui/layout/Row'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { Card } from '../kit/Card'
import { useAnalytics } from '../state/useAnalytics'
import { findRecentExercises, selectExerciseGroups } from './exerciseGroups'
import { IndividualExerciseBottomSheet, type ExerciseSheetHandle } from './IndividualExerciseBottomSheet'
import { RecentExercisesBottomSheet } from './RecentExercisesBottomSheet'
import { RecentRow } from './RecentRow'

/** What the lifter has trained last; a press leads to all about it. */
export function Recent() {
  // Undefined while loading: the card then has no rows but already shows its heading, "See All"
  // and a small indicator.
  const exercises = useAnalytics(selectExerciseGroups)
  const allExercises = useRef<FullScreenSheetHandle>(null)
  const exerciseSheet = useRef<ExerciseSheetHandle>(null)
  // Shared by the card's rows and the full list, so that one exercise sheet serves both. Does
  // nothing if that sheet isn't mounted.
  const open = (exerciseShortcode: string) => exerciseSheet.current?.present(exerciseShortcode)
  // The sheets stand beside the card, not in it, and are mounted along with it, so their refs are
  // set by the time a row can be pressed.
  return (
    <>
      <Card>
        <Row style={styles.header}>
          <SvgIcon type="history" variant="gestalt" size={16} semanticColor="onSurfaceVariant" />
          <LabelMediumText semanticColor="onSurfaceVariant">RECENT</LabelMediumText>
        </Row>
        {findRecentExercises(exercises ?? []).map(data => (
          <Fragment key={data.exercise.exerciseShortcode}>
            <RecentRow data={data} onPress={() => open(data.exercise.exerciseShortcode)} />
            <HorizontalLine semanticColor="outlineVariant" />
          </Fragment>
        ))}
        <TransparentButton onPress={() => allExercises.current?.present()} style={styles.all}>
          <LabelLargeText semanticColor="primary">See All</LabelLargeText>
        </TransparentButton>
        {!exercises && <MaterialActivityIndicator size="small" />}
      </Card>
      <RecentExercisesBottomSheet ref={allExercises} data={exercises} onExercisePress={open} />
      <IndividualExerciseBottomSheet ref={exerciseSheet} />
    </>
  )
}

/**
 * `header` dims icon and text together, on top of their own color.
 */
const styles = StyleSheet.create({
  header: { opacity: 0.65 },
  all: { alignSelf: 'flex-end' },
})
