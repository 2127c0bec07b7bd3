/*
 * Puts the check-in's pages in order and holds what they share. One `control` carries the answers
 * through the question pages, so going back and forth loses none of them. The flow ends in one of
 * two ways: with the pages for a change of block, if there are any, or with the choice between
 * completing the week and modifying the program. Both endings get the same `completeWeek`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { isBridgeWeek, isPreparatoryWeek } from '#/model/weekCode'
import type { MainRoutes } from '#/navigation/routes'
import { selectProgramData } from '#/program/documents/programDocuments'
import { SystemRecommendedDataProvider, WeeklyInfoProvider } from '#/program/week/WeekExercisesProviders'
import { useReviews } from '#/state/reviews'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { useBlockChangePages } from '../block/next/useBlockChangePages'
import { StepFlow } from '../steps/StepFlow'
import { storeAnswers, useCheckinAnswers } from './checkinAnswers'
import { EndOfWeekContent } from './EndOfWeekContent'
import { firstModifier } from './modifierScreens'
import { ModifyProgramContent } from './ModifyProgramContent'
import { PeakingDialog } from './PeakingDialog'
import {
  ProgramVolumeBenchContent,
  ProgramVolumeDeadliftContent,
  ProgramVolumeSquatContent,
  ProgramVolumeUpperPullContent,
} from './ProgramVolumeContent'
import { submitCheckin } from './submitCheckin'
import { getWeekDates } from './weekDates'
import { WeeklyMindsetCard } from './WeeklyMindsetCard'

/** Ends a week: how it went, what the lifter makes of it, and what they want to change. */
export default function EndOfWeekScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<MainRoutes, 'EndOfWeekScreen'>) {
  // The same `params` also identify the check-in to the answers, to their storing and to the block
  // change.
  const { week, blockType, showReview = false } = params
  const dispatch = useAppDispatch()
  const control = useCheckinAnswers(params)
  const isPowerbuilding = useTypedSelector(state => selectProgramData(state)?.programIndex === 1)
  // The week as the store has it comes first; the one handed over by navigation stands in while
  // the store has none under that key, such as `week5` for week 5.
  const { startingWeek, expectedDate } = useTypedSelector(
    ({ firestore }) => firestore.data.programWeeks?.[`week${week}`] ?? params.activeWeek,
  )
  useReviews({ shouldShow: showReview, currentWeek: week })

  // The answers go into the store first, because `submitCheckin` is given none. Its promise is
  // returned so that the button that waits for it stays busy until the submission is done.
  function completeWeek() {
    dispatch(storeAnswers(params))
    return dispatch(submitCheckin())
  }
  // Opens the modification screens at the first one that was chosen; without a choice nothing
  // happens.
  function openModifications() {
    const screen = firstModifier(control.answers.programModifiers)
    if (screen) navigation.navigate('ModifyYourProgramStack', { screen })
  }
  // Null or undefined means that no block change is due, and the page for modifications takes the
  // last place. Pages left out by a condition aren't counted by the flow: with that last page and
  // without the one for upper pulls there are six, and the bar starts at 1/6, about 17%.
  const blockChangePages = useBlockChangePages(params, completeWeek)
  return (
    <SystemRecommendedDataProvider>
      <WeeklyInfoProvider>
        <MainContainer>
          <StepFlow onClose={navigation.goBack}>
            <EndOfWeekContent currentWeek={startingWeek} {...getWeekDates(expectedDate)} />
            <WeeklyMindsetCard control={control} />
            <ProgramVolumeSquatContent control={control} />
            <ProgramVolumeBenchContent control={control} />
            <ProgramVolumeDeadliftContent control={control} />
            {isPowerbuilding && !isBridgeWeek(blockType) && !isPreparatoryWeek(blockType) && (
              <ProgramVolumeUpperPullContent control={control} />
            )}
            {blockChangePages ?? (
              <ModifyProgramContent
                control={control}
                isTrainingDaysDisabled={blockType[0] === 'P'}
                onCompleteWeek={completeWeek}
                onModifyProgram={openModifications}
              />
            )}
          </StepFlow>
          <PeakingDialog week={week} />
          <Footer />
        </MainContainer>
      </WeeklyInfoProvider>
    </SystemRecommendedDataProvider>
  )
}
