/*
 * Lets the lifter pick the weekdays of a block in a panel that folds out under a summary row. The
 * chosen days belong to the caller: a tap builds a candidate week, the day rules judge it, and
 * only an accepted one goes out through `onChange`. What is kept here is whether the panel is open
 * and why the last tap was refused.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import type { OrvaneBlockTypePreference } from '#/model/detailsTypes'
import { createTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays as Days } from '#/model/types'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3, ErrorText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { Tag } from '#/ui/chips/Tag'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { ContentRow } from './ContentRow'
import { countTrainingDays, getDaysErrorMessage, getDaysText } from './dayRules'

interface TrainingDaysProps {
  trainingDays?: Days
  /**
   * Both frequencies take part in judging a tap, since not every frequency fits every number of
   * days.
   */
  squatFrequency?: number
  benchFrequency?: number
  /** Takes the fields of the block's preference that change. */
  onChange: (data: Partial<OrvaneBlockTypePreference>) => void
}

/** The weekdays of a block. A tap that makes no week for it says why, and changes nothing. */
export function TrainingDays({
  trainingDays = createTrainingDays(),
  squatFrequency = 0,
  benchFrequency = 0,
  onChange,
}: TrainingDaysProps) {
  const [isOpen, setOpen] = useState(false)
  // Replaced at every tap on a day. It lives outside the panel, so it outlasts folding the panel
  // away.
  const [reason, setReason] = useState('')

  // `days` is the whole week as it would be after the tap, not just the day that was tapped.
  function changeDays(days: Days) {
    // With three days chosen, taking one away leaves two, which is refused: the tags go on showing
    // three. To swap a day at that minimum, the new one has to be added before the old one goes.
    const message = getDaysErrorMessage(days, { squatFrequency, benchFrequency })
    setReason(message)
    // Days and their count go out together, so the stored number can't drift from the stored
    // weekdays.
    if (!message) onChange({ trainingDays: days, trainingDaysPerWeek: countTrainingDays(days) })
  }

  return (
    <View>
      <ContentRow style={styles.row}>
        <View style={styles.texts}>
          <BodyText1>Training Days</BodyText1>
          <BodyText3 semanticColor="labelSecondary">{getDaysText(trainingDays)}</BodyText3>
        </View>
        <Button
          variant="text"
          size="small"
          semanticTextColor={isOpen ? 'primary' : 'labelSecondary'}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
        >
          {isOpen ? 'Select days...' : 'Change Days'}
        </Button>
      </ContentRow>
      {isOpen && (
        <Animated.View entering={FadeIn.duration(650)} exiting={FadeOut.duration(100)} style={styles.panel}>
          <DayTags days={trainingDays} onChange={changeDays} />
          <BodyText3 semanticColor="labelSecondary">
            {countTrainingDays(trainingDays)} Days Selected
          </BodyText3>
          {reason && <ErrorText role="alert">{reason}</ErrorText>}
        </Animated.View>
      )}
    </View>
  )
}

/**
 * Each tag reports a copy of the week with its own day flipped. The tags show `days` as passed in,
 * so a refused tap leaves them as they were.
 */
const DayTags = ({ days, onChange }: { days: Days; onChange: (days: Days) => void }) => (
  <View style={styles.tags}>
    {WEEK_DAYS.map(day => (
      <Tag
        key={day}
        state={days[day] ? 'toggleOn' : 'toggleOff'}
        accessibilityLabel={capitalizeFirstLetter(day)}
        aria-pressed={days[day]}
        onPress={() => onChange({ ...days, [day]: !days[day] })}
        containerStyle={styles.tag}
        style={styles.tagSurface}
      >
        {day[0]!.toUpperCase()}
      </Tag>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap' },
  texts: { flexShrink: 1 },
  panel: { gap: spacing.s, paddingTop: spacing.s },
  tags: { flexDirection: 'row', gap: spacing.xs },
  tag: { flex: 1 },
  tagSurface: { alignSelf: 'stretch', minHeight: 40, paddingLeft: 0, paddingRight: 0 },
})
