/*
 * Asks on which weekdays the lifter trains and accepts three to six of them. The answer is an
 * array of booleans in the order of WEEK_DAYS, built from the weekday props, and a day's index in
 * it is what MultiSelect reports on a press. One rule, checkDaysCount, supplies both the verdict
 * and the message of the schema.
 */
import { View } from 'react-native'
import { array, boolean, object } from 'yup'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { FootnoteText } from '#/theme/Text'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { FieldError } from '#/ui/inputs/FieldError'
import { MultiSelect } from '#/ui/selection/MultiSelect'
import { SelectItem } from '#/ui/selection/SelectItem'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { QuestionnaireForm } from './QuestionnaireForm'

interface TrainingDaysFormValues {
  /** Monday first. */
  days: boolean[]
}

export const selectedDaysCount = (days: readonly boolean[]) => days.filter(Boolean).length

/** What is wrong with a number of training days, if anything. */
export function checkDaysCount(count: number): string | undefined {
  // 3 and 6 are both fine and yield undefined; 2 and 7 yield a message.
  if (count < 3) return 'At least 3 days must be selected'
  return count > 6 ? 'At most 6 days can be selected' : undefined
}

/**
 * The check covers the array as a whole, so its message lands on days itself as a string. The form
 * shows only a string there, since an error on a single entry would make errors.days something
 * other than text. Absent days count as none and fail.
 */
const schema = object({
  days: array(boolean().required()).test((days = [], { createError }) => {
    // The message depends on the count, so it is attached through createError and not fixed
    // beforehand. No message means true, which is how a yup test passes.
    const message = checkDaysCount(selectedDaysCount(days))
    return message === undefined || createError({ message })
  }),
})

type TrainingDaysFormProps = Partial<TrainingDays> & { onSubmit: (values: TrainingDaysFormValues) => void }

/**
 * Days missing from the props start as false: with monday and tuesday alone the array begins true,
 * true, and the other five are false. A press copies the array of the last render with one entry
 * changed, so the form's values are never altered in place.
 */
export const TrainingDaysForm = ({ onSubmit, ...trainingDays }: TrainingDaysFormProps) => (
  <QuestionnaireForm<TrainingDaysFormValues>
    sectionLabel="Periodization"
    title="What days would you like to work out?"
    initialValues={{ days: WEEK_DAYS.map(day => trainingDays[day] ?? false) }}
    validationSchema={schema}
    onSubmit={onSubmit}
  >
    {({ values: { days }, setValues, errors, touched }) => (
      <>
        <FootnoteText semanticColor="onSurfaceVariant">
          Select the days you know you can dedicate to training.
        </FootnoteText>
        <View>
          <MultiSelect
            columns={2}
            data={WEEK_DAYS.map((day, index) => ({ day, isSelected: days[index] ?? false }))}
            keyExtractor={({ day }) => day}
            renderItem={({ item: { day, isSelected } }) => (
              <SelectItem isSelected={isSelected}>{capitalizeFirstLetter(day)}</SelectItem>
            )}
            onSelectedIndexChange={(index, isSelected) =>
              void setValues({ days: days.with(index, isSelected) }, true)
            }
          />
          <FieldError>{touched.days && typeof errors.days === 'string' ? errors.days : undefined}</FieldError>
        </View>
        <ExplainerText>
          You can train whenever you like, but answering this question will set your default training days per
          week.
        </ExplainerText>
      </>
    )}
  </QuestionnaireForm>
)
