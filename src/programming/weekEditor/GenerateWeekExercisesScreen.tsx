import { useNavigation, usePreventRemove } from '@react-navigation/native'
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { WeeklyInfoProvider } from '#/program/week/WeekExercisesProviders'
import { showAlert } from '#/state/platform/alert'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText1, SubtitleText } from '#/theme/Text'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { DraggableExerciseList } from './DraggableExerciseList'
import { HeaderLeftComponent, HeaderRightComponent } from './HeaderButtons'
import { ModeProvider, UpdatedDayDataProvider, useUpdatedDayDataContext } from './WeekEditorProviders'

/** Arranges the exercises of a week, and with them those of its block. */
export default function GenerateWeekExercisesScreen({
  route,
}: NativeStackScreenProps<MainRoutes, 'GenerateWeekExercisesScreen'>) {
  const { colors } = useAppTheme()
  const ground = { backgroundColor: colors.bgPrimary }
  return (
    <ModeProvider>
      <MainContainer>
        <WeeklyInfoProvider>
          <UpdatedDayDataProvider>
            <QuestionBeforeLeaving />
            <Header
              leftComponent={<HeaderLeftComponent />}
              rightComponent={<HeaderRightComponent />}
              style={ground}
            />
            <View style={styles.content}>
              <View style={[styles.title, ground]}>
                <HeaderText1 role="heading">Edit Block</HeaderText1>
                <SubtitleText>{`Week ${route.params.activeWeek.startingWeek}`}</SubtitleText>
              </View>
              <DraggableExerciseList />
            </View>
          </UpdatedDayDataProvider>
        </WeeklyInfoProvider>
      </MainContainer>
    </ModeProvider>
  )
}

function QuestionBeforeLeaving() {
  const navigation = useNavigation()
  const { unsavedDragPositions } = useUpdatedDayDataContext()
  usePreventRemove(unsavedDragPositions.length > 0, ({ data }) => {
    void showAlert(
      'Leave Without Saving?',
      'The other weeks of the block stay as they were, and so does the order of this one.',
      [
        { text: 'Go On Editing', style: 'cancel' },
        { text: 'Leave', style: 'destructive' },
      ],
    ).then(answer => answer === 1 && navigation.dispatch(data.action))
  })
  return null
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  title: { padding: spacing.m, paddingBottom: 2 * spacing.m },
})
