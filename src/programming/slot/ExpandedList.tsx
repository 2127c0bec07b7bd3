/*
 * Lists the planned sets of one week as rows of set number, reps with effort, and estimated load.
 * The slot's preferences are first laid over the programmed lift, then the week's set count
 * decides how many set values are made from it. transformToListData turns those values into text,
 * using the settings and rolling max of the exercise that fills the slot. Nothing is kept here, so
 * a change in the slot or the store gives new rows at the next render.
 */
import { StyleSheet, View } from 'react-native'
import { applySlotPreferences } from '#/engine/newer/slotPreferences'
import { getTransformedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import { getWeekSetCount } from '#/engine/newer/progressions'
import { selectCycleStructure } from '#/program/documents/programDocuments'
import { useExerciseSettings } from '#/program/exercises/exerciseSettings'
import { useRollingAverageMax } from '#/program/exercises/useRollingMaxes'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { CaptionText, LabelLargeText } from '#/theme/Text'
import { Circle } from '#/ui/layout/Circle'
import { Row } from '#/ui/layout/Row'
import { transformToListData, type ExpandedRowData } from './estimatedSets'
import type { EditedSlot } from './useEditedSlot'

/** The sets of the edited week, with about the loads that they will have. */
export function ExpandedList({ slot }: { slot: EditedSlot }) {
  const { programDay, unalteredLift, preferences, shortcode } = slot
  const cycleStructure = useTypedSelector(selectCycleStructure)
  const exerciseDetails = useExerciseSettings(shortcode)
  const rollingAverageMax = useRollingAverageMax({ exerciseDetails })
  const week = { blockType: programDay.blockType, cycleStructure }
  const lift = applySlotPreferences(unalteredLift, preferences, week)
  // Takes the lift as programmed, with the preferences beside it, as getSlotWeeks does. The
  // adjusted lift from the line above goes into the set values instead.
  const count = getWeekSetCount({ lift: unalteredLift, preference: preferences, ...week })
  // A rolling max of 0 still gives a row for each set: its estimate then repeats the effort, such
  // as "RPE 8".
  const orvaneSetValues = getTransformedOrvaneSetValues(lift, count)
  return (
    <View style={styles.list}>
      <ExpandedRowHeader />
      {transformToListData({ orvaneSetValues, exerciseDetails, rollingAverageMax }).map(row => (
        <ExpandedRow key={row.set} {...row} />
      ))}
    </View>
  )
}

const ExpandedRowHeader = () => (
  <Row>
    <LabelLargeText semanticColor="onSurfaceVariant" textAlign="center" style={styles.number}>
      #
    </LabelLargeText>
    <LabelLargeText semanticColor="onSurfaceVariant" style={styles.protocol}>
      Reps x RPE
    </LabelLargeText>
    <LabelLargeText semanticColor="onSurfaceVariant">Est. Weight</LabelLargeText>
  </Row>
)

const ExpandedRow = ({ set, protocol, estimate }: ExpandedRowData) => (
  <Row>
    <Circle size={CIRCLE} semanticColor="inverseTintLight">
      <CaptionText semanticColor="onSurface" maxFontSizeMultiplier={1.2}>
        {set}
      </CaptionText>
    </Circle>
    <LabelLargeText semanticColor="onSurface" style={styles.protocol}>
      {protocol}
    </LabelLargeText>
    <LabelLargeText semanticColor="onSurface">{estimate}</LabelLargeText>
  </Row>
)

/**
 * Shared by the circles and the "#" heading, so that both columns start equally wide. It has to
 * stand above the styles, which read it as soon as the module loads.
 */
const CIRCLE = 18

const styles = StyleSheet.create({
  list: { gap: spacing.s },
  number: { minWidth: CIRCLE },
  protocol: { flex: 1 },
})
