/*
 * Shows a form for an exercise and stores the result through updateExercise. The route may bring
 * an exercise: one with a shortcode is updated under it, anything else gets a new shortcode and an
 * empty max. startForm turns settings into indexes of option tables, Fields edits those indexes,
 * and readForm turns them back into settings once Formik has found the form valid. Only after a
 * successful save does the screen call the caller's handleGoBack and close itself.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { Formik, type FormikProps } from 'formik'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { selectWeightUnit } from '#/program/exercises/exerciseDocuments'
import { updateExercise } from '#/program/exercises/exerciseSettings'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { FieldErrorText, ErrorsInSight } from '#/ui/forms/errorsInSight'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { keepFocus } from '#/ui/keepFocus'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { Menu } from '#/ui/menus/Menu'
import { Separator } from '#/ui/menus/Separator'
import { MultiSelect } from '#/ui/selection/MultiSelect'
import { SelectItem } from '#/ui/selection/SelectItem'
import { ExerciseStyle, PreferredRepStyle, WeightIncrements } from '../settings/optionRows'
import { unitOfIndex, Units } from '../settings/Units'
import {
  customExerciseCategories,
  emptyMax,
  exerciseFormSchema,
  makeShortcode,
  readForm,
  startForm,
  type ExerciseForm,
} from './customExercise'

/** The lifter's own exercise: a new one, or one that they have made before. */
export default function CreateExerciseScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'Create Exercise'>) {
  const { exercise, handleGoBack } = route.params ?? {}
  const dispatch = useAppDispatch()
  const units = useTypedSelector(selectWeightUnit)
  const records = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  const scrollView = useRef<ScrollView>(null)

  // Formik waits for the returned promise before it clears isSubmitting, so the button stays
  // disabled while the update runs and a second press can't create the exercise twice.
  async function save(form: ExerciseForm) {
    const fields = readForm(form)
    // The shortcode decides, not the exercise alone: an exercise passed without one fills the form
    // but is stored as a new one.
    const isSaved = exercise?.exerciseShortcode
      ? await dispatch(updateExercise(exercise.exerciseShortcode, fields))
      : await create(fields)
    // A failed save leaves the form open with what was typed. When the lifter has already left
    // during the wait, another screen is in front, and goBack here could close that one instead.
    if (!isSaved || !navigation.isFocused()) return
    // Before goBack, so that the screen beneath has its new state by the time it is seen again.
    handleGoBack?.()
    navigation.goBack()
  }
  // The only path that writes a shortcode and a max. An update leaves both out of its fields, so
  // that editing a name neither renames the document nor sends an empty max.
  function create(fields: ReturnType<typeof readForm>) {
    // Taken codes are looked up among the lifter's records. With `_FrontSquat` there already, the
    // name "Front Squat" gets `_FrontSquat_2`.
    const exerciseShortcode = makeShortcode(fields.exerciseName ?? '', code => !!records?.[code])
    const max = emptyMax(fields.units)
    return dispatch(updateExercise(exerciseShortcode, { ...fields, exerciseShortcode, max }))
  }

  return (
    <MainContainer backgroundColor="surface">
      <ModalScreenHeader title="Create Exercise" />
      <MaterialScrollContainer ref={scrollView} backgroundColor="surface">
        <Formik
          initialValues={startForm(exercise, units)}
          validationSchema={exerciseFormSchema}
          onSubmit={save}
        >
          {form => (
            <ErrorsInSight scrollView={scrollView}>
              <Fields {...form} />
              <Button
                {...keepFocus}
                variant="primary"
                size="large"
                disabled={form.isSubmitting}
                onPress={() => form.handleSubmit()}
              >
                Create Exercise
              </Button>
              <Button {...keepFocus} variant="outlined" size="large" onPress={navigation.goBack}>
                Back
              </Button>
              <Footer />
            </ErrorsInSight>
          )}
        </Formik>
      </MaterialScrollContainer>
    </MainContainer>
  )
}

/**
 * Name errors wait until the field has been left, or until a submit, which marks all fields as
 * touched. The categories have no blur handler, so their message first appears after a submit.
 */
function Fields({
  values,
  errors,
  touched,
  handleChange,
  handleBlur,
  setFieldValue,
}: FormikProps<ExerciseForm>) {
  // Props for one option row. The form holds a position in the option table rather than the value
  // itself, so reordering a table is harmless only because startForm and readForm look it up
  // again.
  const select = (field: 'repType' | 'style' | 'units' | 'weightIncrement') => ({
    selectedIndex: values[field],
    onSelectedIndexChange: (index: number) => void setFieldValue(field, index),
  })
  // The index is that of customExerciseCategories, which the MultiSelect below maps one to one;
  // filtering or sorting its data would make a press toggle another category.
  const toggle = (index: number, isSelected: boolean) => {
    const { shortCode } = customExerciseCategories[index]!
    // Taken out first in both cases, so that selecting a category twice can't list it twice. The
    // array follows the order of presses, but readForm sorts it again: Bench, then Squat, is held
    // as BN, SQ and saved as SQ, BN with SQ as the primary category.
    const others = values.categories.filter(code => code !== shortCode)
    void setFieldValue('categories', isSelected ? [...others, shortCode] : others)
  }
  return (
    <>
      <MaterialInput
        mode="outlined"
        label="Exercise Name"
        placeholder="enter name"
        value={values.exerciseName}
        errorMessage={touched.exerciseName ? errors.exerciseName : undefined}
        onChangeText={handleChange('exerciseName')}
        onBlur={handleBlur('exerciseName')}
      />
      <Menu>
        <PreferredRepStyle {...select('repType')} />
        <Separator />
        <ExerciseStyle {...select('style')} />
        <Separator />
        <Units {...select('units')} />
        <Separator />
        <WeightIncrements units={unitOfIndex(values.units)} {...select('weightIncrement')} />
      </Menu>
      <LabelMediumText semanticColor="onSurfaceVariant">CATEGORIES</LabelMediumText>
      <MultiSelect
        columns={2}
        data={customExerciseCategories.map(category => ({
          ...category,
          isSelected: values.categories.includes(category.shortCode),
        }))}
        keyExtractor={({ shortCode }) => shortCode}
        renderItem={({ item: { name, isSelected } }) => (
          <SelectItem
            isSelected={isSelected}
            backgroundColor="inverseSurface"
            leftComponent={isSelected ? 'check-rec' : 'unchecked'}
          >
            {name}
          </SelectItem>
        )}
        onSelectedIndexChange={toggle}
      />
      {touched.categories && errors.categories && <FieldErrorText>{errors.categories}</FieldErrorText>}
    </>
  )
}
