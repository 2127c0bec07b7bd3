import { useState, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'
import { OverlineText } from '#/theme/Text'

export interface SliderScale {
  min: number
  max: number
  value: number
}

interface BaseSliderProps extends SliderScale {
  /** Captions under the two ends. */
  minLabel?: string
  maxLabel?: string
  /** The bar behind the moving parts. */
  track?: ReactElement
  style?: StyleProp<ViewStyle>
  /** Draws the moving parts, once the width is known. */
  children: (scale: SliderScale & { trackWidth: number }) => ReactNode
}

/** The frame of a slider: a row that knows its width, and captions under it. */
export function BaseSlider({ min, max, value, minLabel, maxLabel, track, style, children }: BaseSliderProps) {
  const [trackWidth, setTrackWidth] = useState(0)
  return (
    <View style={[styles.column, style]}>
      <View style={styles.track} onLayout={event => setTrackWidth(event.nativeEvent.layout.width)}>
        {track}
        {trackWidth !== 0 && children({ trackWidth, min, max, value })}
      </View>
      {(minLabel !== undefined || maxLabel !== undefined) && (
        <View style={styles.captions}>
          <View style={styles.caption}>{minLabel ? <OverlineText>{minLabel}</OverlineText> : null}</View>
          <View style={styles.caption}>
            {maxLabel ? <OverlineText textAlign="right">{maxLabel}</OverlineText> : null}
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: spacing.m, overflow: 'hidden' },
  track: { width: '100%', height: 36, justifyContent: 'center' },
  captions: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s },
  caption: { flexShrink: 1 },
})
