import { addEventListener } from '@react-native-community/netinfo'

/** Calls once the device reports that it has lost its connection. Returns how to stop listening. */
export function onConnectionLoss(listener: () => void): () => void {
  let wasConnected = false
  return addEventListener(({ isConnected }) => {
    if (wasConnected && isConnected === false) listener()
    wasConnected = isConnected === true
  })
}
