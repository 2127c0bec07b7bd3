import { Pressable, StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3 } from '#/theme/Text'
import { NextSet } from './NextSet'
import { SetBadge, type BadgeColors } from './SetBadge'

export interface SetRowProps {
  /** The set's number or kind, in a circle. */
  badge: string
  badgeColors?: BadgeColors
  title: string
  /** Effort and the like. */
  detail?: string
  /** Stands at the end of the row until the set is logged. */
  plan?: string
  /** What the lifter did. */
  logged?: string
  isNext: boolean
  /** Without them the set can't be logged. */
  logParams?: PerformanceRouteParams
}

/** A set: a quiet line, and large when it is the one to do now. A press logs it. */
export function SetRow(props: SetRowProps) {
  const { badge, badgeColors, title, detail, plan, logged, isNext, logParams } = props
  const label = [`Set ${badge}`, title, detail, logged ?? plan].filter(Boolean).join(', ')
  const press = {
    role: 'button',
    accessibilityLabel: logged ? `${label}, done` : label,
    disabled: !logParams,
    onPress: () => logParams && openScreen('PerformanceScreen', logParams),
  } as const
  if (isNext && logParams)
    // With another exercise the card has another height: the list moves to the set anew.
    return <NextSet key={logParams.exerciseID} {...props} {...press} logParams={logParams} />
  return (
    <Pressable {...press} style={styles.row}>
      <SetBadge colors={badgeColors}>{badge}</SetBadge>
      <View style={styles.texts}>
        <BodyText2 semanticColor={logged ? 'onSurfaceVariant' : 'onSurface'}>{title}</BodyText2>
        {!!detail && <BodyText3 semanticColor="onSurfaceVariant">{detail}</BodyText3>}
      </View>
      {logged ? (
        <BodyText2 semanticColor="primary" textAlign="right" style={styles.end}>
          {logged}
        </BodyText2>
      ) : (
        <>
          {!!plan && (
            <BodyText3 semanticColor="onSurfaceVariant" textAlign="right" style={styles.end}>
              {plan}
            </BodyText3>
          )}
          {logParams && <SvgIcon type="chevron-right" size={20} semanticColor="onSurfaceVariant" />}
        </>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: 48, paddingVertical: 4 },
  texts: { flex: 1, flexBasis: '40%' },
  end: { flexShrink: 1 },
})
