import { string } from 'yup'
import { MIN_PASSWORD_LENGTH, PASSWORD_IS_TOO_SHORT, REQUIRED } from '#/ui/forms/validationMessages'

export const passwordRule = string().required(REQUIRED).min(MIN_PASSWORD_LENGTH, PASSWORD_IS_TOO_SHORT)
