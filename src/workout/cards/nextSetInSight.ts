import { createContext, use } from 'react'
import type { View } from 'react-native'

/** Scrolls the workout to the set that is next. */
const ShowNextSet = createContext<(set: View) => void>(() => {})

export const ShowNextSetProvider = ShowNextSet.Provider
export const useShowNextSet = () => use(ShowNextSet)
