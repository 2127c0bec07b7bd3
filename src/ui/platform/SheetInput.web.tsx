import { useEffect, useRef } from 'react'
import { TextInput, type TextInputProps } from 'react-native'

/** A text field in a sheet. Focused while the sheet is still below the window, it must not scroll the page to itself. */
export function SheetInput({ autoFocus, ...props }: TextInputProps) {
  const input = useRef<TextInput>(null)
  useEffect(() => {
    if (autoFocus) (input.current as unknown as HTMLElement).focus({ preventScroll: true })
  }, [autoFocus])
  return <TextInput ref={input} {...props} />
}
