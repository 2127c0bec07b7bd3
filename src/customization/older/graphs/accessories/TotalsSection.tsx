/*
 * Lists the muscle groups that occur in the week's accessories, with the number of bars and the
 * share of each. The counting is left to `getTotals`, which runs on every render, so the table
 * follows `items` without state of its own.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText2, HeadlineText, Text } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Menu } from '#/ui/menus/Menu'
import { getTotals, type AccessoryItem } from './accessoryWeek'

/** How often each muscle group comes in the week. */
export function TotalsSection({ items }: { items: readonly AccessoryItem[] }) {
  // Day ends have no code and are left out of the sums, so three bars of three groups give 33.3%
  // each. Groups without a bar get no row, and an empty week shows the header alone. Shares are
  // rounded one by one and need not add up to exactly 100.
  const { colors } = useAppTheme()
  return (
    <Menu title={<HeadlineText role="heading">Totals</HeadlineText>} titleContainerStyle={styles.title}>
      <View style={styles.header}>
        <BodyText2 style={styles.name}>Muscle Group</BodyText2>
        <BodyText2 style={styles.figure}>Mvmts</BodyText2>
        <BodyText2 style={styles.figure}>% Total</BodyText2>
      </View>
      {getTotals(items).map(({ code, name, count, share }) => (
        <Fragment key={code}>
          <HorizontalLine style={styles.line} />
          <View style={styles.row}>
            <View style={[styles.legend, { backgroundColor: colors.surfaceContainerLowester }]}>
              <Text allowFontScaling={false} style={styles.code}>
                {code}
              </Text>
            </View>
            <BodyText1 style={styles.name}>{name}</BodyText1>
            <BodyText1 style={styles.figure}>{count}</BodyText1>
            <BodyText1 style={styles.figure}>{share}%</BodyText1>
          </View>
        </Fragment>
      ))}
    </Menu>
  )
}

/**
 * Header and rows share the `figure` style and the same gap. Its minimum width and equally wide
 * digits keep the numbers under their headings, while `name` takes the room that is left.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 0 },
  header: { flexDirection: 'row', gap: spacing.s, paddingTop: spacing.s, paddingBottom: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.s },
  name: { flex: 1 },
  figure: { minWidth: 58, textAlign: 'right', fontVariant: ['tabular-nums'] },
  line: { opacity: 0.25 },
  legend: { width: 30, height: 30, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  code: { fontSize: 14, fontWeight: '600' },
})
