/*
 * Runs the first page of the flow, a Formik form for the split's name, description, days and
 * frequencies. The mode, derived from the flow's state, decides which fields are locked, how
 * values are validated and which write a submit makes. A successful write passes the split's key
 * to onNext. Weekdays of a stored split are an exception: they are written as they are chosen,
 * without a submit.
 */
import { Formik } from 'formik'
import { useRef, useState } from 'react'
import { Keyboard, type ScrollView } from 'react-native'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateMicrocycleDescription, updateMicrocycleTrainingDays } from '#/program/week/trainingSplits'
import { useTypedSelector } from '#/state/store'
import { BodyText1, HeaderText2 } from '#/theme/Text'
import { ErrorsInSight } from '#/ui/forms/errorsInSight'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { useMicrocycles } from '../../useMicrocycle'
import { NextButton } from '../buttons'
import { useTrainingSplitFlowEventsContext, useTrainingSplitFlowStateContext } from '../FlowProviders'
import { checkWeekdays, getInitialValues, validateSplit, type SplitValues } from './formValues'
import { saveDataToFirebase, saveDuplicateDataToFirebase } from './saveSplit'
import { SplitFields } from './SplitFields'

/**
 * An edit and a duplicate already have a week, so its shape is locked. A create and a draft don't,
 * and save through the same function.
 */
type Mode = 'create' | 'draft' | 'edit' | 'duplicate'

function useMode(): Mode {
  // The order of the checks matters: a copy counts as a duplicate even if it was made from a
  // draft, and a draft that has a key isn't treated as an edit.
  const { microcycleKey, microcycle, isDuplicate } = useTrainingSplitFlowStateContext()
  if (isDuplicate) return 'duplicate'
  if (microcycle?.isDraft) return 'draft'
  return microcycleKey ? 'edit' : 'create'
}

/** What a training split is called, and when it trains what. */
export function TrainingSplit() {
  const { microcycleKey, microcycle } = useTrainingSplitFlowStateContext()
  const mode = useMode()
  const save = useSave(mode)
  const scrollView = useRef<ScrollView>(null)
  // Computed once when the page mounts, so later updates of the stored split don't replace what
  // has been typed.
  const [initialValues] = useState(() => getInitialValues(microcycle))
  const splits = useMicrocycles()
  // A split's own key doesn't count as taken, or a draft could not be saved again under its name.
  // Object.hasOwn looks at stored names only, so a name like "constructor", which plain objects
  // inherit, is not taken by mistake.
  const rules = {
    hasWeek: mode === 'edit' || mode === 'duplicate',
    isTaken: (name: string) => name !== microcycleKey && Object.hasOwn(splits, name),
  }
  // A stored split follows each choice of weekdays that makes up its week.
  function storeWeekdays(values: SplitValues) {
    // A truthy result of checkWeekdays means the choice doesn't fit yet, and it then stays in the
    // form only. The other modes write their weekdays on submit.
    if (mode === 'edit' && microcycleKey && !checkWeekdays(values))
      void updateMicrocycleTrainingDays(microcycleKey, values.trainingDays)
  }
  // In edit mode a press on a locked row submits the form, just like the button below, and so
  // leads on to the week. In a duplicate the locked rows get no such handler.
  return (
    <Formik<SplitValues>
      initialValues={initialValues}
      validate={values => validateSplit(values, rules)}
      onSubmit={save}
    >
      {form => (
        <>
          <ScrollContainer ref={scrollView} style={{ flex: 1 }}>
            <ErrorsInSight scrollView={scrollView}>
              <HeaderText2 role="heading" textAlign="center">
                Create A Training Split
              </HeaderText2>
              <BodyText1 textAlign="center">
                Enter initial details to set the ground work for your training split. Dial it in with the
                steps ahead.
              </BodyText1>
              <SplitFields
                form={form}
                isNameLocked={mode === 'edit'}
                isWeekLocked={rules.hasWeek}
                onLockedPress={mode === 'edit' ? form.handleSubmit : undefined}
                onWeekdaysChange={storeWeekdays}
              />
            </ErrorsInSight>
          </ScrollContainer>
          <NextButton
            onPress={() => {
              // Takes the focus from the text input as well, which sets off its blur handler.
              Keyboard.dismiss()
              form.handleSubmit()
            }}
          >
            {rules.hasWeek ? 'Edit' : 'Create'}
          </NextButton>
        </>
      )}
    </Formik>
  )
}

/** Stores the split and goes on to its week. After a failure, of which the lifter is told, the page stays. */
function useSave(mode: Mode) {
  // Only the edit and duplicate branches need these; the rest work from the form's values.
  const { microcycleKey, microcycle } = useTrainingSplitFlowStateContext()
  const { onNext } = useTrainingSplitFlowEventsContext()
  const userProgramData = useTypedSelector(selectProgramData)
  return async (values: SplitValues) => {
    // Only the description is left to write here: the name and the week's shape are locked, and
    // storeWeekdays handles the weekdays.
    if (mode === 'edit' && microcycleKey) {
      const isSaved = await updateMicrocycleDescription(microcycleKey, values.description.trim())
      if (isSaved) onNext({ microcycleKey })
      return
    }
    // Both functions give back the saved split, or something falsy after a failure. A duplicate
    // also needs the source split, from which the form's values alone can't be told apart.
    const saved =
      mode === 'duplicate' && microcycle
        ? await saveDuplicateDataToFirebase(values, microcycle)
        : await saveDataToFirebase(values, userProgramData ?? {})
    // The key is the name of the split as saved and not the typed one, so the route points to what
    // was stored.
    if (saved) onNext({ microcycleKey: saved.programName })
  }
}
