/** Only a browser has a button that opens closed screens again. */
export const useClosedForGood = () => false
