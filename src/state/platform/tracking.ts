/** Nobody is followed beyond Tovrin, so there is nothing to ask. */
export const askForAppTrackingTrasparencyPermission = async (): Promise<void> => {}
