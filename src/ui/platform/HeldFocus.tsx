import { useEffect } from 'react'
import { coverPage } from './coveredPage'

/** Phones lead a screen reader into what opens over the page by themselves; Android has to be told to stay there. */
export function HeldFocus() {
  useEffect(coverPage, [])
  return null
}
