import { addEventListener, fetch } from '@react-native-community/netinfo'

/** Whether the internet is known to be reachable. */
export const isInternetReachable = async (): Promise<boolean> => (await fetch()).isInternetReachable === true

/** Whether the device is known to have no connection at all. */
export const isOffline = async (): Promise<boolean> => (await fetch()).isConnected === false

/** Calls whenever the device has a connection again. Returns how to stop listening. */
export function onReconnect(listener: () => void): () => void {
  let wasConnected = true
  return addEventListener(({ isConnected }) => {
    if (!wasConnected && isConnected) listener()
    wasConnected = isConnected !== false
  })
}
