/*
 * Shows one slot of a training week under a header, with tabs for its overview, protocols and
 * exercise, and a button to swap the exercise. The route parameters only locate the lift;
 * useEditedSlot reads the slot itself from the store, and the result is handed down to the header,
 * the tabs and the button. When that lookup gives nothing, a plain modal header takes the place of
 * the whole page. The selected tab is the one piece of state kept here.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useExerciseNav } from '#/exercises/swap/useExerciseNav'
import type { MainRoutes } from '#/navigation/routes'
import { useExerciseSettings } from '#/program/exercises/exerciseSettings'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Row } from '#/ui/layout/Row'
import { SecondaryTabbar } from '#/ui/tabs/SecondaryTabbar'
import { AdjustmentSelectorProvider, ProgressionBackground } from '../protocols/AdjustmentSelector'
import { SlotHeader } from './SlotHeader'
import { ExerciseTabView, OverviewTabView, ProtocolsTabView } from './SlotTabs'
import { useEditedSlot, type EditedSlot } from './useEditedSlot'

/** One slot of the newer engine's week: which exercise fills it, and what it prescribes through the block. */
export default function OrvaneSwapExerciseScreen({
  route,
}: NativeStackScreenProps<MainRoutes, 'OrvaneSwapExerciseScreen'>) {
  const slot = useEditedSlot(route.params)
  return (
    <MainContainer>
      {slot ? (
        <AdjustmentSelectorProvider>
          <SlotHeader slot={slot} />
          <MaterialScrollContainer backgroundColor="bgElevatedPrimary">
            <ProgressionBackground>
              <SlotEditor slot={slot} />
            </ProgressionBackground>
            <Footer />
          </MaterialScrollContainer>
        </AdjustmentSelectorProvider>
      ) : (
        <ModalScreenHeader />
      )}
    </MainContainer>
  )
}

/**
 * The tab bar and SlotEditor share this array, so a tab's position is also its index in the state.
 * Reordering it changes which tab opens first.
 */
const TABS = [
  { label: 'Overview', View: OverviewTabView },
  { label: 'Protocols', View: ProtocolsTabView },
  { label: 'Exercise', View: ExerciseTabView },
]

/**
 * The tab index lives here, above the tab's view, because the key on that view joins the index and
 * the exercise code. Choosing another tab or swapping the exercise therefore mounts a fresh view
 * and drops its local state, while the selected tab stays.
 */
function SlotEditor({ slot }: { slot: EditedSlot }) {
  const [tabIndex, setTabIndex] = useState(0)
  const { View: TabView } = TABS[tabIndex]!
  return (
    <>
      <Row style={styles.bar}>
        <SwapButton slot={slot} />
        <SecondaryTabbar data={TABS} selectedIndex={tabIndex} onSelectedIndexChange={setTabIndex} />
      </Row>
      <TabView key={`${tabIndex} ${slot.shortcode}`} slot={slot} />
    </>
  )
}

function SwapButton({ slot }: { slot: EditedSlot }) {
  const { unalteredLift, programDay, week, day, shortcode } = slot
  // A copy, so the lift in the store isn't touched. It carries the exercise that fills the slot
  // now, which can differ from the programmed one.
  const exercise = { ...unalteredLift.exercise, blockPreferenceExerciseShortcode: shortcode }
  // The index is looked up with unalteredLift because indexOf compares by identity: that object
  // comes out of this very mainLifts array, whereas the copy made above would give -1.
  const { navigateToExerciseSwap } = useExerciseNav({
    lift: { ...unalteredLift, exercise },
    exerciseDetails: useExerciseSettings(shortcode),
    index: programDay.mainLifts?.indexOf(unalteredLift),
    currentWeek: week,
    currentDay: day,
    blockType: programDay.blockType,
    cycleID: programDay.cycleID,
  })
  return (
    <Button variant="primary" size="small" onPress={() => navigateToExerciseSwap('PreferenceOnly')}>
      Swap
    </Button>
  )
}

const styles = StyleSheet.create({ bar: { marginBottom: spacing.m, marginRight: -spacing.m } })
