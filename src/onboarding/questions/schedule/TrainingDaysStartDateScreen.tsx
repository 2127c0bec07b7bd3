/*
 * Asks for the first day of the program, within limits that move with today's date. The form
 * starts from the stored date or else this week's Monday, and a date is stored both when it is
 * picked and on submit.
 */
import { object } from 'yup'
import { dateToDate } from '#/model/dates'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { checkedBy } from '#/ui/forms/checkedBy'
import { DateInput } from '#/ui/inputs/DateInput'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { checkStartDate, getStartDates } from './schedule'

/**
 * Only the date is passed on, so each check takes the present time as its "now" instead of the
 * time when the module was loaded.
 */
const schema = object({ startDate: checkedBy<Date>(startDate => checkStartDate(startDate)) })

export function TrainingDaysStartDateScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userProgramData.startDate)
  const { earliest, usual, latest } = getStartDates()
  const store = (startDate: Date) => dispatch(updateProgramData({ startDate }))

  return (
    <QuestionnaireForm
      sectionLabel="Periodization"
      title="When would you like to start?"
      initialValues={{ startDate: stored ? dateToDate(stored) : usual }}
      validationSchema={schema}
      onSubmit={({ startDate }) => {
        // Stores the suggested Monday too, which no change event has stored if the lifter leaves
        // it as it is.
        store(startDate)
        goOn()
      }}
    >
      {({ values, setValues, errors, touched }) => (
        <DateInput
          name="Start date"
          value={values.startDate}
          min={earliest}
          max={latest}
          error={touched.startDate ? (errors.startDate as string | undefined) : undefined}
          onDateChange={startDate => {
            void setValues({ startDate }, true)
            // Doesn't wait for the validation started above.
            store(startDate)
          }}
        />
      )}
    </QuestionnaireForm>
  )
}
