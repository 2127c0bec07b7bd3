/** A browser is told by the layer over the page. */
export { Fragment as PageBehind } from 'react'
