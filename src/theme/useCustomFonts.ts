/*
 * Loads two sets of fonts and reports the state of the first alone.
 */
import { useFonts } from 'expo-font'
import { chartFaces, faces } from './faces'

export function useCustomFonts(): { fontsLoaded: boolean; fontError: Error | null } {
  const [fontsLoaded, fontError] = useFonts(faces)
  useFonts(chartFaces)
  return { fontsLoaded, fontError }
}
