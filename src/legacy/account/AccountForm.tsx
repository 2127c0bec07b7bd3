/*
 * Builds a whole account form from a list of field descriptions, so that each caller supplies only
 * its texts, schema and submit function. Formik holds the typed values and runs the schema, and a
 * valid submit shows the loading state, waits for the caller's `onSubmit`, hides it again and
 * empties the fields. The keyboard leads through the fields in their given order and submits from
 * the last one.
 */
import { Formik } from 'formik'
import { useRef, useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native'
import type { Schema } from 'yup'
import { hideLoading, showLoading } from '#/state/slices/globalUI'
import { useAppDispatch } from '#/state/store'
import { MaterialSecureTextEntryToggle } from '#/ui/buttons/MaterialSecureTextEntryToggle'
import { GradientTitleHeader } from '#/ui/headers/GradientTitleHeader'
import { FormControl, FormWrapper } from '#/ui/legacy/form/fields'
import { FormInput } from '#/ui/legacy/form/kit'
import { SubmitSection } from '#/ui/legacy/form/SubmitSection'

/**
 * Whatever else a field brings from `TextInputProps` is spread last onto its input, so it
 * overrides the form's defaults. A field can set its own `autoComplete` in place of "off", for
 * example.
 */
interface Field<Name extends string> extends TextInputProps {
  name: Name
  label: string
  /**
   * Hides the text and adds the toggle that shows it. Without it the field is plain text.
   */
  isPassword?: boolean
}

interface AccountFormProps<Name extends string> {
  header: ReactElement
  footer: ReactElement
  title: string
  /** Stands over the fields. */
  children?: ReactNode
  /**
   * The order is both that of the screen and that in which the keyboard moves on. Names must be
   * unique, as they are the keys of the values.
   */
  fields: readonly Field<Name>[]
  schema: Schema
  submitLabel: string
  /** The lifter is told how it went. */
  onSubmit: (values: Record<Name, string>) => Promise<void>
}

/** A form for one thing about the account, in which the lifter proves themselves by their password. */
export function AccountForm<Name extends string>({
  header,
  footer,
  title,
  children,
  fields,
  schema,
  submitLabel,
  onSubmit,
}: AccountFormProps<Name>) {
  const dispatch = useAppDispatch()
  // One flag for all password fields: the toggle in any of them shows or hides every one.
  const [isHidden, setHidden] = useState(true)
  // The inputs by their position in `fields`, kept so that one field can give the focus to the
  // next.
  const inputs = useRef<(TextInput | null)[]>([])
  // Gives each name an empty text, so that fields named `a` and `b` start as { a: '', b: '' } and
  // every input is controlled from its first render.
  const initialValues = Object.fromEntries(fields.map(({ name }) => [name, ''])) as Record<Name, string>

  // The loading state ends only when `onSubmit` resolves, so callers have to deal with their
  // failures inside it.
  async function submit(values: Record<Name, string>) {
    dispatch(showLoading(''))
    await onSubmit(values)
    dispatch(hideLoading())
  }
  return (
    <Formik
      initialValues={initialValues}
      validationSchema={schema}
      onSubmit={async (values, { resetForm }) => {
        // Resetting comes after the wait, because it empties the fields. It doesn't depend on how
        // the request went, so a typed password doesn't stay in the form after a refusal that
        // `onSubmit` has reported.
        await submit(values)
        resetForm()
      }}
    >
      {({ values, errors, touched, handleChange, handleBlur, submitForm }) => (
        <FormWrapper
          header={
            <>
              {header}
              <GradientTitleHeader title={title} />
            </>
          }
        >
          <View style={styles.form}>
            {children}
            {fields.map(({ name, label, isPassword = false, ...input }, index) => {
              // Of two fields, the first shows "next" and moves the focus on, and the second shows
              // "send" and submits. The 'submit' behavior keeps the first from losing focus by
              // itself, so the keyboard doesn't close in between.
              const isLast = index === fields.length - 1
              return (
                <FormControl key={name} label={label}>
                  <FormInput
                    ref={field => void (inputs.current[index] = field)}
                    accessibilityLabel={label}
                    autoCapitalize="none"
                    autoCorrect={false}
                    autoComplete="off"
                    secureTextEntry={isPassword && isHidden}
                    accessoryRight={
                      isPassword && (
                        <MaterialSecureTextEntryToggle
                          semanticColor="onSurfaceVariant"
                          isSecureTextEntry={isHidden}
                          onPress={() => setHidden(!isHidden)}
                        />
                      )
                    }
                    value={values[name]}
                    caption={touched[name] ? (errors[name] as string | undefined) : undefined}
                    onChangeText={handleChange(name)}
                    onBlur={handleBlur(name)}
                    returnKeyType={isLast ? 'send' : 'next'}
                    submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
                    onSubmitEditing={() => (isLast ? void submitForm() : inputs.current[index + 1]?.focus())}
                    {...input}
                  />
                </FormControl>
              )
            })}
          </View>
          <View>
            <SubmitSection
              {...{ errors, touched, submitLabel }}
              showBack={false}
              handleSubmit={() => void submitForm()}
            />
            {footer}
          </View>
        </FormWrapper>
      )}
    </Formik>
  )
}

/**
 * The fields take up spare height, which pushes the submit section and the footer down.
 */
const styles = StyleSheet.create({ form: { flexGrow: 1, marginTop: 30 } })
