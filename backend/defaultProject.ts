/** The Firebase project that the app names when it talks to the local back end. */
export const DEFAULT_PROJECT = 'demo-tovrin'

/** The key that the app sends with it. Phones refuse to start with one of another length or another first letter. */
export const DEFAULT_KEY = 'Ademo-tovrin---------------------------'
