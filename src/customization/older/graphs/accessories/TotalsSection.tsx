import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText2, HeadlineText, Text } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { getTotals, type AccessoryItem } from './accessoryWeek'

/** How often each muscle group comes in the week. */
export function TotalsSection({ items }: { items: readonly AccessoryItem[] }) {
  const { colors } = useAppTheme()
  return (
    <MaterialCard gap="s" backgroundColor="surfaceContainerHighest">
      <HeadlineText role="heading">Totals</HeadlineText>
      <View style={styles.row}>
        <BodyText2 style={styles.name}>Muscle Group</BodyText2>
        <BodyText2 style={styles.figure}>Mvmts</BodyText2>
        <BodyText2 style={styles.figure}>% Total</BodyText2>
      </View>
      {getTotals(items).map(({ code, name, count, share }) => (
        <Fragment key={code}>
          <HorizontalLine />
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
    </MaterialCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  name: { flex: 1 },
  figure: { minWidth: 55, textAlign: 'right', fontVariant: ['tabular-nums'] },
  legend: { width: 30, height: 30, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  code: { fontSize: 14, fontWeight: '600' },
})
