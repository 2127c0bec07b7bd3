/*
 * Lays out the training page from the selected week in the active week context: title and menu,
 * week strip, then one card per training day. Selecting another week in the strip changes that
 * context, and the sessions below follow. The display provider spans only the upper part, where
 * the menu needs it; the sessions stand outside. Without a selected week, the title bar and the
 * strip remain and the cards are left out.
 */
import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { isFinalPhase } from '#/model/weekCode'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { HeaderText4, Text } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { Train2DayCard } from '../dayCard/Train2DayCard'
import { BackToTodayButton } from './BackToTodayButton'
import { CompleteButton } from './CompleteButton'
import { GenerateWeekExercisesButton } from './GenerateWeekExercisesButton'
import { MoreButtonWithContextMenu } from './MoreButtonWithContextMenu'
import { WeekDisplayProvider } from './WeekDisplayProvider'
import { WeekSelector } from './WeekSelector'
import { WeekTitle } from './WeekTitle'

/** The program, one week at a time. */
export default function Train2Screen() {
  const { colors } = useAppTheme()
  // Added to the page's own top padding, so that the title starts below the status bar while the
  // content can still scroll beneath it.
  const topInset = useTypedSelector(state => state.safeAreaInsets.top)
  // Its `startingWeek` is part of each card's key. Going from week 5 to week 6 turns `5_0` into
  // `6_0`, so the cards are mounted anew and keep no local state from the other week.
  const { activeWeek } = useActiveWeekContext()
  // Decides where `CompleteButton` goes: below the days in the final phase, above them in other
  // weeks.
  const isInFinalPhase = isFinalPhase(activeWeek?.blockType)
  const page = useRef<ScrollView>(null)
  // A press on the tab that is already open scrolls this page to its top.
  useScrollToTop(page)
  return (
    <ScrollView
      ref={page}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: colors.bgSecondary }}
      contentContainerStyle={[styles.page, { paddingTop: topInset + spacing.m }]}
    >
      <WeekDisplayProvider>
        <Row paddingHorizontal="m" style={styles.titleBar}>
          <Text role="heading" variant="ScreenTitle">
            Training
          </Text>
          <Row style={styles.actions}>
            <BackToTodayButton />
            <MoreButtonWithContextMenu />
          </Row>
        </Row>
        <View style={styles.weeks}>
          <WeekTitle />
          <WeekSelector />
        </View>
      </WeekDisplayProvider>
      <View style={styles.sessions}>
        <Row justifyContent="space-between" style={styles.sessionsTitle}>
          <HeaderText4 role="heading">Sessions</HeaderText4>
          <GenerateWeekExercisesButton />
        </Row>
        {activeWeek && (
          <>
            {!isInFinalPhase && <CompleteButton activeWeek={activeWeek} />}
            <View>
              {activeWeek.trainingDayStatus.map((status, index) => (
                <Train2DayCard
                  key={`${activeWeek.startingWeek}_${index}`}
                  {...{ status, index, activeWeek }}
                />
              ))}
            </View>
            {isInFinalPhase && <CompleteButton activeWeek={activeWeek} />}
          </>
        )}
      </View>
      <BottomTabBarAvoidingFooter extraOffset="xl" />
    </ScrollView>
  )
}

/**
 * `sessionsTitle` has a least height because the Edit button can be absent; the row then doesn't
 * collapse to the heading. The automatic margin in `actions` keeps the buttons at the right edge,
 * also when they wrap to a second line.
 */
const styles = StyleSheet.create({
  page: { gap: spacing.m },
  titleBar: { flexWrap: 'wrap' },
  actions: { marginLeft: 'auto' },
  weeks: { gap: spacing.xs },
  sessionsTitle: { minHeight: 37 },
  sessions: { gap: spacing.m, paddingHorizontal: spacing.m },
})
