/*
 * Lets the lifter pick another meet date and sends it off as a change of the program. The screen
 * holds the picked date, which stays undefined until the picker is confirmed. The field below gets
 * that date, keeps only whether its picker is open, and reports a confirmed date back up. Nothing
 * is dispatched before the submit button is pressed.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatOrdinalDay, getCalendarDay } from '#/model/dates'
import { getMeetDates } from '#/onboarding/questions/schedule/schedule'
import { updateMeetDate } from '#/program/making/programChanges'
import { useAppDispatch } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Touchable } from '#/ui/buttons/Touchable'
import { FormControl, FormWrapper } from '#/ui/legacy/form/fields'
import { FormInput, FormText } from '#/ui/legacy/form/kit'
import { SubmitSection } from '#/ui/legacy/form/SubmitSection'
import { DatePicker } from '#/ui/platform/DatePicker'
import { useTopInset } from '#/ui/platform/statusBar'
import { LegacyTheme } from '../flow/LegacyStack'

const WEEK = 7

/** Moves the meet, from which the program starts anew. */
export default function ModifyMeetDate() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const [meetDate, setMeetDate] = useState<Date>()
  // Without a picked date this does nothing, although the field already shows a day.
  const submit = () => meetDate && void dispatch(updateMeetDate({ newMeetDate: meetDate }))
  return (
    <LegacyTheme>
      <FormWrapper header={<View style={{ height: useTopInset() }} />}>
        <View style={styles.form}>
          <FormText role="heading" category="h4">
            Change Meet Date
          </FormText>
          <FormText>
            Change your meet date here. Warning: doing this will re-start your program and you will lose any
            previous weeks.
          </FormText>
          <MeetDateField meetDate={meetDate} onChange={setMeetDate} />
        </View>
        <SubmitSection touched={{ meetDate }} handleSubmit={submit} goBack={() => navigation.goBack()} />
      </FormWrapper>
    </LegacyTheme>
  )
}

interface MeetDateFieldProps {
  meetDate: Date | undefined
  onChange: (meetDate: Date) => void
}

const LABEL = 'When is your meet or test day?'

function MeetDateField({ meetDate, onChange }: MeetDateFieldProps) {
  const [isPicking, setPicking] = useState(false)
  // Worked out anew on each render, so the limits move on if the screen stays open past midnight
  // and is drawn again.
  const now = new Date()
  // A copy, because setDate changes the date in place and now is still needed for the shown day
  // and the latest date.
  const earliest = new Date(now)
  // setDate carries over into the next month: from 28 January, day 35 becomes 4 February.
  earliest.setDate(now.getDate() + WEEK)
  // Until a date is picked the field shows today, while the picker opens at the earliest day
  // allowed.
  const shown = formatOrdinalDay(getCalendarDay(meetDate ?? now))
  return (
    <FormControl label={LABEL}>
      <Touchable accessibilityLabel={`${LABEL} ${shown}`} onPress={() => setPicking(true)}>
        <View style={styles.shown}>
          <FormInput
            editable={false}
            tabIndex={-1}
            value={shown}
            accessoryRight={<SvgIcon type="calendar" variant="filled" semanticColor="onSurfaceVariant" />}
          />
        </View>
      </Touchable>
      <DatePicker
        isVisible={isPicking}
        value={meetDate ?? earliest}
        minimumDate={earliest}
        maximumDate={getMeetDates(now).latest}
        onConfirm={picked => {
          // The picker is visible only by this state, so confirming has to reset it just as
          // cancelling does.
          setPicking(false)
          onChange(picked)
        }}
        onCancel={() => setPicking(false)}
      />
    </FormControl>
  )
}

/**
 * Without pointerEvents the input would take the press itself, and the Touchable around it would
 * not open the picker.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: 15, marginTop: 30 },
  shown: { pointerEvents: 'none' },
})
