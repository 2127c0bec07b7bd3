import type { InputProps } from '#/ui/inputs/Input'

/** The field for the address of an account that exists: keyboards and password managers offer known ones. */
export const emailField = {
  title: 'Email',
  inputMode: 'email',
  autoCorrect: false,
  autoCapitalize: 'none',
  autoComplete: 'username',
  textContentType: 'username',
} satisfies InputProps
