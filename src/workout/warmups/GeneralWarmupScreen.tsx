/*
 * Picks a warm-up routine from the open day's main lifts and the program's deadlift style, then
 * lists its drills with checks. The selectors feed useRoutine, whose key looks up the drills, and
 * useWarmupsState holds which are done. Going on to the readiness questions doesn't depend on the
 * checks.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useTypedSelector } from '#/state/store'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import type { TrainingRoutes } from '#/navigation/routes'
import { selectOpenDay } from '#/program/day/openDay'
import { selectProgram } from '#/program/documents/programDocuments'
import { Button } from '#/ui/buttons/Button'
import { pictures } from '#/ui/pictures'
import { MaterialDivider } from '#/ui/settings/MaterialDivider'
import { ContentSheetFlatList } from '../frame/ContentSheetFlatList'
import { DashboardContainer } from '../frame/DashboardContainer'
import { WorkoutStepHeader } from '../frame/WorkoutStepHeader'
import { GeneralWarmupRow } from './GeneralWarmupRow'
import { findWarmupRoutine, generalWarmupRoutines } from './generalWarmupRoutines'
import { useWarmupsState } from '#/programming/warmups/useWarmupsState'

const tooltip = {
  title: 'General Warmup',
  body: 'Perform these muscle-activating warmups to prepare you for the session ahead. Performing these before you answer your readiness questions allows you to check in with your body and give more accurate answers.',
}

/** Drills for the day's lifts, before the questions about how the body feels. */
export default function GeneralWarmupScreen({
  navigation,
}: NativeStackScreenProps<TrainingRoutes, 'GeneralWarmupScreen'>) {
  // The routine can change while the screen is open: it is 'SBD', with six drills, until the
  // program's details are there, and may then become one of five.
  const drills = generalWarmupRoutines[useRoutine()]
  // Completion is looked up by a drill's position, not its shortcode, so a check belongs to a
  // place in the list.
  const { warmupCompletion, onWarmupCompletePress } = useWarmupsState({ count: drills.length })
  // Used by both the header's next step and the Continue button, so the two can't lead to
  // different screens.
  const goOn = () => navigation.navigate('ReadinessCheckinScreen')

  return (
    <DashboardContainer
      title="General Warmup"
      titleTooltip={tooltip}
      gradientImage={pictures.workoutGradient}
      header={<WorkoutStepHeader onNext={goOn} />}
    >
      <ContentSheetFlatList
        data={drills}
        keyExtractor={({ exerciseShortcode }) => exerciseShortcode}
        renderItem={({ item, index }) => (
          <GeneralWarmupRow
            item={item}
            isChecked={!!warmupCompletion[index]}
            onPress={() => onWarmupCompletePress(index)}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={
          <>
            <Button variant="primary" size="large" rightIcon="arrow-right" onPress={goOn}>
              Continue
            </Button>
            <BottomTabBarAvoidingFooter />
          </>
        }
      />
    </DashboardContainer>
  )
}

/**
 * Defined outside the screen to stay the same component across draws; one created inside would be
 * mounted anew each time.
 */
const Separator = () => <MaterialDivider bold />

function useRoutine() {
  // Undefined if no day is open; the empty list made from it below leads to 'SBD'.
  const lifts = useTypedSelector(state => selectOpenDay(state)?.mainLifts)
  const details = useTypedSelector(state => selectProgram(state).programDetails)
  // A lift with neither movement nor category becomes '', which matches no rule but still counts
  // as a lift: a day with only that one gets 'S', not 'SBD'.
  const movements = (lifts ?? []).map(({ exercise }) => exercise.movement ?? exercise.category ?? '')
  // Undefined details are passed on as undefined, meaning not loaded. Loaded details without a
  // style give null, which is treated as not conventional.
  return findWarmupRoutine(movements, details && (details.userLiftingData?.deadlift.style ?? null))
}
