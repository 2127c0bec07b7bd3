/*
 * Drives Form as a user would, by typing into fields and pressing "Next", and reads the outcome
 * from the document. The first test follows the error lines and the button's opacity from an
 * untouched form to a valid one; the second holds a submission open to see that another press is
 * ignored.
 */
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { number, object, string } from 'yup'
import { Store } from '#/state/store'
import { Input } from '../inputs/Input'
import { draw, press, write } from '../testing/draw'
import { Form } from './Form'
import { MUST_BE_A_VALID_NUMBER, REQUIRED } from './validationMessages'

/**
 * The number field has two ways to fail, so the test can tell a missing value from a malformed
 * one.
 */
const schema = object({
  name: string().required(REQUIRED),
  squat: number().typeError(MUST_BE_A_VALID_NUMBER).required(REQUIRED),
})

const messages = () => Array.from(document.querySelectorAll('[aria-live=polite]'), line => line.textContent)
/**
 * Reads the parent because Form puts the opacity on the button's container. It takes the first
 * button in the document, which must be "Next".
 */
const opacityOfNext = () => {
  const button = document.querySelector('[role=button]')
  return button?.parentElement && getComputedStyle(button.parentElement).opacity
}

test('"Next" shows what is wrong with every field, and submits once nothing is', async () => {
  const onSubmit = vi.fn()
  await draw(
    <Provider store={Store}>
      <Form initialValues={{ name: '', squat: '' }} validationSchema={schema} onSubmit={onSubmit}>
        {({ values, errors, touched, handleChange }) =>
          (['name', 'squat'] as const).map(field => (
            <Input
              key={field}
              title={field}
              value={values[field]}
              error={touched[field] ? errors[field] : undefined}
              onChangeText={handleChange(field)}
            />
          ))
        }
      </Form>
    </Provider>,
  )
  expect(messages()).toEqual([])
  // Nothing has been validated yet, so Formik has no errors and counts the form as valid.
  expect(opacityOfNext()).toBe('1')

  await press('button', 'Next')
  // Formik hands empty strings to yup as undefined, so squat reports REQUIRED and not the number
  // message.
  expect(messages()).toEqual([REQUIRED, REQUIRED])
  expect(opacityOfNext()).toBe('0.38')

  await write('name', 'Ada')
  // "12o" ends in a letter and can't be read as a number.
  await write('squat', '12o')
  expect(messages()).toEqual([MUST_BE_A_VALID_NUMBER])
  await press('button', 'Next')
  expect(onSubmit).not.toHaveBeenCalled()

  await write('squat', '120')
  expect(opacityOfNext()).toBe('1')
  await press('button', 'Next')
  // The values arrive as typed: yup checks "120" as a number, but Formik submits the string.
  expect(onSubmit.mock.calls).toEqual([[{ name: 'Ada', squat: '120' }]])
})

test('a form is submitted once, however often "Next" is pressed', async () => {
  // A promise that never settles keeps the first submission running during the second press.
  const onSubmit = vi.fn(() => new Promise<void>(() => {}))
  await draw(
    <Provider store={Store}>
      <Form onSubmit={onSubmit} />
    </Provider>,
  )
  await press('button', 'Next')
  await press('button', 'Next')
  expect(onSubmit).toHaveBeenCalledOnce()
})
