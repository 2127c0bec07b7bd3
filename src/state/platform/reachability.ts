import { fetch } from '@react-native-community/netinfo'

/** Whether the internet is known to be reachable. */
export const isInternetReachable = async (): Promise<boolean> => (await fetch()).isInternetReachable === true

/** Whether the device is known to have no connection at all. */
export const isOffline = async (): Promise<boolean> => (await fetch()).isConnected === false
