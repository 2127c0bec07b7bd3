import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { onceLookedAt } from './onceLookedAt'

/**
 * Lies over what has just come into sight, say a new page of a questionnaire, until it has stood for a moment: the second
 * tap of a double tap on "Next" would choose an answer that nobody has read.
 */
export function DoubleTapShield() {
  const [isUp, setUp] = useState(true)
  useEffect(() => onceLookedAt(() => setUp(false)), [])
  return isUp && <View style={StyleSheet.absoluteFill} />
}
