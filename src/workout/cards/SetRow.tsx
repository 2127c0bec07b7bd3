import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { openScreen } from '#/navigation/openScreen'
import type { PerformanceRouteParams } from '#/navigation/routes'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'
import { fadeIn } from '#/ui/fadeIn'
import { SetBadge, type SetBadgeProps } from './SetBadge'

interface SetRowProps extends Omit<SetBadgeProps, 'children'> {
  /** The set's number or kind, in a circle. */
  badge: string
  /** What the set asks for, in words. */
  label: string
  /** What the lifter did. */
  logged: string | undefined
  /** The set to do next. */
  isActive?: boolean
  /** Without them the set can't be logged. */
  logParams: PerformanceRouteParams | undefined
  /** Stands at the end of the row. */
  end: ReactNode
  children: ReactNode
}

/** A set. A press on its row logs it. */
export function SetRow({
  badge,
  label,
  logged,
  isActive = false,
  logParams,
  end,
  children,
  ...badgeLook
}: SetRowProps) {
  const { colors, cornerRadius } = useAppTheme()
  const texts = [`Set ${badge}`, label, ...(logged ? [logged, 'done'] : [])]
  return (
    <Animated.View style={fadeIn}>
      <Pressable
        role="button"
        accessibilityLabel={texts.join(', ')}
        disabled={!logParams}
        onPress={() => logParams && openScreen('PerformanceScreen', logParams)}
        style={[
          styles.row,
          { borderRadius: cornerRadius.M },
          isActive && { backgroundColor: rgba(colors.primary, 0.12) },
        ]}
      >
        <SetBadge {...badgeLook}>{badge}</SetBadge>
        <View style={styles.main}>{children}</View>
        {end}
      </Pressable>
    </Animated.View>
  )
}

interface PerformanceProps {
  logged: string | undefined
  isActiveSet?: boolean
}

/** What was done, or an arrow that leads to logging it. */
export const Performance = ({ logged, isActiveSet = false }: PerformanceProps) =>
  logged ? (
    <BodyText3 textAlign="right" style={styles.logged}>
      {logged}
    </BodyText3>
  ) : (
    <SvgIcon type="chevron-right" size={20} semanticColor={isActiveSet ? 'primary' : 'onSurfaceVariant'} />
  )

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 44,
    // The tint reaches beyond the circle, which stands in line with the other rows.
    marginHorizontal: -spacing.s,
    paddingHorizontal: spacing.s,
  },
  main: { flexGrow: 1, flexShrink: 1 },
  logged: { flexShrink: 1 },
})
