/** Tells assistive technology that a field's value won't do: a browser by its own mark, phones with the reason. */
export const fieldState = (error: string | undefined) => ({
  'aria-invalid': !!error,
  accessibilityHint: error || undefined,
})
