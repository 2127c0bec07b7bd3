import { Platform, type ViewStyle } from 'react-native'

/**
 * For a view whose content reaches beyond it. What only is hidden, a browser scrolls all the same when it brings a control
 * into view, and nothing scrolls it back. Phones don't know the word.
 */
export const clipped = (Platform.OS === 'web' ? { overflow: 'clip' } : { overflow: 'hidden' }) as ViewStyle
