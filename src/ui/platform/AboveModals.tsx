/** For what must show over every screen, whatever its presentation. */
export { Fragment as AboveModals } from 'react'
