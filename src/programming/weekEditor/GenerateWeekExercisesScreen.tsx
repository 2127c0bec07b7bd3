/*
 * Puts the week editor together: a header with its buttons, a title with the week's number, and
 * the list. Header and list talk to each other only through the providers around them, which hold
 * the mode, the loaded week and the unsaved order. Both must stay inside, because the hooks for
 * mode and order throw without their provider.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { StyleSheet, View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { WeeklyInfoProvider } from '#/program/week/WeekExercisesProviders'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText1, SubtitleText } from '#/theme/Text'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { DraggableExerciseList } from './DraggableExerciseList'
import { HeaderLeftComponent, HeaderRightComponent } from './HeaderButtons'
import { ModeProvider, UpdatedDayDataProvider } from './WeekEditorProviders'

/** Arranges the exercises of a week, and with them those of its block. */
export default function GenerateWeekExercisesScreen({
  route,
}: NativeStackScreenProps<MainRoutes, 'GenerateWeekExercisesScreen'>) {
  const { colors } = useAppTheme()
  // Header and title share the ground colour of the page. Both stand outside the list's scroll
  // view, so they stay where they are while the exercises scroll.
  const ground = { backgroundColor: colors.bgPrimary }
  return (
    <ModeProvider>
      <MainContainer>
        <WeeklyInfoProvider>
          <UpdatedDayDataProvider>
            <Header
              leftComponent={<HeaderLeftComponent />}
              rightComponent={<HeaderRightComponent />}
              style={[styles.header, ground]}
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

/**
 * The content takes the height that the header leaves, and the list inside it takes what the title
 * leaves. Without that bound the scroll view would have no fixed room to scroll in.
 */
const styles = StyleSheet.create({
  // On a small phone its buttons are higher than the bar.
  header: { zIndex: 1 },
  content: { flex: 1 },
  title: { padding: spacing.m, paddingBottom: 2 * spacing.m },
})
