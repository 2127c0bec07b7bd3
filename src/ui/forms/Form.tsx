import { Formik, type FormikProps, type FormikValues } from 'formik'
import { useRef, type ReactElement, type ReactNode } from 'react'
import type { ScrollView } from 'react-native'
import type { Schema } from 'yup'
import { Button } from '../buttons/Button'
import { Footer } from '../layout/Footer'
import { Spacer } from '../layout/Spacer'
import { ErrorsInSight } from './errorsInSight'
import { FormContainer, type FormContainerProps } from './FormContainer'

export interface FormProps<Values extends FormikValues> extends Omit<
  FormContainerProps,
  'children' | 'scrollView'
> {
  initialValues?: Values
  validationSchema?: Schema
  onSubmit: (values: Values) => void | Promise<void>
  /** Starts anew whenever `initialValues` change, as when stored answers arrive. */
  enableReinitialize?: boolean
  /** Takes the place of the "Next" button; "None" leaves the form without any. */
  submitComponent?: ReactElement | 'None'
  children?: ReactNode | ((form: FormikProps<Values>) => ReactNode)
}

/** A screen with the state of a form, its fields and the button that submits it. */
export function Form<Values extends FormikValues>({
  initialValues = {} as Values,
  validationSchema,
  onSubmit,
  enableReinitialize = false,
  submitComponent,
  children,
  ...container
}: FormProps<Values>) {
  const scrollView = useRef<ScrollView>(null)
  const running = useRef<Promise<void>>(undefined)
  // Enter gets past what covers the screen meanwhile. And without a promise the form would count as submitting for ever.
  const submitOnce = (values: Values) => {
    if (!running.current)
      running.current = (async () => onSubmit(values))().finally(() => {
        running.current = undefined
      })
    return running.current
  }
  return (
    <FormContainer {...container} scrollView={scrollView}>
      <Formik<Values>
        enableReinitialize={enableReinitialize}
        initialValues={initialValues}
        validationSchema={validationSchema}
        onSubmit={submitOnce}
      >
        {form => (
          <ErrorsInSight scrollView={scrollView}>
            {typeof children === 'function' ? children(form) : children}
            {submitComponent !== 'None' && (
              <>
                <Spacer />
                {submitComponent ?? <NextButton form={form} />}
              </>
            )}
            <Footer />
          </ErrorsInSight>
        )}
      </Formik>
    </FormContainer>
  )
}

/** Never disabled: a press on an incomplete form shows what is missing. */
const NextButton = ({ form }: { form: Pick<FormikProps<unknown>, 'isValid' | 'handleSubmit'> }) => (
  <Button
    variant="primary"
    size="large"
    containerStyle={{ opacity: form.isValid ? 1 : 0.38 }}
    onPress={() => form.handleSubmit()}
  >
    Next
  </Button>
)
