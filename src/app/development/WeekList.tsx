/*
 * Renders the week editor's list outside its usual screen, by giving it the providers and the
 * route that it would have there. The effect asks for the program's weeks and days, and the list
 * appears when the first week reaches the store.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { useEffect } from 'react'
import { getProgramDays, getProgramWeeks } from '#/program/documents/listeners'
import { WeeklyInfoProvider } from '#/program/week/WeekExercisesProviders'
import { ExerciseListSelector } from '#/programming/weekEditor/positions/ExerciseListSelector'
import { HeaderRightComponent } from '#/programming/weekEditor/HeaderButtons'
import { MoreMenuButton } from '#/programming/weekEditor/MoreMenuButton'
import { ModeProvider, UpdatedDayDataProvider } from '#/programming/weekEditor/WeekEditorProviders'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { BodyText1, HeaderText4 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'

/** The program's first week in the week editor's other list. */
export function WeekList() {
  const dispatch = useAppDispatch()
  const activeWeek = useTypedSelector(({ firestore }) => firestore.data.programWeeks?.week1)
  useEffect(() => {
    void dispatch(getProgramWeeks())
    void dispatch(getProgramDays())
  }, [dispatch])
  // This also shows while the weeks are still loading, as both cases leave `week1` undefined.
  if (!activeWeek) return <BodyText1>No program</BodyText1>
  // This page is no screen of a navigator with such parameters, so the route is given by hand:
  // `useRoute` below it finds the week in `params`.
  return (
    <NavigationRouteContext value={{ key: 'week', name: 'week', params: { activeWeek } }}>
      <ModeProvider>
        <WeeklyInfoProvider>
          <UpdatedDayDataProvider>
            <Row justifyContent="space-between">
              <HeaderText4>Week 1</HeaderText4>
              <Row>
                <MoreMenuButton />
                <HeaderRightComponent />
              </Row>
            </Row>
            <ExerciseListSelector />
          </UpdatedDayDataProvider>
        </WeeklyInfoProvider>
      </ModeProvider>
    </NavigationRouteContext>
  )
}
