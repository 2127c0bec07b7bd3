/*
 * Asks for the birthday and stores it together with the age worked out from it. The form opens on
 * the stored birthday, or on the usual one where there is none. Picking a date replaces the form's
 * value and validates it at once, and submitting dispatches both fields before going on to the
 * next screen.
 */
import { object } from 'yup'
import { getAge } from '#/program/making/signUpPayload'
import { dateToDate } from '#/model/dates'
import { updateBioData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { checkedBy } from '#/ui/forms/checkedBy'
import { DateInput } from '#/ui/inputs/DateInput'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { checkBirthday, getBirthdayLimits, getUsualBirthday } from './birthday'

/**
 * The arrow hands over the birthday alone, so that nothing else can land in checkBirthday's second
 * parameter, now, which has to keep its default.
 */
const schema = object({ birthday: checkedBy<Date>(birthday => checkBirthday(birthday)) })

export function AgeScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const stored = useTypedSelector(({ signUp }) => signUp.userBioData.birthday)
  const { earliest, latest } = getBirthdayLimits()

  function submit(birthday: Date) {
    // The age is derived from the birthday, so both go into one update and can't drift apart in
    // the store.
    dispatch(updateBioData({ birthday, age: getAge(birthday) }))
    goOn()
  }
  return (
    <QuestionnaireForm
      sectionLabel="Initial Data"
      title="When were you born?"
      initialValues={{ birthday: stored ? dateToDate(stored) : getUsualBirthday() }}
      validationSchema={schema}
      onSubmit={({ birthday }) => submit(birthday)}
    >
      {({ values, setValues, errors, touched }) => (
        <>
          <DateInput
            title="Birthday"
            value={values.birthday}
            min={earliest}
            max={latest}
            error={touched.birthday ? (errors.birthday as string | undefined) : undefined}
            onDateChange={birthday => void setValues({ birthday }, true)}
          />
          <ExplainerText>
            We use your age in various stages of designing an effective training and nutrition plan.
          </ExplainerText>
        </>
      )}
    </QuestionnaireForm>
  )
}
