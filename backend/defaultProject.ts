/** The Firebase project that the app names when it talks to the local back end. */
export const DEFAULT_PROJECT = 'demo-tovrin'
