/*
 * Layers three things in a clipped track: the fill, a slanted piece on the fill's right edge, and
 * an overlay with the dividing lines. The overlay comes last so that its lines lie over the fill
 * as well. It is positioned absolutely, so the track gets its height from the fill, even at
 * progress 0.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { progressRole } from './progressRole'

interface HorizontalProgressBarProps {
  progress?: DimensionValue
  backgroundColor?: SemanticColor
  progressColor?: SemanticColor
}

const HEIGHT = 8
/**
 * Three lines make four parts; a fourth would only lie on the bar's end.
 */
const quarters = [1, 2, 3]

/** A thin bar with a slanted end, cut into four by slanted lines. */
export function HorizontalProgressBar({
  progress = 0,
  backgroundColor = 'inverseTintLight',
  progressColor = 'inverseSurface',
}: HorizontalProgressBarProps) {
  const { colors } = useAppTheme()
  return (
    <View {...progressRole(progress)} style={[styles.track, { backgroundColor: colors[backgroundColor] }]}>
      <View style={{ height: HEIGHT, width: progress, backgroundColor: colors[progressColor] }}>
        <Slant color={colors[progressColor]} />
      </View>
      <View style={styles.separators}>
        {quarters.map(quarter => (
          <View key={quarter} style={styles.quarter}>
            <Slant color={colors.white20} />
          </View>
        ))}
      </View>
    </View>
  )
}

/** Lies across its parent's right edge. */
const Slant = ({ color }: { color: string }) => <View style={[styles.slant, { backgroundColor: color }]} />

/**
 * The slant is 8 wide and moved out by 4, so it is centred on the edge: a fill 100 wide has it
 * from 96 to 104 before the skew.
 */
const styles = StyleSheet.create({
  track: { width: '100%', borderRadius: 2, overflow: 'hidden' },
  separators: { position: 'absolute', width: '100%', height: HEIGHT, flexDirection: 'row' },
  quarter: { width: '25%', height: HEIGHT },
  slant: {
    position: 'absolute',
    right: -HEIGHT / 2,
    width: HEIGHT,
    height: HEIGHT,
    borderRadius: 2,
    transform: [{ skewX: '-25deg' }],
  },
})
