/** Whether the internet is known to be reachable. */
export const isInternetReachable = async (): Promise<boolean> => navigator.onLine
