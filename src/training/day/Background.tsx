import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { DifficultyLevelName } from '#/engine/days/difficulty'
import { mix, rgba } from '#/theme/color'
import { useDayLoad } from './useDayLoad'

/** By how hard the day is: the colours of the gradient from its centre outwards. */
const PALETTES: Record<DifficultyLevelName, [string, string, string, string]> = {
  practice: ['#2A60C5', '#5856CF', '#4F4DBA', '#5856CF'],
  'skill-building': ['#2A60C5', '#5D93F8', '#5D93F8', '#5D93F8'],
  easy: ['#479D97', '#59C4BD', '#59C4BD', '#59C4BD'],
  moderate: ['#4FA245', '#63CA56', '#63CA56', '#63CA56'],
  hard: ['#CEAA39', '#F7CD47', '#F7CD47', '#F7CD47'],
  'very-hard': ['#C47D2D', '#F19A38', '#F19A38', '#F19A38'],
  challenge: ['#C14032', '#EB4F3E', '#E54645', '#EB4F3E'],
}
/** White text has to stand out from every colour. */
const DIMMING = 0.2
const STOPS = [0, 38.02, 67.89, 100]
const OPACITIES = [1, 1, 0.8, 0]

function getGlow(palette: readonly string[]): ViewStyle {
  const stops = palette.map(
    (color, index) => `${rgba(mix(DIMMING, 'black', color), OPACITIES[index]!)} ${STOPS[index]}%`,
  )
  const image = `radial-gradient(217.48% 33.4% at 14.63% 2.72%, ${stops.join(', ')})`
  // Phones and browsers know the same style under different names, and each ignores the other's.
  return { backgroundImage: image, experimental_backgroundImage: image } as ViewStyle
}

/** A glow from above in the colour of the day's difficulty. */
export function Background() {
  const { difficultyLevelName } = useDayLoad()
  return (
    <View pointerEvents="none" style={styles.layer}>
      <View style={[styles.glow, getGlow(PALETTES[difficultyLevelName || 'practice'])]} />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  glow: { width: '100%', height: '175%' },
})
