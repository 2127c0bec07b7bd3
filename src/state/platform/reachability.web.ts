/** Whether the internet is known to be reachable. */
export const isInternetReachable = async (): Promise<boolean> => navigator.onLine

/** Whether the device is known to have no connection at all. */
export const isOffline = async (): Promise<boolean> => !navigator.onLine
