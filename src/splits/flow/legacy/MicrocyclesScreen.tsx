/*
 * Holds the form for a training split and decides what can be done with it: create it, keep it as
 * a draft, or open the week of one that is made already. The route's key picks the stored split,
 * from which the form takes its first values. Creating runs through Formik's validation and
 * submit, while saving a draft goes round them and asks just for a free name. Both write with the
 * same function and carry on when it reports success.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Formik, type FormikProps } from 'formik'
import { useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { Portal } from 'react-native-paper'
import type { MainRoutes } from '#/navigation/routes'
import { selectProgramData } from '#/program/documents/programDocuments'
import { deleteCustomMicrocycle } from '#/program/week/trainingSplits'
import { useTypedSelector } from '#/state/store'
import { Snackbar } from '#/ui/dialogs/Snackbar'
import { ErrorsInSight } from '#/ui/forms/errorsInSight'
import { ScrollContainer } from '#/ui/layout/ScrollContainer'
import { useMicrocycles } from '../../useMicrocycle'
import { createFieldAccess } from '../form/fieldAccess'
import { getInitialValues, validateSplit, type SplitValues } from '../form/formValues'
import { saveDataToFirebase } from '../form/saveSplit'
import { LiftingDays, PreferredWeekdays } from './DayCards'
import { FrequencyList } from './FrequencyList'
import { LegacyFrame } from './LegacyFrame'
import { MicrocyclesHeader } from './MicrocyclesHeader'
import { ProgramName } from './ProgramName'

/** Makes a training split, which can wait as a draft. */
export default function MicrocyclesScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'MicrocyclesScreen'>) {
  // Missing for a new split, until create sets it.
  const microcycleKey = route.params?.microcycleKey
  const splits = useMicrocycles()
  const split = microcycleKey ? splits[microcycleKey] : undefined
  // A stored draft doesn't count as made, so its form stays open to changes and its header offers
  // to create it.
  const isMade = !!split && !split.isDraft
  const userProgramData = useTypedSelector(selectProgramData) ?? {}
  const scrollView = useRef<ScrollView>(null)
  // The initializer runs on the first render alone, so the form keeps its starting values when the
  // store changes under it, for instance through its own save.
  const [initialValues] = useState(() => getInitialValues(split))
  const [isNameless, setNameless] = useState(false)

  // The split's own key is not taken, or a draft could not be saved again under its name. With
  // splits A and B and the key A, the name A is free and B is taken. Checking own properties keeps
  // inherited names such as "constructor" free.
  const isTaken = (name: string) => name !== microcycleKey && Object.hasOwn(splits, name)
  const openWeek = (programName: string) => navigation.navigate('TrainingSplitScreen', { programName })

  async function create(values: SplitValues) {
    const saved = await saveDataToFirebase(values, userProgramData)
    if (!saved) return
    // This screen stays in the stack below the week. With the new key it looks up the stored split
    // when the lifter comes back, rather than going on as a form for a new one.
    navigation.setParams({ microcycleKey: saved.programName })
    openWeek(saved.programName)
  }
  // Takes the whole form because it runs outside Formik's submit: an unfinished split may fail
  // validation and still be worth keeping.
  async function saveDraft({ values, setFieldTouched }: FormikProps<SplitValues>) {
    const name = values.programName.trim()
    if (!name) return setNameless(true)
    // Touching the field also makes Formik validate, and validateSplit gets isTaken, so the clash
    // can be shown at the name itself.
    if (isTaken(name)) return void setFieldTouched('programName')
    if (!(await saveDataToFirebase(values, userProgramData, true))) return
    // A renamed draft leaves its old entry behind, which is removed after the new one is saved.
    // The other order could lose both if the save failed. The key is certain here, since a split
    // is found by no other means.
    if (split && name !== microcycleKey) await deleteCustomMicrocycle(microcycleKey!)
    navigation.goBack()
  }
  return (
    <LegacyFrame isDark={isMade}>
      <Formik<SplitValues>
        initialValues={initialValues}
        validate={values => validateSplit(values, { hasWeek: isMade, isTaken })}
        onSubmit={create}
      >
        {form => (
          <>
            <MicrocyclesHeader
              isMade={isMade}
              isReady={form.dirty && form.isValid}
              onSubmit={isMade ? () => openWeek(split.programName) : form.handleSubmit}
              onSaveDraft={() => void saveDraft(form)}
            />
            <ScrollContainer ref={scrollView} style={{ flex: 1 }}>
              <ErrorsInSight scrollView={scrollView}>
                <SplitCards form={form} onOpenWeek={isMade ? () => openWeek(split.programName) : undefined} />
              </ErrorsInSight>
            </ScrollContainer>
          </>
        )}
      </Formik>
      <Portal>
        <Snackbar visible={isNameless} onDismiss={() => setNameless(false)}>
          Drafts can not be saved without &quot;Program Name&quot;.
        </Snackbar>
      </Portal>
    </LegacyFrame>
  )
}

interface SplitCardsProps {
  form: FormikProps<SplitValues>
  /**
   * Given for a made split alone, so its presence doubles as the sign that the cards are locked to
   * a stored week.
   */
  onOpenWeek?: () => void
}

/**
 * Connects the cards to the form's fields. The weekdays wait until a number of days above 0 is
 * chosen, because their card needs that number.
 */
function SplitCards({ form, onOpenWeek }: SplitCardsProps) {
  const { values, setFieldValue, setFieldTouched } = form
  const { getError, choice } = createFieldAccess(form)
  const isMade = !!onOpenWeek
  return (
    <>
      <ProgramName
        value={values.programName}
        error={getError('programName')}
        isLocked={isMade}
        onChangeText={text => void setFieldValue('programName', text)}
        onBlur={() => void setFieldTouched('programName')}
      />
      <LiftingDays {...choice('daysPerWeek')} isMade={isMade} />
      {values.daysPerWeek > 0 && (
        <PreferredWeekdays {...choice('trainingDays')} daysPerWeek={values.daysPerWeek} isMade={isMade} />
      )}
      <FrequencyList
        daysPerWeek={values.daysPerWeek}
        getField={movement => choice(`${movement}Frequency`)}
        onOpenWeek={onOpenWeek}
      />
    </>
  )
}
