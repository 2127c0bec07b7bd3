/*
 * Stacks a heading, a subheading and up to two further elements from the bottom left of a padded
 * box. The gradient is the first child and lies absolutely behind them, so it takes no room in the
 * column.
 */
import type { ComponentType, ReactElement } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useStyledTheme } from '#/theme/styledTheme'
import { LinearGradient } from '../layout/LinearGradient'
import { scaleToWindowHeight } from './scaleToWindowHeight'

interface GradientTitleHeaderProps {
  /**
   * An empty text, which is also the default, draws nothing, so the subheading's top margin goes
   * with it.
   */
  title?: string
  subheading?: string
  /** Fills its parent, with a faint gradient. */
  filled?: boolean
  /**
   * Raises the padding above the content from 15 to 120 points; the other sides keep 15.
   */
  paddedTop?: boolean
  /** Drawn under the subheading. */
  HeaderComponent?: ComponentType
  /**
   * An element that is already built. It comes after `HeaderComponent`, and both are drawn if both
   * are given.
   */
  HeaderComponentObject?: ReactElement
}

/** The large title of legacy pages, on their own dark ground in either appearance. */
export function GradientTitleHeader({
  title = '',
  subheading = '',
  filled = false,
  paddedTop = false,
  HeaderComponent,
  HeaderComponentObject,
}: GradientTitleHeaderProps) {
  const { oldColors } = useStyledTheme()
  // Primary sits at location 0 and secondary at 1. The opacity of 0.25 for `filled` is set on this
  // layer alone, so the texts stay fully opaque.
  const ground = { angle: 180, colors: [oldColors.primary, oldColors.secondary], locations: [0, 1] }
  return (
    <View style={[styles.page, filled && StyleSheet.absoluteFill, paddedTop && styles.paddedTop]}>
      <LinearGradient customGradient={ground} style={[styles.ground, { opacity: filled ? 0.25 : 1 }]} />
      {title !== '' && (
        <Text role="heading" style={[styles.title, { fontSize: scaleToWindowHeight(25) }]}>
          {title}
        </Text>
      )}
      {subheading !== '' && <Text style={styles.subheading}>{subheading}</Text>}
      {HeaderComponent && <HeaderComponent />}
      {HeaderComponentObject}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', alignItems: 'flex-start', padding: 15 },
  paddedTop: { paddingTop: 120 },
  ground: {
    ...StyleSheet.absoluteFill,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.23,
    shadowRadius: 2.62,
    elevation: 1,
  },
  title: { color: 'white', fontWeight: '800' },
  subheading: { color: 'white', fontSize: 15, fontWeight: '600', marginTop: 5 },
})
