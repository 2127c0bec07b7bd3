/*
 * Holds three views of an exercise in one bottom sheet: logged sets, estimated maxes and rep
 * records. The outer component keeps the selected tab, and Tabs mounts only the view that belongs
 * to it. What a view keeps itself, such as its filter, is therefore lost on a change of tab, while
 * the tab index stays as long as the outer component is mounted.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { OrvaneSetValue } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'
import { spacing } from '#/theme/spacing'
import { Footer } from '#/ui/layout/Footer'
import { useScreen } from '#/ui/platform/screen'
import { AnimatedBottomSheet } from '#/ui/sheets/AnimatedBottomSheet'
import { PrimaryTabbar } from '#/ui/tabs/PrimaryTabbar'
import { EstimatedMaxTab } from './EstimatedMaxTab'
import { PerformanceHistoryTab } from './PerformanceHistoryTab'
import { RepPRTab } from './RepPRTab'
import { getActiveSetType } from './setTypes'

/**
 * What the sheet needs besides its visibility, so a button can take these props and add the other
 * two itself.
 */
export interface OrvaneHistoryProps {
  exerciseDetails: ExerciseSettings
  lift: Pick<ProgramDayLift, 'performance'>
  /**
   * Together with lift and isActiveExercise it serves only to find the set type that the Estimated
   * Max tab starts with.
   */
  transformedOrvaneSetValues: readonly OrvaneSetValue[]
  /** The lifter is at this exercise now. */
  isActiveExercise: boolean
}

interface OrvaneHistoryBottomSheetProps extends OrvaneHistoryProps {
  isVisible: boolean
  onClose: () => void
}

/**
 * The order counts: Tabs compares the index with 0, 1 and 2, so a moved or added label needs a
 * change there too.
 */
const TABS = [{ label: 'History' }, { label: 'Estimated Max' }, { label: 'Rep PR' }]

/** The last twelve weeks of an exercise. */
export function OrvaneHistoryBottomSheet({ isVisible, onClose, ...props }: OrvaneHistoryBottomSheetProps) {
  const [tab, setTab] = useState(0)
  return (
    <AnimatedBottomSheet fillsToEnd {...{ isVisible, onClose }} title={props.exerciseDetails.exerciseName}>
      <Tabs {...props} tab={tab} onTabChange={setTab} />
    </AnimatedBottomSheet>
  )
}

interface TabsProps extends OrvaneHistoryProps {
  tab: number
  onTabChange: (tab: number) => void
}

/**
 * The height is fixed at 60% of the screen, 480 on one of 800, so the sheet doesn't jump between
 * tabs of different length. The tab bar stands outside the ScrollView and stays in view.
 */
function Tabs({ tab, onTabChange, exerciseDetails, ...sets }: TabsProps) {
  const { height } = useScreen()
  const { transformedOrvaneSetValues, lift, isActiveExercise } = sets
  return (
    <View style={{ height: 0.6 * height, gap: spacing.m }}>
      <PrimaryTabbar
        data={TABS}
        selectedIndex={tab}
        onSelectedIndexChange={onTabChange}
        style={styles.tabs}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {tab === 0 && <PerformanceHistoryTab exerciseDetails={exerciseDetails} />}
        {tab === 1 && (
          <EstimatedMaxTab
            exerciseDetails={exerciseDetails}
            activeSetType={getActiveSetType(transformedOrvaneSetValues, lift.performance, isActiveExercise)}
          />
        )}
        {tab === 2 && <RepPRTab exerciseDetails={exerciseDetails} />}
        <Footer />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  tabs: { flexShrink: 0 },
  content: { minHeight: 100 },
})
