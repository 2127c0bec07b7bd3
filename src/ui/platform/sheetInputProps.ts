/*
 * The props of a text input, with a `ref` that reaches it.
 */
import type { Ref } from 'react'
import type { TextInput, TextInputProps } from 'react-native'

export type SheetInputProps = TextInputProps & { ref?: Ref<TextInput> }
