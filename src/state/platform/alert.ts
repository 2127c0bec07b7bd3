import { Alert } from 'react-native'
import type { AlertButton } from './alertButton'

/** Resolves to the index of the pressed button. Android shows three buttons at most. */
export const showAlert = (title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]) =>
  new Promise<number>(resolve =>
    Alert.alert(
      title,
      message,
      buttons.map((button, index) => ({ ...button, onPress: () => resolve(index) })),
      { cancelable: false },
    ),
  )
