/*
 * Lays out the home: a header over a scrolling column of cards that can be pulled to refresh. The
 * header is drawn first and reports its height, and the column waits for it, since its top padding
 * and the place of the refresh spinner depend on it. The cards for the meet, readiness and
 * macrocycle come first; the others wait until the saved state is restored.
 */
import { useDeferredValue, useState } from 'react'
import { RefreshControl, StyleSheet, View } from 'react-native'
import { MeetLifts } from '#/checkin/meet/MeetLifts'
import { MONTHS } from '#/model/dates'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { getProgramWeeks } from '#/program/documents/listeners'
import { useMidnight, useToday } from '#/program/week/programContext'
import { useAppDispatch, useIsRestored } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText4, Text } from '#/theme/Text'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { DaysOutCard } from './DaysOutCard'
import { MacrocycleGraph } from './MacrocycleGraph'
import { BodyweightCard } from './nutrition/BodyweightCard'
import { CaloriesCard } from './nutrition/CaloriesCard'
import { ReadinessCard } from './readiness/ReadinessCard'
import { useInitWarmups } from './useInitWarmups'
import { V4Dialog } from './V4Dialog'
import { TrainingWeekOverview } from './week/TrainingWeekOverview'

/** How long until the meet, how ready, and where in the program: without scrolling. The rest is drawn after it. */
export default function HomeScreen() {
  useInitWarmups()
  // 0 means not measured yet, and the column isn't drawn until then. A reported height of 0 is
  // ignored, so a known height isn't lost and the cards stay mounted.
  const [headerHeight, setHeaderHeight] = useState(0)
  const { isRefreshing, refresh } = useRefresh()
  // What is saved fills the first cards: drawing the rest before would hold it up.
  const isRestDrawn = useDeferredValue(useIsRestored(), false)
  // Even if the state is restored before the first render, `isRestDrawn` begins as false and turns
  // true in a later render of lower priority, so the first cards don't wait for the rest.
  return (
    <MainContainer>
      <Header
        isBlurred
        titleAlign="left"
        title={<Title />}
        onLayout={({ nativeEvent }) => {
          // In a browser a tab in the background has no height.
          if (nativeEvent.layout.height) setHeaderHeight(nativeEvent.layout.height)
        }}
      />
      {headerHeight > 0 && (
        <MaterialScrollContainer
          gap="m"
          suppressSpacerAtBottom
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingTop: headerHeight, paddingBottom: 0 }}
          refreshControl={
            <RefreshControl refreshing={isRefreshing} onRefresh={refresh} progressViewOffset={headerHeight} />
          }
        >
          <View style={styles.pair}>
            <DaysOutCard />
            <ReadinessCard />
          </View>
          <MacrocycleGraph />
          {isRestDrawn && (
            <>
              <TrainingWeekOverview />
              <HeaderText4 role="heading">Nutrition</HeaderText4>
              <BodyweightCard />
              <CaloriesCard />
              <MeetLifts />
            </>
          )}
          <BottomTabBarAvoidingFooter extraOffset="m" />
        </MaterialScrollContainer>
      )}
      <V4Dialog />
    </MainContainer>
  )
}

function Title() {
  // `getMonth` counts from 0, which makes it the index into `MONTHS`: 2 for March.
  const today = new Date(useMidnight(useToday()))
  return (
    <View>
      <Text role="heading" variant="ScreenTitle">
        Dashboard
      </Text>
      <BodyText3 semanticColor="onSurfaceVariant">
        {MONTHS[today.getMonth()]} {today.getDate()}
      </BodyText3>
    </View>
  )
}

/**
 * Runs a pull to refresh. The flag goes up before `getProgramWeeks` is dispatched and comes down
 * after it is done, which keeps the spinner turning in between.
 */
function useRefresh() {
  const dispatch = useAppDispatch()
  const [isRefreshing, setRefreshing] = useState(false)
  const refresh = async () => {
    setRefreshing(true)
    await dispatch(getProgramWeeks())
    setRefreshing(false)
  }
  return { isRefreshing, refresh }
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: spacing.m } })
