import { createContext, useContext, type RefObject } from 'react'
import type { View } from 'react-native'

const ShowNextSet = createContext<(set: View, card: View) => void>(() => {})
const CardOfSets = createContext<RefObject<View | null>>({ current: null })

export const ShowNextSetProvider = ShowNextSet.Provider
export const CardOfSetsProvider = CardOfSets.Provider

/** Scrolls the workout to the set that is next, together with the top of its card. */
export function useShowNextSet() {
  // With `use` the compiler would make a new function each time, and every change of a set would move the list.
  const show = useContext(ShowNextSet)
  const card = useContext(CardOfSets)
  return (set: View) => {
    if (card.current) show(set, card.current)
  }
}
