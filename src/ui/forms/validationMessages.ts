// What the forms say about values that they don't accept.
export const REQUIRED = 'Required'
export const MUST_BE_A_VALID_NUMBER = 'Must be a valid number'
export const MUST_BE_A_POSITIVE_NUMBER = 'Must be a positive number'
export const MUST_BE_AN_INTEGER = 'Must be an integer' // no screen uses it
export const INVALID_EMAIL = 'Invalid Email'
export const MIN_PASSWORD_LENGTH = 8
export const PASSWORD_IS_TOO_SHORT = 'Password is too short'
export const PASSWORDS_MUST_MATCH = 'Passwords must match'
export const MUST_AGREE_TO_PRIVACY_POLICY_AND_TERMS = 'You must agree to our privacy policy and terms of use'
export const MUST_SELECT_AN_OPTION = 'Must select an option'
export const INVALID_WEIGHT = 'Invalid weight'
