import { mixed } from 'yup'

/** The rule of a form's field as a plain function, which says what is wrong with a value, if anything. */
export const checkedBy = <Value>(check: (value: Value) => string | undefined) =>
  mixed().test((value, { createError }) => {
    const message = check(value as Value)
    return message ? createError({ message }) : true
  })
