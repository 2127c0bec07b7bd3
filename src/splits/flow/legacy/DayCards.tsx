/*
 * Draws the legacy cards for the number of lifting days and for the weekdays. Both follow one
 * pattern: a bottom sheet gets an anchor that is a ChooseButton while nothing is chosen and a
 * PreferenceCard afterwards, and either one opens the same sheet. The sheet reports the choice
 * through onChange, and the new value coming back in swaps the button for the card. An error
 * stands below, outside the sheet. isMade switches the cards to the colours for the dark ground.
 */
import { StyleSheet, View } from 'react-native'
import { sortTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText2, HeadlineText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { PreferenceCard } from '#/ui/cards/PreferenceCard'
import { FieldError } from '#/ui/inputs/FieldError'
import { LiftingDaysBottomSheet } from '../form/LiftingDaysBottomSheet'
import { SelectWeekdaysBottomSheet } from '../form/SelectWeekdaysBottomSheet'
import { EMPTY_FILL } from './emptyFill'

interface DayCardProps<Value> {
  value: Value
  error?: string
  onChange: (value: Value) => void
  /** The split has a week already, and lies on the dark ground. */
  isMade: boolean
}

/**
 * The count is 0 until it is chosen, so the plain test on value picks between card and button.
 */
export const LiftingDays = ({ value, error, onChange, isMade }: DayCardProps<number>) => (
  <View>
    <LiftingDaysBottomSheet
      daysPerWeek={value}
      onChange={onChange}
      anchor={open =>
        value ? (
          <PreferenceCard
            title="Lifting Days"
            tint="light"
            isBlurred={isMade}
            isEditable={!isMade}
            onTitlePress={open}
          >
            <HeaderText2 semanticColor={isMade ? 'tintSolid' : 'labelPrimary'}>{value}</HeaderText2>
            <DayBars count={value} />
          </PreferenceCard>
        ) : (
          <ChooseButton icon="calendar-dates" onPress={open}>
            Days Per Week
          </ChooseButton>
        )
      }
    />
    <FieldError>{error}</FieldError>
  </View>
)

interface ChooseButtonProps {
  icon: IconName
  onPress: () => void
  children: string
}

/**
 * Stands in for a card that has no value to show yet, for both the day count and the weekdays.
 */
const ChooseButton = ({ icon, onPress, children }: ChooseButtonProps) => (
  <Button
    variant="greytone"
    size="large"
    leftIcon={icon}
    backgroundColor={EMPTY_FILL}
    semanticTextColor="labelPrimary"
    onPress={onPress}
  >
    {children}
  </Button>
)

/**
 * Shows how many days, not which: the bars are filled from the left, so a count of 4 colours
 * indexes 0 to 3 and leaves the last three gray.
 */
function DayBars({ count }: { count: number }) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View style={styles.bars}>
      {WEEK_DAYS.map((day, index) => (
        <View
          key={day}
          style={[
            styles.bar,
            {
              borderRadius: cornerRadius.round,
              backgroundColor: colors[index < count ? 'primary' : 'gray4'],
            },
          ]}
        />
      ))}
    </View>
  )
}

/**
 * The number of days to pick, needed by the sheet and for the count on the card.
 */
interface PreferredWeekdaysProps extends DayCardProps<TrainingDays> {
  daysPerWeek: number
}

/**
 * Unlike the lifting days, the weekdays stay editable when the split is made, so isMade changes
 * just the look here.
 */
export function PreferredWeekdays({ value, error, onChange, isMade, daysPerWeek }: PreferredWeekdaysProps) {
  // The length serves as the count of chosen days: 0 shows the button, and 3 with daysPerWeek 4
  // reads '3/4 Days selected'.
  const selected = sortTrainingDays(value).length
  const color = isMade ? 'tintSolid' : 'labelPrimary'
  return (
    <View>
      <SelectWeekdaysBottomSheet
        daysPerWeek={daysPerWeek}
        trainingDays={value}
        onChange={onChange}
        anchor={open =>
          selected ? (
            <PreferenceCard title="Preferred Weekdays" tint="light" isBlurred={isMade} onTitlePress={open}>
              <WeekdayCircles trainingDays={value} isMade={isMade} />
              <View style={styles.count}>
                <SvgIcon type="check" size={16} semanticColor={color} />
                <BodyText3 semanticColor={color}>
                  {selected}/{daysPerWeek} Days selected
                </BodyText3>
              </View>
            </PreferenceCard>
          ) : (
            <ChooseButton icon="elements" onPress={open}>
              Select Weekdays
            </ChooseButton>
          )
        }
      />
      <FieldError>{error}</FieldError>
    </View>
  )
}

/**
 * Screen readers get the row as one image labelled with the chosen days' names. The single letters
 * would not do, as T stands for both Tuesday and Thursday and S for both days of the weekend.
 */
function WeekdayCircles({ trainingDays, isMade }: { trainingDays: TrainingDays; isMade: boolean }) {
  const { colors } = useAppTheme()
  // Used for the label alone; the circles look up trainingDays by day, so the unchosen ones are
  // drawn too.
  const selected = sortTrainingDays(trainingDays).map(([day]) => day)
  return (
    <View accessible role="img" aria-label={selected.join(', ')} style={styles.week}>
      {WEEK_DAYS.map(day => (
        <View
          key={day}
          style={[
            styles.day,
            { backgroundColor: colors[trainingDays[day] ? 'primary' : 'inverseTintMedium'] },
          ]}
        >
          <HeadlineText
            maxFontSizeMultiplier={1.2}
            semanticColor={trainingDays[day] ? 'onPrimary' : isMade ? 'tintSolid' : 'labelPrimary'}
          >
            {day[0]!.toUpperCase()}
          </HeadlineText>
        </View>
      ))}
    </View>
  )
}

/**
 * The widest a circle gets. The seven share the row evenly and shrink below this on a narrow
 * screen, while the aspect ratio keeps them as high as they are wide.
 */
const DAY_SIZE = 44

/**
 * A radius equal to the full width is more than the half a circle needs, so the days stay round at
 * whatever size they shrink to.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: spacing.xs },
  bar: { flex: 1, height: 8 },
  week: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xxs },
  day: {
    flexGrow: 1,
    flexBasis: 0,
    maxWidth: DAY_SIZE,
    aspectRatio: 1,
    borderRadius: DAY_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
})
