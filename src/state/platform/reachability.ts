import { fetch } from '@react-native-community/netinfo'

/** Whether the internet is known to be reachable. */
export const isInternetReachable = async (): Promise<boolean> => (await fetch()).isInternetReachable === true
