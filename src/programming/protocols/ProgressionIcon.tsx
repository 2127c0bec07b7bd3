/*
 * Draws the curve of a progression pattern, on request over the axes of a graph. The icon is
 * looked up by the pattern's name, and the remaining props colour the curve only.
 */
import { StyleSheet, View } from 'react-native'
import type { ProgressionName } from '#/engine/newer/progressionPatterns'
import { SvgIcon, type SvgIconProps } from '#/theme/icons/SvgIcon'
import { PROGRESSION_ICONS } from './patterns'

/**
 * Shared by box, axes and curve, so the two drawings line up exactly.
 */
const SIZE = 32

interface ProgressionIconProps extends Pick<SvgIconProps, 'semanticColor' | 'color'> {
  progression: ProgressionName
  /** With the axes of a graph. */
  hasGrid?: boolean
}

/** A pattern's course over the weeks of a block. */
export const ProgressionIcon = ({ progression, hasGrid = false, ...color }: ProgressionIconProps) => (
  <View style={styles.icon}>
    {hasGrid && (
      <View style={styles.grid}>
        <SvgIcon type="progression-grid" size={SIZE} semanticColor="labelPrimary" />
      </View>
    )}
    <SvgIcon type={PROGRESSION_ICONS[progression]} size={SIZE} {...color} />
  </View>
)

/**
 * The axes are taken out of the layout, so the curve lands on top of them instead of below.
 */
const styles = StyleSheet.create({ icon: { width: SIZE, height: SIZE }, grid: { position: 'absolute' } })
