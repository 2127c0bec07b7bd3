/*
 * Asks whether a lifter wants to pick periodization styles and, on yes, shows a choice for each
 * main lift in each kind of block. `readStyles` flattens the stored record into form fields, the
 * form edits and validates them, and `writeStyles` turns them back into a record on submit. The
 * answer and the styles are stored together before the next question opens.
 */
import { Fragment } from 'react'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { ExplainerText } from '#/ui/cards/ExplainerText'
import { FormTitle } from '#/ui/forms/FormTitle'
import { QuestionnaireForm } from '#/questions/QuestionnaireForm'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { PeriodizationItem } from './PeriodizationItem'
import {
  choicesUiData,
  getStyleField,
  periodizationSubtypesUiData,
  periodizationTypesUiData,
  readStyles,
  validationSchema,
  writeStyles,
  type PeriodizationValues,
} from './periodizationStyles'
import { YES } from '../yesNo'
import { YesNoSelect } from '../YesNoSelect'

export function PeriodizationStylesScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  // `periodizationYN` may be missing; the form then starts at -1, which selects neither yes nor
  // no.
  const { periodizationYN, periodization } = useTypedSelector(({ signUp }) => signUp.userProgramData)
  // Serves twice: as the form's starting values and as what is kept when the lifter declines to
  // choose.
  const storedStyles = readStyles(periodization)

  // Separates the yes/no answer from the style fields, which `writeStyles` takes by themselves.
  function submit({ ynIndex, ...styles }: PeriodizationValues) {
    const isOwnChoice = ynIndex === YES
    dispatch(
      updateProgramData({
        periodizationYN: ynIndex,
        periodization: writeStyles(isOwnChoice ? styles : storedStyles),
      }),
    )
    // Comes after the dispatch, so the next screen already finds this answer in the state.
    goOn()
  }
  return (
    <QuestionnaireForm<PeriodizationValues>
      sectionLabel="Periodization"
      title="Do you want to pick your own periodization styles?"
      initialValues={{ ynIndex: periodizationYN ?? -1, ...storedStyles }}
      validationSchema={validationSchema}
      onSubmit={submit}
    >
      {({ values, setValues, touched, errors }) => (
        <>
          <YesNoSelect
            answer={values.ynIndex}
            error={touched.ynIndex ? errors.ynIndex : undefined}
            onAnswer={ynIndex => void setValues({ ...values, ynIndex }, true)}
          />
          {values.ynIndex === YES ? (
            <>
              <FormTitle>Choose your periodization styles</FormTitle>
              {periodizationTypesUiData.map(({ lift, title }) => (
                <Fragment key={lift}>
                  <FormTitle>{title}</FormTitle>
                  {periodizationSubtypesUiData.map(({ block, title: blockTitle }) => (
                    <PeriodizationItem
                      key={block}
                      title={blockTitle}
                      data={choicesUiData}
                      field={getStyleField(lift, block)}
                      {...{ values, setValues, touched, errors }}
                    />
                  ))}
                </Fragment>
              ))}
            </>
          ) : (
            <ExplainerText>
              Periodization styles are how your rep ranges for main lifts change over time. You have the
              option to choose to progress your squat, bench press, and deadlift movements differently, and
              specific to each type of block.
            </ExplainerText>
          )}
        </>
      )}
    </QuestionnaireForm>
  )
}
