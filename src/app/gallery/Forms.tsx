/*
 * Shows a small form wired up end to end, then the title and submit row of a sign-in form. Form
 * passes its values, errors and touched flags to a render function, which binds two inputs to them
 * by field name. Submitting does nothing here.
 */
import { number, object, string } from 'yup'
import { AuthSubmitRow } from '#/ui/forms/AuthSubmitRow'
import { Form } from '#/ui/forms/Form'
import { LargeFormTitle } from '#/ui/forms/LargeFormTitle'
import { MUST_BE_A_VALID_NUMBER, REQUIRED } from '#/ui/forms/validationMessages'
import { Input } from '#/ui/inputs/Input'
import { Sample } from './Sample'

/**
 * The inputs hold text, so yup casts squat before checking it: "82.5" becomes 82.5, while "abc"
 * becomes NaN and gets the typeError message. The keys must match those of initialValues and the
 * names given to handleChange and handleBlur.
 */
const schema = object({
  name: string().required(REQUIRED),
  squat: number().typeError(MUST_BE_A_VALID_NUMBER).required(REQUIRED),
})

/**
 * An error reaches its input only once that field is marked as touched.
 */
export const Forms = () => (
  <>
    <Sample of="Form" style={{ height: 560 }}>
      <Form
        sectionLabel="About you"
        title="What is your name?"
        initialValues={{ name: '', squat: '' }}
        validationSchema={schema}
        onSubmit={() => {}}
      >
        {({ values, errors, touched, handleChange, handleBlur }) => (
          <>
            <Input
              title="Name"
              value={values.name}
              error={touched.name ? errors.name : undefined}
              onChangeText={handleChange('name')}
              onBlur={handleBlur('name')}
            />
            <Input
              title="Squat"
              value={values.squat}
              error={touched.squat ? errors.squat : undefined}
              onChangeText={handleChange('squat')}
              onBlur={handleBlur('squat')}
            />
          </>
        )}
      </Form>
    </Sample>
    <Sample of="LargeFormTitle, AuthSubmitRow">
      <LargeFormTitle>Sign In</LargeFormTitle>
      <AuthSubmitRow title="Sign In" onSubmit={() => {}} />
    </Sample>
  </>
)
