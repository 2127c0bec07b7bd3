/*
 * Shows three swipeable tabs, each with the same fixed list of sample items. The routes are built
 * once from a table of counts, and the chosen index decides which page can be reached and which
 * label is highlighted. Swiping or pressing a tab reports a new index through `onIndexChange`, and
 * the render that follows updates both. One date, set when the view mounts, is shared by the
 * lists.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TabBar, TabView } from 'react-native-tab-view'
import { describeAge } from '#/exercises/history/ages'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3, LabelLargeText, LabelSmallText } from '#/theme/Text'
import { clipped } from '#/ui/layout/clipped'
import { Column } from '#/ui/layout/Column'
import { Row } from '#/ui/layout/Row'
import { outOfReach } from '#/ui/platform/outOfReach'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'

/**
 * The badges' numbers are set here and don't depend on the lists, which have ITEMS rows in each
 * tab. The order of the keys is the order of the tabs, so index 0 is 'all'.
 */
const COUNTS = { all: 8, 'new features': 3, archive: 11 }
/**
 * Built outside the component so that the route objects stay the same between renders; the page
 * compares them by identity to find the one in front.
 */
const ROUTES = Object.entries(COUNTS).map(([key, count]) => ({
  key,
  title: capitalizeFirstLetter(key),
  count,
}))

const ITEMS = 5
const AGE = 3

/**
 * `setDate` accepts zero and negative days and rolls into the month before: on 2 March of a common
 * year it gets -1, which gives 27 February. The time of day is kept.
 */
function threeDaysAgo() {
  const date = new Date()
  date.setDate(date.getDate() - AGE)
  return date
}

/** Three lists, side by side. */
export function NotificationsTabView() {
  const { colors } = useAppTheme()
  const [index, setIndex] = useState(0)
  // The function itself is passed, not its result, so React calls it for the first render only and
  // the date stays the same when the tab changes.
  const [date] = useState(threeDaysAgo)
  return (
    <TabView
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      style={clipped}
      renderScene={({ route }) => (
        <View {...(route !== ROUTES[index] && outOfReach)} style={styles.page}>
          <NotificationList date={date} />
        </View>
      )}
      commonOptions={{
        label: ({ route, focused }) => <TabLabel {...route} isSelected={focused} />,
      }}
      renderTabBar={props => (
        <TabBar
          {...props}
          style={[
            styles.bar,
            { backgroundColor: colors.surface, borderBottomColor: colors.surfaceContainerHighest },
          ]}
          tabStyle={styles.tab}
          indicatorStyle={{ height: 2, backgroundColor: colors.primary }}
        />
      )}
    />
  )
}

/**
 * Gets `title` and `count` from the route that is spread into it, so a new field on the routes
 * arrives here too.
 */
function TabLabel({ title, count, isSelected }: { title: string; count: number; isSelected: boolean }) {
  const { colors } = useAppTheme()
  return (
    <Row gap="xs">
      <LabelLargeText semanticColor={isSelected ? 'primary' : 'onSurfaceVariant'}>{title}</LabelLargeText>
      <View style={[styles.badge, { backgroundColor: colors.surfaceContainer }]}>
        <LabelSmallText semanticColor="onSurfaceVariant">{count}</LabelSmallText>
      </View>
    </Row>
  )
}

/**
 * The position serves as the key, which is enough as the rows never move or change in number.
 */
const NotificationList = ({ date }: { date: Date }) => (
  <ScrollView contentContainerStyle={styles.list}>
    {Array.from({ length: ITEMS }, (_, item) => (
      <Row key={item} gap="m">
        <SvgIcon type="share" size={48} strokeWidth={3} semanticColor="onSurface" />
        <Column gap="xs" style={styles.texts}>
          <BodyText1>Share Tovrin with a friend</BodyText1>
          <BodyText3 semanticColor="onSurfaceVariant">Training is better with a partner.</BodyText3>
          <LabelSmallText semanticColor="primary">{describeAge(date)}</LabelSmallText>
        </Column>
      </Row>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, elevation: 0, shadowOpacity: 0 },
  tab: { paddingHorizontal: 0 }, // or a long title would break on a small phone
  badge: { minWidth: 16, height: 16, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  page: { flex: 1 },
  list: { padding: spacing.m, gap: spacing.m },
  texts: { flex: 1 },
})
