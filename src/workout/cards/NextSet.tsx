/*
 * Draws one set as a large panel that can be pressed. The big texts come from describeNextSet,
 * which reads them from logParams, while the badge and the smaller line below take what the caller
 * passes. What happens on a press is also the caller's: the remaining props go to the Pressable as
 * they are.
 */
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, Text } from '#/theme/Text'
import { SetBadge } from './SetBadge'
import type { SetRowProps } from './SetRow'
import { describeNextSet } from './setTexts'

/**
 * A row may lack logParams, but here they are required, because load, reps and effort are derived
 * from them.
 */
type NextSetProps = Omit<SetRowProps, 'isNext' | 'logParams'> &
  Omit<PressableProps, 'style' | 'children'> & { logParams: PerformanceRouteParams }

/** Already several times the size of other text. */
const LARGE = { maxFontSizeMultiplier: 1.2 }

/** The set to do now: its load and reps can be read from a metre away. */
export function NextSet({
  badge,
  badgeColors,
  title,
  detail,
  plan,
  logged,
  logParams,
  ...press
}: NextSetProps) {
  const { colors, cornerRadius } = useAppTheme()
  const { load, unit, reps, repsName, effort } = describeNextSet(logParams)
  // A detail from the caller replaces the effort, even an empty one, since ?? gives way to null
  // and undefined alone. Empty parts are then dropped, so no bullet stands without a text on both
  // sides.
  const details = [detail ?? effort, plan].filter(Boolean).join(' • ')
  // The large line has three forms. A load of 100 with 5 reps reads "100", its unit and "× 5".
  // Reps without a load stand alone, followed by their name. With neither, the title takes their
  // place in the smaller Header1. The !! turns an empty value into false, because a bare 0 or text
  // directly in a View makes React Native throw.
  return (
    <Pressable
      {...press}
      style={[styles.panel, { borderRadius: cornerRadius.L, backgroundColor: rgba(colors.primary, 0.12) }]}
    >
      <View style={styles.content}>
        <View style={styles.line}>
          {!!load && (
            <View style={styles.load}>
              <Text variant="Display" {...LARGE}>
                {load}
              </Text>
              {!!unit && (
                <Text variant="MacroNutrientUnit" {...LARGE} style={styles.unit}>
                  {unit}
                </Text>
              )}
            </View>
          )}
          <Text variant={load || reps ? 'Display' : 'Header1'} {...LARGE}>
            {load ? reps && `× ${reps}` : reps || title}
          </Text>
          {!load && !!repsName && (
            <Text variant="MacroNutrientUnit" {...LARGE}>
              {repsName}
            </Text>
          )}
        </View>
        <View style={styles.detail}>
          <SetBadge colors={badgeColors ?? ['primary', 'onPrimary']}>{badge}</SetBadge>
          <BodyText1 style={styles.detailText}>{details}</BodyText1>
        </View>
      </View>
      <SvgIcon type="chevron-right" semanticColor="primary" />
    </Pressable>
  )
}

/**
 * The line wraps, so reps that find no room beside a long load move below it.
 */
const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', padding: spacing.sm },
  content: { flex: 1, gap: spacing.xs },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.sm },
  load: { flexDirection: 'row', flexShrink: 1, alignItems: 'baseline', gap: spacing.xs },
  unit: { flexShrink: 1 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  detailText: { flex: 1 },
})
