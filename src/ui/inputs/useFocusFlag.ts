import { useState } from 'react'
import type { TextInputProps } from 'react-native'

type FocusHandlers = Pick<TextInputProps, 'onFocus' | 'onBlur'>

/** Whether a text field has the focus. The handlers are for the field, and call those of its owner. */
export function useFocusFlag({ onFocus, onBlur }: FocusHandlers): [isFocused: boolean, FocusHandlers] {
  const [isFocused, setFocused] = useState(false)
  return [
    isFocused,
    {
      onFocus: event => {
        setFocused(true)
        onFocus?.(event)
      },
      onBlur: event => {
        setFocused(false)
        onBlur?.(event)
      },
    },
  ]
}
