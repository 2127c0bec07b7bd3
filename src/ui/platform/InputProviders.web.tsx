/** In a browser gestures work everywhere, and it shows no keyboard that the app could follow. */
export { Fragment as InputProviders } from 'react'
