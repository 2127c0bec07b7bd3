/*
 * Accepts numbers from 0 to 1, with one message for both bounds.
 */
import { number } from 'yup'
import { MUST_SELECT_AN_OPTION } from '#/ui/forms/validationMessages'

export const NO = 0
export const YES = 1

export const yesOrNo = number().min(NO, MUST_SELECT_AN_OPTION).max(YES, MUST_SELECT_AN_OPTION)
