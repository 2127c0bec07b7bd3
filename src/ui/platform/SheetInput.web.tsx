import { useEffect, useImperativeHandle, useRef } from 'react'
import { TextInput } from 'react-native'
import type { SheetInputProps } from './sheetInputProps'

/** A text field in a sheet. Focused while the sheet is still below the window, it must not scroll the page to itself. */
export function SheetInput({ autoFocus, ref, ...props }: SheetInputProps) {
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current as TextInput)
  useEffect(() => {
    if (autoFocus) (input.current as unknown as HTMLElement).focus({ preventScroll: true })
  }, [autoFocus])
  return <TextInput ref={input} {...props} />
}
