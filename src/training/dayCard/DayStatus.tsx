/*
 * Turns a day's status into something visible: a tag with a label, or a bare icon where space is
 * short. Each form looks the status up in its own table, and a status that is missing there
 * renders nothing. The tables have different keys, because the micro form works with its own
 * status type.
 */
import { StyleSheet, View } from 'react-native'
import type { UiDayStatus, UiDayStatusMicro } from '#/engine/days/dayStatus'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon, type SvgIconProps } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'

type Icon = Pick<SvgIconProps, 'type' | 'variant'>

/**
 * A running day has a label without an icon.
 */
const tags: Partial<Record<UiDayStatus, { label: string; icon?: Icon }>> = {
  skipped: { label: 'Skipped', icon: { type: 'arrow-right-curved-circle', variant: 'filled' } },
  'in-progress': { label: 'In Progress' },
  complete: { label: 'Complete', icon: { type: 'check' } },
}

/**
 * Half transparent, so the ground of the card shines through the tag.
 */
const COMPLETE_COLOR = 'rgba(107, 212, 96, 0.50)'

/** The tag of a day that is done, skipped or running; others have none. */
export function DayStatus({ status }: { status: UiDayStatus | 'locked' }) {
  const { colors, cornerRadius } = useAppTheme()
  // "locked" isn't a key of the table, so it is sorted out before the lookup.
  const tag = status === 'locked' ? undefined : tags[status]
  if (!tag) return null
  const backgroundColor = status === 'complete' ? COMPLETE_COLOR : colors.inverseTintLighter
  return (
    <View style={[styles.tag, { backgroundColor, borderRadius: cornerRadius.S }]}>
      {tag.icon && <SvgIcon {...tag.icon} size={16} semanticColor="labelPrimary" />}
      <BodyText3 semanticColor="labelPrimary">{tag.label}</BodyText3>
    </View>
  )
}

/**
 * Incomplete and complete share one icon and differ in the variant: the filled one means done.
 */
const microIcons: Partial<Record<UiDayStatusMicro, Icon>> = {
  incomplete: { type: 'check-circle' },
  'in-progress': { type: 'loader' },
  complete: { type: 'check-circle', variant: 'filled' },
  skipped: { type: 'arrow-right-curved-circle', variant: 'filled' },
  disabled: { type: 'cross-circle', variant: 'filled' },
}

/** The status where there is room for an icon only. */
export function DayStatusMicro({
  status,
  color = 'onSurfaceVariant',
}: {
  status: UiDayStatusMicro
  color?: SemanticColor
}) {
  // A status without an entry gives null, and the caller then gets no placeholder in its layout.
  const icon = microIcons[status]
  return icon ? <SvgIcon {...icon} size={14} semanticColor={color} /> : null
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
  },
})
