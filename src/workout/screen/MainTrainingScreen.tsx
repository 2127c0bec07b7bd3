/*
 * Lays out the training screen: a header with the timer and readiness buttons above the cards of
 * the active day. The day and its entries come from one hook, and a spinner stands in until both
 * are there. A preview shows the same cards but leaves out the readiness button and the footer, so
 * the session can't be started, ended or cancelled from it.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import Animated, { Easing, LinearTransition } from 'react-native-reanimated'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import type { TrainingRoutes } from '#/navigation/routes'
import { useAllLiftingData } from '#/program/day/allLiftingData'
import { dayNumberOf } from '#/program/day/openDay'
import { useHistoryReading } from '#/program/documents/readHistory'
import { useKeepAwake } from '#/state/platform/keepAwake'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { Header } from '#/ui/headers/Header'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { Row } from '#/ui/layout/Row'
import { pictures } from '#/ui/pictures'
import { DashboardContainer } from '../frame/DashboardContainer'
import { ReadinessButton } from '../readiness/ReadinessButton'
import { TimerButton } from '../timer/TimerButton'
import { MainWorkoutFooter } from './MainWorkoutFooter'
import { WorkoutCards } from './WorkoutCards'

/** Makes room for the countdown. */
const slide = LinearTransition.duration(350).easing(Easing.inOut(Easing.ease))

/** The screen that a lifter trains on. */
export default function MainTrainingScreen() {
  useKeepAwake()
  // The route may be opened without parameters, which counts as a real session and not a preview.
  const { preview = false } = useRoute<RouteProp<TrainingRoutes, 'MainTrainingScreen'>>().params ?? {}
  useHistoryReading(!preview) // the review ranks the session among all others
  // Entries and day are used together: the cards take their week and day number from the same
  // active day that the lifts belong to.
  const { allLiftingData, activeDay: day } = useAllLiftingData()
  // The footer is passed as a child of the cards, so it scrolls with them and comes after the last
  // one. The readiness button carries the layout transition because it stands beside the timer
  // button and has to move when that one changes its width.
  return (
    <DashboardContainer
      title="Training"
      gradientImage={pictures.workoutGradient}
      header={
        <Header
          leftComponent={<BackButtonWithText semanticTextColor="white">Prev</BackButtonWithText>}
          rightComponent={
            <Row>
              <TimerButton />
              {!preview && (
                <Animated.View layout={slide}>
                  <ReadinessButton />
                </Animated.View>
              )}
            </Row>
          }
        />
      }
    >
      {allLiftingData && day ? (
        <WorkoutCards entries={allLiftingData} currentWeek={day.week} currentDay={dayNumberOf(day)}>
          {!preview && (
            <>
              <MainWorkoutFooter status={day.status} />
              <BottomTabBarAvoidingFooter />
            </>
          )}
        </WorkoutCards>
      ) : (
        <MaterialActivityIndicator />
      )}
    </DashboardContainer>
  )
}
