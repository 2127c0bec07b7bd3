/*
 * Asks for the one-rep maxes of the three lifts, as texts in the lifter's unit. Stored maxes are
 * written into the fields, one shared check validates them, and submitting reads all three back
 * into kilograms in a single update. The fields are drawn from ORVANE_MOVEMENTS, whose entries
 * also serve as keys for the values, errors and titles.
 */
import { object } from 'yup'
import { ORVANE_MOVEMENTS } from '#/model/movements'
import type { CompetitionLift } from '#/model/types'
import { updateLiftingData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { checkedBy } from '#/ui/forms/checkedBy'
import { TwoFieldsInput } from '#/ui/inputs/TwoFieldsInput'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { checkMax, getMaxUnit, readMax, writeMax } from './maxes'

/** The texts of the fields. */
type Maxes = Record<CompetitionLift, string>

/**
 * Typed by lift, so a lift without a title doesn't compile.
 */
const titles: Maxes = {
  squat: 'Squat 1 rep max',
  bench: 'Bench press 1 rep max',
  deadlift: 'Deadlift 1 rep max',
}

export function CurrentMaxesScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const unitsIndex = useTypedSelector(({ signUp }) => signUp.userBioData.unitsIndex)
  // The whole lifts are selected, not just their maxes, because submit writes them back whole.
  const { squat, bench, deadlift } = useTypedSelector(({ signUp }) => signUp.userLiftingData)
  // Built inside the component because the limits depend on the unit. A missing text counts as
  // empty and so gets the minimum message.
  const max = checkedBy<string | undefined>((text = '') => checkMax(text, unitsIndex))

  // The spreads keep each lift's style and weakness. readMax needs the stored max to recognise an
  // untouched field: in kilograms 142.86 is shown as 142.9 and still stored as 142.86. In pounds
  // the shown figure counts: 100 kg is shown as 220 and stored as about 99.79 kg.
  function submit(texts: Maxes) {
    dispatch(
      updateLiftingData({
        squat: { ...squat, max: readMax(texts.squat, squat.max, unitsIndex) },
        bench: { ...bench, max: readMax(texts.bench, bench.max, unitsIndex) },
        deadlift: { ...deadlift, max: readMax(texts.deadlift, deadlift.max, unitsIndex) },
      }),
    )
    goOn()
  }
  return (
    <QuestionnaireForm<Maxes>
      sectionLabel="Periodization"
      title="What are your current maxes?"
      initialValues={{
        squat: writeMax(squat.max, unitsIndex),
        bench: writeMax(bench.max, unitsIndex),
        deadlift: writeMax(deadlift.max, unitsIndex),
      }}
      validationSchema={object({ squat: max, bench: max, deadlift: max })}
      onSubmit={submit}
    >
      {({ values, setValues, errors, handleBlur, handleSubmit }) => (
        <>
          {ORVANE_MOVEMENTS.map(lift => (
            <TwoFieldsInput
              key={lift}
              title={titles[lift]}
              keyboardType="decimal-pad"
              value={values[lift]}
              secondField={getMaxUnit(unitsIndex)}
              error={errors[lift]}
              onChangeText={text => void setValues({ ...values, [lift]: text }, true)}
              onBlur={handleBlur(lift)}
              onSubmitEditing={() => handleSubmit()}
            />
          ))}
          <ExplainerText>
            If you aren’t sure of your maxes, you can estimate from recent workouts. A good rule of thumb is
            weight x reps x 0.0333 + weight
          </ExplainerText>
        </>
      )}
    </QuestionnaireForm>
  )
}
