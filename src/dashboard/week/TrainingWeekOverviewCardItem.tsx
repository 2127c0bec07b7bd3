/*
 * Draws one day of a week as a touchable row: an icon, the day's text and its status in words, at
 * times under a date. What depends on the status is mostly looked up in tables: `looks` for
 * colours, `checks` for the check box, `statusWords` for the wording. The row settles only whether
 * it can be pressed; where a press leads is left to `onPress`.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { isWeekLocked } from '#/engine/days/dayStatus'
import { formatLongDay, parseWeekStart } from '#/model/dates'
import type { ProgramWeek, TrainingDayStatus } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3, LabelMediumText } from '#/theme/Text'
import { getDayText, weekDays } from '#/training/calendar/dayTexts'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { MATERIAL_CHECK_BOX_CONTAINER_SIZE } from '#/ui/checks/checkBoxSizes'
import { MaterialCheckBox, type MaterialCheckBoxStatus } from '#/ui/checks/MaterialCheckBox'
import { isMeetDay } from './chooseDayPress'

interface DayItemProps {
  status: TrainingDayStatus
  /** From 0. */
  index: number
  activeWeek: ProgramWeek
  onPress: () => void
}

/** A day in the list of its week. */
export function TrainingWeekOverviewCardItem({ status, index, activeWeek, onPress }: DayItemProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Without a border colour of its own a day takes its fill. The border is then not seen, but its
  // width remains, so the rows keep the same measure.
  const { fill, border = fill, title, text } = looks[status]
  // A locked week does not count here. Its days lose the chevron but still take presses, since
  // chooseDayPress has answers for them that explain what is in the way.
  const canOpen = status !== 'disabled' && status !== 'off'
  // A week may run past seven days, so the weekday's name wraps around: index 8 takes the name at
  // 1. The text can be empty, which is why it is tested before it is drawn and filtered out of the
  // accessibility label.
  const dayText = getDayText({
    isMeetDay: isMeetDay(status, activeWeek),
    index,
    day: status,
    isFinalPhase: isFinalPhase(activeWeek.blockType),
    dayName: weekDays[index % 7]!,
  })
  // A day number, or null when there is no usable date. Adding the index gives the number of this
  // day.
  const start = parseWeekStart(activeWeek.expectedDate)
  // Dates divide a long week: of 14 days, the one at index 7 gets a heading, while index 0 gets
  // none. A competition day has its date wherever it falls. The null test must come first, as
  // `start + index` below relies on it.
  const hasDate = start !== null && (status === 'comp' || (index > 0 && index % 7 === 0))
  return (
    <>
      {hasDate && (
        <LabelMediumText role="heading" semanticColor="onSurfaceVariant">
          {formatLongDay(start + index)}
        </LabelMediumText>
      )}
      <MaterialTouchable
        disabled={!canOpen}
        accessibilityLabel={[dayText, statusWords[status]].filter(Boolean).join(', ')}
        rippleColor={rgba(colors[title], 0.12)}
        onPress={onPress}
        style={[
          styles.day,
          { backgroundColor: colors[fill], borderColor: colors[border], borderRadius: cornerRadius.L },
        ]}
      >
        <ItemIcon status={status} />
        <View style={styles.texts}>
          {dayText && <BodyText1 semanticColor={title}>{dayText}</BodyText1>}
          <BodyText3 semanticColor={text}>{statusWords[status]}</BodyText3>
        </View>
        {canOpen && !isWeekLocked(activeWeek) && <SvgIcon type="chevron-right" semanticColor={title} />}
      </MaterialTouchable>
    </>
  )
}

/**
 * Partial on purpose of the lookup: RAS, off and comp have no entry and show no icon, and active
 * gets a spinner in place of a check box.
 */
const checks: Partial<
  Record<TrainingDayStatus, { status: MaterialCheckBoxStatus; iconColor: SemanticColor }>
> = {
  pending: { status: 'indeterminate', iconColor: 'onPrimary' },
  taper: { status: 'indeterminate', iconColor: 'onPrimary' },
  complete: { status: 'checked', iconColor: 'onPrimary' },
  skipped: { status: 'skip', iconColor: 'onSurface' },
  disabled: { status: 'unchecked', iconColor: 'surface' },
}

/** What the status says in words stands beside it. */
function ItemIcon({ status }: { status: TrainingDayStatus }) {
  const { colors } = useAppTheme()
  // When undefined, the View around it is still drawn at its fixed size, so the texts of all rows
  // begin at the same place.
  const check = checks[status]
  return (
    <View aria-hidden style={styles.icon}>
      {check && (
        <MaterialCheckBox
          {...check}
          disabled
          backgroundColor={status === 'skipped' ? 'transparent' : 'primary'}
        />
      )}
      {status === 'active' && <ActivityIndicator color={colors.inverseOnSurface} />}
    </View>
  )
}

/**
 * Read twice for each row, as the visible line and as the end of the accessibility label. Being a
 * full record, it will not compile if a new status is left out, and the same holds for `looks`.
 */
const statusWords: Record<TrainingDayStatus, string> = {
  pending: 'Available',
  active: 'Active',
  complete: 'Completed',
  skipped: 'Skipped',
  disabled: 'Disabled',
  RAS: 'Recovery',
  taper: 'Taper',
  off: 'Off',
  comp: 'Comp',
}

interface DayLook {
  fill: SemanticColor
  border?: SemanticColor
  title: SemanticColor
  text: SemanticColor
}

const quiet: DayLook = { fill: 'surfaceContainer', title: 'onSurface', text: 'onSurfaceVariant' }

/**
 * `disabled` spreads `quiet` first and then replaces its fill. The other way round, the spread
 * would put the quiet fill back.
 */
const looks: Record<TrainingDayStatus, DayLook> = {
  pending: quiet,
  taper: quiet,
  RAS: quiet,
  off: quiet,
  comp: quiet,
  complete: { fill: 'primaryFixed', title: 'onPrimaryFixed', text: 'onPrimaryFixed' },
  skipped: { fill: 'surfaceContainerLowester', title: 'onSurface', text: 'onSurface' },
  disabled: { ...quiet, fill: 'surfaceContainerHighest', border: 'surfaceContainer' },
  active: { fill: 'inverseSurface', title: 'inverseOnSurface', text: 'inverseOnSurface' },
}

/**
 * The icon's box has the size of a check box container, so a row without a check box is not
 * narrower on the left.
 */
const styles = StyleSheet.create({
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 56,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.s,
    borderWidth: 1,
  },
  icon: {
    width: MATERIAL_CHECK_BOX_CONTAINER_SIZE,
    height: MATERIAL_CHECK_BOX_CONTAINER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
})
