import { PixelRatio, type DimensionValue } from 'react-native'

const SHARE_OF_ROW = 25

/**
 * The least width of a text beside others, so that its longest word stays whole. Phones can't ask for it, but say how large
 * the user's text is.
 */
export const wordWidth = (): DimensionValue => `${Math.min(SHARE_OF_ROW * PixelRatio.getFontScale(), 100)}%`
