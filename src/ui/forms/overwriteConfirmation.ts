import { object } from 'yup'
import { checkedBy } from './checkedBy'
import { REQUIRED } from './validationMessages'

const WORD = 'Overwrite'

export const initialValues = { confirmation: '' }

/** The lifter types a word before a program of theirs is replaced. */
export const validationSchema = object({
  confirmation: checkedBy<string>(text => {
    if (!text) return REQUIRED
    return text === WORD ? undefined : `You must type "${WORD}" in the text input.`
  }),
})
