/*
 * Lets the lifter set how many times a week the squat, bench and deadlift are trained. The
 * frequencies belong to the parent; the only state here is the reason why the last choice was
 * refused. A choice is first checked together with the other lifts' frequencies and the number of
 * training days, and only passed on when there is no objection. The rows know nothing of this
 * check and simply report what was picked.
 */
import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getFrequencies, getFrequenciesErrorMessage } from '#/engine/split/frequencies'
import type { OrvaneBlockTypePreference } from '#/model/detailsTypes'
import type { CompetitionLift } from '#/model/types'
import { useOrvaneSystemAdvisedFrequency } from '#/program/slots/useOrvaneSystemAdvisedFrequency'
import { ChoiceMenu } from '#/programming/blockPreferences/ChoiceMenu'
import { ContentRow } from '#/programming/blockPreferences/ContentRow'
import { EditButton } from '#/programming/blockPreferences/EditButton'
import { chooseFrequency, type LiftFrequencies } from '#/programming/blockPreferences/frequencyChoice'
import { spacing } from '#/theme/spacing'
import { BodyText1, ErrorText, LabelLargeText } from '#/theme/Text'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'

/**
 * The order of the rows on the screen; a line is drawn above each row but the first.
 */
const LIFTS: readonly CompetitionLift[] = ['squat', 'bench', 'deadlift']

interface FrequencyGroupProps {
  daysPerWeek: number
  squatFrequency?: number
  benchFrequency?: number
  deadliftFrequency?: number
  onChange: (data: Partial<OrvaneBlockTypePreference>) => void
}

/** How often each main lift comes in a week of the block. */
export function FrequencyGroup({
  daysPerWeek,
  squatFrequency: squat = 0,
  benchFrequency: bench = 0,
  deadliftFrequency: deadlift = 0,
  onChange,
}: FrequencyGroupProps) {
  const advised = useOrvaneSystemAdvisedFrequency()
  const [reason, setReason] = useState('')
  const frequencies: LiftFrequencies = { squat, bench, deadlift }

  // The check needs the new number in place among the old ones: with squat 2, bench 3 and deadlift
  // 1, picking 4 for bench checks squat 2 and bench 4. The deadlift isn't part of the check.
  function change(movement: CompetitionLift, frequency: number) {
    const chosen = { ...frequencies, [movement]: frequency }
    const message = getFrequenciesErrorMessage({
      daysPerWeek,
      squatFrequency: chosen.squat,
      benchFrequency: chosen.bench,
    })
    // Set on each choice, so an accepted one also clears an earlier message. After a refusal the
    // parent isn't told, and the row goes on showing its old frequency. What is passed on is the
    // result of chooseFrequency, which also gets the changed lift and the advised frequencies, not
    // the bare number.
    setReason(message)
    if (!message) onChange(chooseFrequency(chosen, movement, advised))
  }
  return (
    <View style={styles.rows}>
      {LIFTS.map((movement, index) => (
        <Fragment key={movement}>
          {index > 0 && <HorizontalLine thickness={1} semanticColor="inverseTintLighter" />}
          <FrequencyRow
            daysPerWeek={daysPerWeek}
            movement={movement}
            frequency={frequencies[movement]}
            onChange={frequency => change(movement, frequency)}
          />
        </Fragment>
      ))}
      {reason && <ErrorText role="alert">{reason}</ErrorText>}
    </View>
  )
}

interface FrequencyRowProps {
  daysPerWeek: number
  movement: CompetitionLift
  frequency: number
  onChange: (frequency: number) => void
}

function FrequencyRow({ daysPerWeek, movement, frequency, onChange }: FrequencyRowProps) {
  // The menu's options are made from this list in the same order, so the index picked leads back
  // to the number. A frequency that isn't in the list gives -1 as the selected index. Without
  // training days there is nothing to choose from, and the menu is left out.
  const frequencies = getFrequencies({ movement, daysPerWeek })
  const title = `${capitalizeFirstLetter(movement)} Frequency`
  return (
    <ContentRow>
      <BodyText1 style={styles.title}>{title}</BodyText1>
      <Row gap="xs">
        <LabelLargeText semanticColor="labelSecondary">{frequency}x</LabelLargeText>
        {daysPerWeek > 0 && (
          <ChoiceMenu
            options={frequencies.map(each => `${each}x`)}
            selectedIndex={frequencies.indexOf(frequency)}
            onSelectedIndexChange={index => onChange(frequencies[index]!)}
            anchor={open => <EditButton accessibilityLabel={`Change ${title}`} onPress={open} />}
          />
        )}
      </Row>
    </ContentRow>
  )
}

const styles = StyleSheet.create({
  rows: { gap: spacing.xs },
  title: { flexShrink: 1 },
})
