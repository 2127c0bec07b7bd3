/*
 * Asks whether the lifter has a meet or test date of their own and stores a date in either case. A
 * yes stores the picked date, moved into the range that the start date allows; a no stores a usual
 * test date for the engine. The start date therefore has to be settled before this screen for the
 * range to be right.
 */
import { View } from 'react-native'
import { object } from 'yup'
import { getDeviceZone } from '#/program/week/programContext'
import { dateToDate } from '#/model/dates'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { FootnoteText } from '#/theme/Text'
import { FormTitle } from '#/ui/forms/FormTitle'
import { DateInput } from '#/ui/inputs/DateInput'
import { useKeptAnswer } from '#/questions/keptAnswers'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { getMeetDates, getStartDates, getUsualTestDate, toPossibleMeetDate } from './schedule'
import { YES, yesOrNo } from '../yesNo'
import { YesNoSelect } from '../YesNoSelect'

/**
 * The form's values, and also the shape in which an earlier answer is kept.
 */
interface MeetValues {
  /**
   * -1 until answered, which is neither yes nor no.
   */
  selectedIndex: number
  meetDate: Date
}

export function MeetDateScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userProgramData)
  // Without a stored start date, the range is counted from the Monday of the present week.
  const startDate = stored.startDate ? dateToDate(stored.startDate) : getStartDates().usual
  // A start on Monday 8 January 2018 gives 5 February to 20 August.
  const { earliest, latest } = getMeetDates(startDate)
  const { kept } = useKeptAnswer<MeetValues>()
  // A kept date goes before the stored one. Either may lie outside the range after a change of
  // start date, so the form moves it to the nearest limit before showing it.
  const chosenDate = kept?.meetDate ?? stored.meetDate

  // The picked date is limited again here, so what is stored doesn't depend on the input's own
  // limits. The usual test date is counted from today, not from the start date: 12 weeks for
  // orvane, otherwise 26. The time zone is stored as null when the device gives none.
  function submit({ selectedIndex, meetDate }: MeetValues) {
    dispatch(
      updateProgramData({
        meetIndex: selectedIndex,
        meetDate:
          selectedIndex === YES
            ? toPossibleMeetDate(meetDate, startDate)
            : getUsualTestDate(stored.zandrelEngine),
        timezone: getDeviceZone() ?? null,
      }),
    )
    goOn()
  }
  return (
    <QuestionnaireForm<MeetValues>
      sectionLabel="Periodization"
      title="Do you want to set your own meet/test date?"
      initialValues={{
        selectedIndex: stored.meetIndex ?? -1,
        meetDate: toPossibleMeetDate(chosenDate ? dateToDate(chosenDate) : earliest, startDate),
      }}
      validationSchema={object({ selectedIndex: yesOrNo })}
      enableReinitialize
      onSubmit={submit}
    >
      {({ values, setValues, touched, errors }) => (
        <>
          <FootnoteText semanticColor="onSurfaceVariant">
            Tovrin will take you through various phases of training and work towards a day where we will test
            your true strength.
          </FootnoteText>
          <YesNoSelect
            answer={values.selectedIndex}
            error={touched.selectedIndex ? errors.selectedIndex : undefined}
            onAnswer={selectedIndex => void setValues({ ...values, selectedIndex }, true)}
          />
          {values.selectedIndex === YES && (
            <View>
              <FormTitle>When is your meet?</FormTitle>
              <DateInput
                name="Meet date"
                value={values.meetDate}
                min={earliest}
                max={latest}
                onDateChange={meetDate => void setValues({ ...values, meetDate }, true)}
              />
            </View>
          )}
        </>
      )}
    </QuestionnaireForm>
  )
}
