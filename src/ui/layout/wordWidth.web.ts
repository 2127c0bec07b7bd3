import type { DimensionValue } from 'react-native'

/** The least width of a text beside others, so that its longest word stays whole. */
export const wordWidth = () => 'min-content' as DimensionValue
