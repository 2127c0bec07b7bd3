/*
 * Draws two sections of a session's review: how the session went, and what the lifter thinks of
 * it. Neither keeps state of its own. Both read the form they are given and send each edit up
 * through one callback, as an object with just the changed fields. The rows and hints they are
 * built from stand below them, and share the styles at the end.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View, type TextStyle } from 'react-native'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3, LabelLargeText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Switch } from '#/ui/checks/Switch'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { leftByReturn } from '#/ui/inputs/leftByReturn'
import { TextField } from '#/ui/inputs/TextField'
import { Row } from '#/ui/layout/Row'
import { SegmentedButtons } from '#/ui/selection/SegmentedButtons'
import { MaterialSettingsSection } from '#/ui/settings/MaterialSettingsSection'
import { hourItems, minuteItems, sessionRPEs, unableReasons } from './debriefOptions'
import { RadioRows } from './RadioRows'
import { SelectTimeChip } from './SelectTimeChip'
import type { SessionReviewForm } from './useReviewForm'

interface AnswersProps {
  form: SessionReviewForm
  /**
   * The owner of the form merges the changes into it. Only the top level is partial, so a nested
   * value such as sessionLength has to be given whole.
   */
  change: (changes: Partial<SessionReviewForm>) => void
}

/**
 * The reasons show only while the session is marked as not completed. Switching back sends
 * ableToComplete alone, so nothing here clears a reason already chosen.
 */
export const Debrief = ({ form, change }: AnswersProps) => (
  <MaterialSettingsSection title="DEBRIEF">
    <LabelledRow icon={<RowIcon type="check-box-multi" variant="gestalt" />} label="Session Complete?">
      <Switch
        accessibilityLabel="Session Complete?"
        value={form.ableToComplete}
        onValueChange={ableToComplete => change({ ableToComplete })}
      />
    </LabelledRow>
    {!form.ableToComplete && (
      <FadeTransitionView>
        <MaterialCard>
          <Row>
            <RowIcon type="alert-circle" />
            <BodyText2>Detail</BodyText2>
          </Row>
          <RadioRows
            labels={unableReasons}
            selectedIndex={form.unableReason}
            onSelectedIndexChange={unableReason => change({ unableReason })}
          />
        </MaterialCard>
      </FadeTransitionView>
    )}
    <SessionLengthRow {...{ form, change }} />
    <SessionDifficulty {...{ form, change }} />
  </MaterialSettingsSection>
)

/**
 * The colour is fixed here, so that the icons of all rows match.
 */
const RowIcon = (icon: { type: IconName; variant?: IconVariant }) => (
  <SvgIcon {...icon} semanticColor="onSurfaceVariant" />
)

interface LabelledRowProps {
  icon: ReactElement
  label: string
  /**
   * The answer at the end of the row. Session Difficulty leaves it out, as its buttons go on a
   * line of their own.
   */
  children?: ReactNode
}

/** In large letters the answer goes below its label, which is never cut off. */
const LabelledRow = ({ icon, label, children }: LabelledRowProps) => (
  <View style={styles.wrapping}>
    <Row style={styles.label}>
      {icon}
      <BodyText2 style={styles.label}>{label}</BodyText2>
    </Row>
    {children}
  </View>
)

/**
 * Hours and minutes are two parts of one object, so each chip copies it and replaces its own part.
 * From { hours: 1, minutes: 5 }, choosing the hours at place 2 sends { hours: 2, minutes: 5 }.
 * Without the copy the minutes would be lost.
 */
function SessionLengthRow({ form: { sessionLength }, change }: AnswersProps) {
  return (
    <LabelledRow icon={<RowIcon type="timer" />} label="Session Length">
      <Row>
        <SelectTimeChip
          data={hourItems}
          value={sessionLength.hours}
          onValueChange={hours => change({ sessionLength: { ...sessionLength, hours } })}
          placeholder="0 hours"
          bottomSheetTitle="Select Hours"
        />
        <SelectTimeChip
          data={minuteItems}
          value={sessionLength.minutes}
          onValueChange={minutes => change({ sessionLength: { ...sessionLength, minutes } })}
          placeholder="0 mins"
          bottomSheetTitle="Select Minutes"
        />
      </Row>
    </LabelledRow>
  )
}

/**
 * The form keeps the index of the chosen entry in sessionRPEs, not the rating written on the
 * button. Each entry begins with the text of its button, followed by the hint for it, which shows
 * below once chosen. An index without an entry gives an empty hint instead of an error.
 */
const SessionDifficulty = ({ form: { sessionRPE }, change }: AnswersProps) => (
  <View style={styles.group}>
    <LabelledRow icon={<RowIcon type="thermostat" variant="filled" />} label="Session Difficulty" />
    <SegmentedButtons
      accessibilityLabel="Session Difficulty"
      data={sessionRPEs}
      selectedIndex={sessionRPE}
      onSelectedIndexChange={index => change({ sessionRPE: index })}
      buttonStyle={styles.segment}
      renderItem={({ item: [rpe], isSelected }) => (
        <>
          {isSelected && <SvgIcon type="check" size={16} semanticColor="labelPrimary" />}
          <LabelLargeText>{rpe}</LabelLargeText>
        </>
      )}
    />
    <Hint>{sessionRPEs[sessionRPE]?.[1] ?? ''}</Hint>
  </View>
)

/**
 * The texts live in the form alone: what is typed goes up through change, and comes back as the
 * value of its field.
 */
export const SportPsychology = ({ form, change }: AnswersProps) => (
  <MaterialSettingsSection title="SPORT PSYCHOLOGY">
    <Thought
      placeholder="What is something you achieved today?"
      hint="This could be something as simple as showing up and trying your best."
      value={form.sessionPositive}
      onChangeText={sessionPositive => change({ sessionPositive })}
    />
    <Thought
      placeholder="What is something you could have done better?"
      hint="Name something that could use improvement to help bring out your best."
      value={form.sessionNegative}
      onChangeText={sessionNegative => change({ sessionNegative })}
    />
  </MaterialSettingsSection>
)

/**
 * Everything but the hint is handed on to TextField as it is, so these names have to be names of
 * its props.
 */
interface ThoughtProps {
  placeholder: string
  hint: string
  value: string
  onChangeText: (text: string) => void
}

/**
 * The caller's props are spread last, so they would win over a setting above them with the same
 * name. The hint is taken out first, because it is drawn below the field and is no prop of it.
 */
const Thought = ({ hint, ...field }: ThoughtProps) => (
  <View style={styles.group}>
    <TextField
      variant="textArea"
      numberOfLines={2}
      returnKeyType="done"
      {...leftByReturn}
      style={growing}
      {...field}
    />
    <Hint>{hint}</Hint>
  </View>
)

/**
 * Takes plain text only. An empty text still leaves the element in its place.
 */
const Hint = ({ children }: { children: string }) => (
  <BodyText3 semanticColor="onSurfaceVariant">{children}</BodyText3>
)

/** With its text. Browsers have to be told so. */
const growing = { height: 'auto', minHeight: 48, fieldSizing: 'content' } as TextStyle

/**
 * The label style is used twice, on the row with the icon and on the text in it. Both have to be
 * able to shrink, or a long label would run out of the row instead of breaking into lines. With
 * flexWrap, an answer that no longer fits beside its label moves to the next line.
 */
const styles = StyleSheet.create({
  group: { gap: spacing.s },
  wrapping: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
  },
  label: { flexShrink: 1 },
  segment: { minHeight: 48, flexDirection: 'row' },
})
