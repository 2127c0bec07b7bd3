import type { ViewProps } from 'react-native'
import { KeyboardAvoidingView } from 'react-native-keyboard-controller'

/** Gives its content the room that a phone's keyboard leaves. Android makes no window smaller by itself. */
export const ClearOfKeyboard = (props: ViewProps) => <KeyboardAvoidingView {...props} behavior="padding" />
